import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { P2E_CONFIG } from '@/components/frame/UnityWrapper/runnerGame';
import { useGameTask } from '@/hooks/tasks/useGameTask';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { createRun, type WayOut } from './createRun';

/** Joins the run of the calling screen with the server and what follows. */
export function usePlayToEarnProgress() {
  const { replace, navigateToTasks } = useNavigation();
  const { taskWrongState } = useTasksErrorsHandler();
  const { createGameTask, markGameTaskDone } = useGameTask();
  const [run] = useState(createRun);
  const state = useSyncExternalStore(run.subscribe, run.getState);

  async function create() {
    let isPractice = false;
    let problem: unknown;
    await createGameTask({
      onSanBox() {
        isPractice = true;
      },
      onError(failure) {
        problem = failure;
      },
    });
    if (problem) throw problem;
    return isPractice;
  }
  const latest = useEffectEvent(() => ({ create, report: markGameTaskDone }));
  useEffect(() => {
    run.reportTo({
      create: () => latest().create(),
      report: gameResult => latest().report(gameResult),
    });
  }, [run]);

  // Only the run itself leads away, and the guard has to know of that first.
  const { wayOut } = state;
  useHandleNavigationBack({ setModalVisible: () => {}, data: run, autoSkip: wayOut !== undefined, everyTime: true });
  const leave = useEffectEvent(({ result, failure }: WayOut) => {
    if (result) {
      const { task, gameResult } = result;
      return replace(ROUTES.PLAY_TASK_SUCCESS, {
        game: 'PLAY',
        maxEnergy: task.maxEnergyReward,
        earnedEnergy: task.energyRewarded ?? 0,
        petExperienceRewards: task.petExperienceRewards,
        playGame: {
          score: gameResult.points,
          savedLives: Math.max(gameResult.lives, 0),
          fruitsCollected: gameResult.collectedFruits,
          livesCount: P2E_CONFIG.lives,
        },
      });
    }
    navigateToTasks(true);
    if (failure && !taskWrongState(failure)) toastErrorUnknown();
  });
  useEffect(() => {
    if (wayOut) leave(wayOut);
  }, [wayOut]);

  return { run, ...state };
}
