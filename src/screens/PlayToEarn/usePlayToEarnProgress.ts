import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { getLaunchData, P2E_CONFIG } from '@/components/frame/UnityWrapper/runnerGame';
import type { GameHandle } from '@/components/frame/UnityWrapper/UnityWrapper';
import { useGameTask } from '@/hooks/tasks/useGameTask';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useTheme } from '@/theme/ThemeProvider';
import { createRun, type WayOut } from './createRun';

/** Joins the run of the calling screen with the page, the server and what follows. */
export function usePlayToEarnProgress() {
  const { theme } = useTheme();
  const { replace, navigateToTasks } = useNavigation();
  const { taskWrongState } = useTasksErrorsHandler();
  const { createGameTask, markGameTaskDone } = useGameTask();
  const unityWrapperRef = useRef<GameHandle>(null);
  const [run] = useState(createRun);
  const { phase, wayOut, ...state } = useSyncExternalStore(run.subscribe, run.getState);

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
  const latest = useEffectEvent(() => ({ create, markGameTaskDone, launchData: getLaunchData(theme) }));
  useEffect(() => {
    run.connect({
      send(message) {
        // Without the focus, the keyboard doesn't reach the game.
        if (message.message === 'play') unityWrapperRef.current?.focus();
        unityWrapperRef.current?.handleSendMessage(message);
      },
      getLaunchData: () => latest().launchData,
      create: () => latest().create(),
      report: gameResult => latest().markGameTaskDone(gameResult),
    });
  }, [run]);

  // Only the run itself leads away, and the guard has to know of that first.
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

  return {
    ...state,
    ...run,
    unityWrapperRef,
    gameVisible: phase !== 'leaving',
    showLoader: phase === 'loading',
    timerVisible: phase === 'countdown',
    /** A page may fail while the player reads what the run has come to. */
    errorModal: state.errorModal && !state.modalVisible,
  };
}
