import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { MoveTask } from '@/api/types';
import { PAUSE_GAME_TIMER_COUNT } from '@/components/frame/PauseGameTimer/PauseGameTimer';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { ROUTES } from '@/navigation/routes';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { useNotification } from '@/providers/NotificationProvider/NotificationProvider';
import { endOfTask } from '@/providers/PlayProvider/endOfTask';
import { isWeb } from '@/utils/env';
import { isSessionOver } from '@/utils/graphqlErrors';
import { DEFAULT_TIME, type FinishedWalk } from './createWalk';
import { useDetectShaking } from './useDetectShaking';
import { useLocationProblem } from './useLocationProblem';
import { useMoveTask } from './useMoveTask';
import { useProgress } from './useProgress';
import { calculateAverageSpeed, formatDistanceTraveled } from './walk';

export const MODAL_TYPES = { prepare: 'prepare', leave: 'leave', leaveWithOutFinish: 'leaveWithOutFinish' } as const;
type ModalType = keyof typeof MODAL_TYPES;

export function useProgressScreen({ pedometer }: { pedometer: boolean }) {
  const { pop, replace, isFocused, blockHardwareBack } = useNavigation();
  const { taskWrongState, taskFailed } = useTasksErrorsHandler();
  const { scheduleMoveToEarnFinished, cancelMoveToEarnFinished } = useNotification();
  const { createMoveTask, markMoveTaskDone } = useMoveTask();
  const [modalType, setModalType] = useState<ModalType>('prepare');
  const [isVisibleModal, setIsVisibleModal] = useState(true);
  const [isPrepareTimerVisible, setIsPrepareTimerVisible] = useState(false);
  const [isStarting, setIsStarting] = useState(false);
  /** When the start countdown ends. */
  const startsAt = useRef(0);

  const ask = (type: ModalType) => {
    setModalType(type);
    setIsVisibleModal(true);
  };

  // Nothing else closes a walk but what the screen itself has decided; the guard has to know of that first.
  const [wayOut, setWayOut] = useState<{ go: () => void }>();
  useEffect(() => wayOut?.go(), [wayOut]);

  const leaveForTasks = (failure: unknown) =>
    setWayOut({
      go() {
        pop();
        taskWrongState(failure);
      },
    });

  function showResult(
    { stepsWalked, distanceTraveled, speedHistory, task }: FinishedWalk,
    { maxEnergyReward: maxEnergy, energyRewarded, petExperienceRewards }: MoveTask,
  ) {
    const isWhole = energyRewarded === maxEnergy;
    const walkGame = {
      stepsWalked,
      distanceTraveled: formatDistanceTraveled(isWhole ? task.maxDistanceMeters : distanceTraveled, isWhole),
      averageSpeed: calculateAverageSpeed(speedHistory),
    };
    const result = { maxEnergy, earnedEnergy: energyRewarded ?? 0, petExperienceRewards, walkGame };
    replace(ROUTES.PLAY_TASK_SUCCESS, { ...result, game: 'MOVE' });
  }

  const { walk, ...progress } = useProgress({
    pedometer,
    async report(end, isRepeated) {
      try {
        const done = await markMoveTaskDone(end, isRepeated);
        void scheduleMoveToEarnFinished(3);
        setWayOut({ go: () => showResult(end, done) });
        return true;
      } catch (failure) {
        if (isSessionOver(failure)) return true;
        if (endOfTask(failure)) {
          leaveForTasks(failure);
          return true;
        }
        if (!isRepeated) taskFailed(failure); // from then on the screen says so
        return false;
      }
    },
  });

  useDetectShaking(walk);
  // A walk needs no connection but at its ends, and says itself when it is missing there.
  const { setIsNetworkErrorDisabled } = useAccessibilitySettings();
  useOnOpen(() => {
    setIsNetworkErrorDisabled(true);
    return () => setIsNetworkErrorDisabled(false);
  });
  const isLocationProblem = useLocationProblem(() => walk.setIsPaused(true));
  const isAsking = isVisibleModal || isLocationProblem;
  useEffect(() => walk.setIsHeld(isAsking), [walk, isAsking]);

  useHandleNavigationBack({
    setModalVisible: () => ask('leaveWithOutFinish'),
    data: progress.task,
    autoSkip: wayOut !== undefined,
    everyTime: true,
  });
  useOnFocus(() => blockHardwareBack());
  useEffect(() => {
    if (!isWeb || isLocationProblem) return; // a phone goes on in the pocket
    const changes = AppState.addEventListener('change', state => walk.setIsPaused(state !== 'active'));
    return () => changes.remove();
  }, [walk, isLocationProblem]);

  function leave() {
    walk.setIsPaused(true);
    setIsVisibleModal(false);
    void cancelMoveToEarnFinished();
    setWayOut({ go: pop });
  }

  async function start() {
    setIsVisibleModal(false);
    setIsPrepareTimerVisible(true);
    setIsStarting(true);
    startsAt.current = Date.now() + (PAUSE_GAME_TIMER_COUNT + 1) * 1000;
    try {
      walk.begin(await createMoveTask(), startsAt.current);
    } catch (failure) {
      if (!isFocused()) return; // the player has left
      setIsPrepareTimerVisible(false);
      if (endOfTask(failure)) leaveForTasks(failure);
      else {
        taskFailed(failure);
        leave();
      }
    }
    setIsStarting(false);
  }

  function finish() {
    setIsVisibleModal(false);
    walk.finish();
  }

  return {
    ...progress,
    maxTimeSeconds: progress.task?.maxTimeSeconds || DEFAULT_TIME,
    isLocationProblem: isLocationProblem && !wayOut,
    isVisibleModal: isVisibleModal && !isLocationProblem,
    modalType,
    isStarting,
    modalFirstButtonAction: { prepare: start, leave: finish, leaveWithOutFinish: leave }[modalType],
    handleModalSecondButton: modalType === 'prepare' ? leave : () => setIsVisibleModal(false),
    leave,
    /** A walk that is over has its report sent again. */
    onStop: () => (progress.isOver ? walk.finish() : ask('leave')),
    onLeaveWithOutFinish: () => ask('leaveWithOutFinish'),
    isPrepareTimerVisible,
    hideTimer() {
      setIsPrepareTimerVisible(false);
      startsAt.current = 0;
      walk.countTime();
    },
    togglePause: () => walk.setIsPaused(!progress.isPaused),
  };
}
