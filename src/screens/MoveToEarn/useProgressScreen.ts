import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { MoveTask } from '@/api/types';
import { PAUSE_GAME_TIMER_COUNT } from '@/components/frame/PauseGameTimer/PauseGameTimer';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastInfo } from '@/providers/errors/toasts';
import { useNotification } from '@/providers/NotificationProvider/NotificationProvider';
import { endOfTask, TaskOverError } from '@/providers/PlayProvider/endOfTask';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import type { WalkResult } from '@/providers/PlayProvider/taskReports';
import { within } from '@/utils/delays';
import { isWeb } from '@/utils/env';
import { DEFAULT_TIME } from './createWalk';
import { useDetectShaking } from './useDetectShaking';
import { useLocationProblem } from './useLocationProblem';
import { useMoveTask } from './useMoveTask';
import { useOnlyWalk } from './useOnlyWalk';
import { useProgress } from './useProgress';
import { calculateAverageSpeed, formatDistanceTraveled } from './walk';

/** So long the player waits at most for what the walk has earned. */
const PATIENCE = 10_000;

export const MODAL_TYPES = { prepare: 'prepare', leave: 'leave', leaveWithOutFinish: 'leaveWithOutFinish' } as const;
type ModalType = keyof typeof MODAL_TYPES;

export function useProgressScreen({ pedometer }: { pedometer: boolean }) {
  const { t } = useTexts();
  const { pop, replace, isFocused, blockHardwareBack } = useNavigation();
  const { taskWrongState, taskFailed } = useTasksErrorsHandler();
  const { scheduleMoveToEarnFinished, cancelMoveToEarnFinished } = useNotification();
  const { createMoveTask, keepWalk, forgetWalk } = useMoveTask();
  const { reportTask } = usePlay();
  const holdWalk = useOnlyWalk();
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

  const leaveForTasks = (failure?: unknown) =>
    setWayOut({
      go() {
        pop();
        taskWrongState(failure);
      },
    });

  function showResult({ stepsWalked, distanceTraveled, speedHistory }: WalkResult, task: MoveTask) {
    const { maxDistanceMeters, maxEnergyReward: maxEnergy, energyRewarded, petExperienceRewards } = task;
    const isWhole = energyRewarded === maxEnergy;
    const walkGame = {
      stepsWalked,
      distanceTraveled: formatDistanceTraveled(isWhole ? maxDistanceMeters : distanceTraveled, isWhole),
      averageSpeed: calculateAverageSpeed(speedHistory),
    };
    const result = { maxEnergy, earnedEnergy: energyRewarded ?? 0, petExperienceRewards, walkGame };
    replace(ROUTES.PLAY_TASK_SUCCESS, { ...result, game: 'MOVE' });
  }

  /** Leads to the result or, when that takes long, to the tasks, whose card tells of it. */
  async function end(id: string, result: WalkResult) {
    const ended = reportTask('MOVE', id, result).then(task => {
      if (task) void scheduleMoveToEarnFinished(3);
      return { task };
    });
    const answer = await within(PATIENCE, ended);
    if (!answer) {
      leaveForTasks();
      if (!(await ended).task) taskFailed(new TaskOverError());
    } else if (answer.task) {
      const { task } = answer;
      setWayOut({ go: () => showResult(result, task) });
    } else leaveForTasks(new TaskOverError());
  }

  const { walk, ...progress } = useProgress({
    pedometer,
    keep: keepWalk,
    end: (id, result) => void end(id, result).catch(failure => errorsHandler(failure)),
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
    data: !progress.isOver && progress.task, // the report of a walk that is over goes on by itself
    autoSkip: wayOut !== undefined,
    everyTime: true,
  });
  useOnFocus(() => blockHardwareBack());
  /** The walk stands still because nobody sees it. A phone goes on in the pocket, but can't begin there. */
  const isUnseen = useRef(false);
  useEffect(() => {
    if (isLocationProblem) return;
    const changes = AppState.addEventListener('change', state => {
      if (state !== 'active') {
        if (isWeb && walk.setIsPaused(true)) isUnseen.current = true;
        return;
      }
      if (isWeb || isUnseen.current) walk.setIsPaused(false);
      if (isUnseen.current) toastInfo(t('moveToEarn.progress.paused'), t('moveToEarn.progress.unseenMessage'));
      isUnseen.current = false;
    });
    return () => changes.remove();
  }, [walk, isLocationProblem, t]);

  function leave() {
    walk.setIsPaused(true);
    setIsVisibleModal(false);
    void cancelMoveToEarnFinished();
    setWayOut({ go: pop });
  }
  function exit() {
    leave();
    if (progress.task && !progress.isOver) forgetWalk(progress.task.id);
  }

  async function start() {
    setIsVisibleModal(false);
    if (!(await holdWalk())) {
      toastInfo(t('moveToEarn.elsewhere.title'), t('moveToEarn.elsewhere.text'));
      return leave();
    }
    setIsPrepareTimerVisible(true);
    setIsStarting(true);
    startsAt.current = Date.now() + (PAUSE_GAME_TIMER_COUNT + 1) * 1000;
    try {
      const { task, former } = await createMoveTask();
      if (!isFocused()) return; // the player has left
      isUnseen.current = AppState.currentState === 'background';
      walk.begin(task, { delay: startsAt.current - Date.now(), isPaused: isUnseen.current, former });
    } catch (failure) {
      if (!isFocused()) return;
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
    modalFirstButtonAction: { prepare: start, leave: finish, leaveWithOutFinish: exit }[modalType],
    handleModalSecondButton: modalType === 'prepare' ? leave : () => setIsVisibleModal(false),
    leave,
    onStop: () => ask(progress.task ? 'leave' : 'leaveWithOutFinish'),
    onLeaveWithOutFinish: () => (progress.isOver ? leave() : ask('leaveWithOutFinish')),
    isPrepareTimerVisible,
    hideTimer() {
      setIsPrepareTimerVisible(false);
      startsAt.current = 0;
      walk.countTime();
    },
    togglePause: () => walk.setIsPaused(!progress.isPaused),
  };
}
