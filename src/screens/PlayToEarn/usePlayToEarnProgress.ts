import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { P2E_CONFIG } from '@/components/frame/UnityWrapper/runnerGame';
import { useGameTask } from '@/hooks/tasks/useGameTask';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { ROUTES } from '@/navigation/routes';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { createRun, type WayOut } from './createRun';

/** Joins the run of the calling screen with the server and what follows. */
export function usePlayToEarnProgress() {
  const { replace, navigateToTasks } = useNavigation();
  const { taskWrongState, taskFailed } = useTasksErrorsHandler();
  const { createGameTask } = useGameTask();
  const { reportTask } = usePlay();
  const [run] = useState(createRun);
  const state = useSyncExternalStore(run.subscribe, run.getState);

  const latest = useEffectEvent(() => ({ createGameTask, reportTask, taskFailed }));
  useEffect(() => {
    run.reportTo({
      create: isOver => latest().createGameTask(isOver),
      report: (id, result) => latest().reportTask('PLAY', id, result),
      tell: failure => latest().taskFailed(failure),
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
    if (taskWrongState(failure, true)) return;
    if (navigateToTasks(true) && failure) taskFailed(failure);
  });
  useEffect(() => {
    if (wayOut) leave(wayOut);
  }, [wayOut]);

  useOnOpen(() => () => run.close());

  return { run, ...state };
}
