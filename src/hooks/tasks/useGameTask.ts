import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { CREATE_PLAY_TASK, GET_PLAY_TASK, MARK_PLAY_TASK_DONE } from '@/api/documents/tasks';
import { fetchRecord, mutate } from '@/api/requests';
import { playTaskDoneParameters } from '@/api/taskDone';
import type { PetExperienceReward, PlayTask } from '@/api/types';
import { useOnOpen } from '@/hooks/useOnOpen';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { isSessionOver } from '@/utils/graphqlErrors';
import { persist } from './persist';
import { endOfTask, TaskOverError, useTasksErrorsHandler } from './useTasksErrorsHandler';

type Start = { createPlayTask: PlayTask };
type StartOptions = {
  /** The day's run has begun. */
  onCompleted?: (start: Start) => void;
  /** The day's run was played before: this one is for practice, and isn't reported. */
  onSanBox?: (start: Start) => void;
  /** The run may have begun all the same. Nothing has been shown to the player. */
  onError?: (failure: unknown) => void;
};

export type GameResult = { points: number; lives: number; collectedFruits: number };
/** What the pets have learned isn't known when the report's own answer was lost. */
export type DonePlayTask = PlayTask & { petExperienceRewards?: PetExperienceReward[] };

/** The runner game's task, which can be played once a day. */
export function useGameTask() {
  const client = useApolloClient();
  const { user } = useUser();
  const { setPlayTask, updatePlayTask } = usePlay();
  const { taskFailed } = useTasksErrorsHandler();
  const { refresh } = useRecord(GET_PLAY_TASK, {}, { isActive: false });
  const isOpen = useRef(true);
  useOnOpen(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  });
  /** The task that was begun here: it counts until its first end, however often the game has to be loaded. */
  const begun = useRef<string>(undefined);
  /** The task whose report has got no answer yet. */
  const reported = useRef<string>(undefined);

  async function load() {
    const { playTaskConfig } = await fetchRecord(client, GET_PLAY_TASK, {});
    setPlayTask(playTaskConfig);
    return playTaskConfig;
  }

  return {
    /** For a player who waits. Answers nothing after a failure, which has been told. */
    async getGameTask() {
      const answer = await refresh();
      if (answer) setPlayTask(answer.playTaskConfig);
      return answer?.playTaskConfig;
    },

    async createGameTask({ onCompleted, onSanBox, onError }: StartOptions) {
      let isSent = false;
      const start = async () => {
        const config = await load();
        const { currentTask } = config;
        // After an attempt whose answer was lost, the run that has begun is ours.
        if (currentTask) {
          const isOurs = currentTask.status === 'CREATED' && (isSent || currentTask.id === begun.current);
          return { createPlayTask: currentTask, isOurs };
        }
        if (!isOpen.current) return;
        isSent = true;
        const { createPlayTask } = await mutate(client, CREATE_PLAY_TASK, {});
        setPlayTask({ ...config, canStart: false, currentTask: createPlayTask });
        return { createPlayTask, isOurs: true };
      };
      const isFinal = (failure: unknown) => !isOpen.current || endOfTask(failure) !== undefined;
      const fail = (failure: unknown) => {
        if (isSessionOver(failure) || !isOpen.current) return;
        errorsHandler(failure);
        onError?.(failure);
      };
      let started: Awaited<ReturnType<typeof start>>;
      try {
        started = await persist(start, isFinal);
      } catch (failure) {
        return fail(failure);
      }
      if (!started) return;
      const { isOurs, ...answer } = started;
      if (isOurs) begun.current = answer.createPlayTask.id;
      (isOurs ? onCompleted : onSanBox)?.(answer);
    },

    /** Answers the ended task; false for practice, and when nothing was recorded, which has been told. */
    async markGameTaskDone(result: GameResult | undefined, isPractice = false): Promise<DonePlayTask | false> {
      if (!user || !result || isPractice) return false;
      const report = async (): Promise<DonePlayTask> => {
        const { currentTask } = await load();
        if (currentTask && currentTask.id === reported.current && currentTask.status !== 'CREATED') return currentTask;
        if (currentTask?.status !== 'CREATED') throw new TaskOverError();
        reported.current = currentTask.id;
        const { points, lives, collectedFruits } = result;
        const done = await playTaskDoneParameters(user, currentTask, points, lives, collectedFruits);
        const { markPlayTaskDone } = await mutate(client, MARK_PLAY_TASK_DONE, done);
        reported.current = undefined;
        updatePlayTask(markPlayTaskDone);
        return markPlayTaskDone;
      };
      try {
        return await persist(report, failure => failure instanceof TaskOverError);
      } catch (failure) {
        taskFailed(failure);
        return false;
      }
    },
  };
}
