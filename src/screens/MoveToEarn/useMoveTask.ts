import { useApolloClient } from '@apollo/client/react';
import { CREATE_MOVE_TASK, GET_MOVE_TASK } from '@/api/documents/tasks';
import { fetchRecord, mutate } from '@/api/requests';
import type { MoveTask } from '@/api/types';
import { persist } from '@/hooks/tasks/persist';
import { endOfTask, TaskOverError } from '@/providers/PlayProvider/endOfTask';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { forgetTask, keepTask, readTask, type WalkResult } from '@/providers/PlayProvider/taskReports';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { moveTaskCanStart } from './walk';

/** The walking task, which can be done once a day. */
export function useMoveTask() {
  const client = useApolloClient();
  const playerId = useUser().user?.id ?? '';
  const { setMoveTask } = usePlay();

  async function start(): Promise<{ task: MoveTask; former?: WalkResult }> {
    const { moveTaskConfig: config } = await fetchRecord(client, GET_MOVE_TASK, {});
    setMoveTask(config);
    const { currentTask } = config;
    if (moveTaskCanStart(config)) {
      const { createMoveTask } = await mutate(client, CREATE_MOVE_TASK, {});
      setMoveTask({ ...config, canStart: false, currentTask: createMoveTask });
      return { task: createMoveTask };
    }
    if (currentTask?.status !== 'CREATED') throw new TaskOverError();
    const kept = await readTask(playerId, 'MOVE');
    if (kept?.id !== currentTask.id) return { task: currentTask };
    if (kept.isOver) throw new TaskOverError();
    return { task: currentTask, former: kept.figures };
  }

  return {
    /** Begins the day's walk, or goes on with one that was cut off. */
    createMoveTask: () => persist(start, failure => endOfTask(failure) !== undefined),
    keepWalk: (id: string, figures: WalkResult) => void keepTask(playerId, 'MOVE', { id, figures, isOver: false }),
    forgetWalk: (id: string) => void forgetTask(playerId, 'MOVE', id),
  };
}
