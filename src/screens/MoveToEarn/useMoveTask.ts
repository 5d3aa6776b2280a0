import { useApolloClient } from '@apollo/client/react';
import { CREATE_MOVE_TASK, GET_MOVE_TASK, MARK_MOVE_TASK_DONE } from '@/api/documents/tasks';
import { fetchRecord, mutate } from '@/api/requests';
import { moveTaskDoneParameters } from '@/api/taskDone';
import type { MoveTask } from '@/api/types';
import { persist } from '@/hooks/tasks/persist';
import { endOfTask, TaskOverError } from '@/providers/PlayProvider/endOfTask';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { SessionOverError } from '@/utils/graphqlErrors';
import type { FinishedWalk } from './createWalk';
import { moveTaskCanStart } from './walk';

/** The walking task, which can be done once a day. */
export function useMoveTask() {
  const client = useApolloClient();
  const { user } = useUser();
  const { setMoveTask, updateMoveTask } = usePlay();

  async function getMoveTask() {
    const { moveTaskConfig } = await fetchRecord(client, GET_MOVE_TASK, {});
    setMoveTask(moveTaskConfig);
    return moveTaskConfig;
  }

  async function start(): Promise<MoveTask> {
    const config = await getMoveTask();
    const { currentTask } = config;
    if (moveTaskCanStart(config)) {
      const { createMoveTask } = await mutate(client, CREATE_MOVE_TASK, {});
      setMoveTask({ ...config, canStart: false, currentTask: createMoveTask });
      return createMoveTask;
    }
    if (currentTask?.status !== 'CREATED') throw new TaskOverError();
    return currentTask; // begun before, and not reported
  }

  return {
    createMoveTask: () => persist(start, failure => endOfTask(failure) !== undefined),

    /** Answers the ended task. A repetition looks first whether the server has the report already. */
    async markMoveTaskDone({ task, remainingTime, distanceTraveled }: FinishedWalk, isRepeated: boolean) {
      if (!user) throw new SessionOverError();
      if (isRepeated) {
        const { currentTask } = await getMoveTask();
        if (currentTask?.id === task.id && currentTask.status !== 'CREATED') return currentTask;
      }
      const done = await moveTaskDoneParameters(user.id, remainingTime, task, distanceTraveled);
      const { markMoveTaskDone } = await mutate(client, MARK_MOVE_TASK_DONE, done);
      updateMoveTask(markMoveTaskDone);
      return markMoveTaskDone;
    },
  };
}
