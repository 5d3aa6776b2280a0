import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { CREATE_PLAY_TASK, GET_PLAY_TASK } from '@/api/documents/tasks';
import { fetchRecord, mutate } from '@/api/requests';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useRecord } from '@/providers/loaders/useRecord';
import { endOfTask } from '@/providers/PlayProvider/endOfTask';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { persist } from './persist';

/** The runner game's task, which can be played once a day. */
export function useGameTask() {
  const client = useApolloClient();
  const { setPlayTask } = usePlay();
  const { refresh } = useRecord(GET_PLAY_TASK, {}, { isActive: false });
  const isOpen = useRef(true);
  useOnOpen(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  });
  /** There was none before: one that turns up after a lost answer is ours. */
  const isSent = useRef(false);

  async function start(isOver: boolean): Promise<string | undefined> {
    const { playTaskConfig: config } = await fetchRecord(client, GET_PLAY_TASK, {});
    setPlayTask(config);
    const { currentTask } = config;
    if (currentTask) return isSent.current && currentTask.status === 'CREATED' ? currentTask.id : undefined;
    if (!isOpen.current && !isOver) throw new Error('The game was left');
    isSent.current = true;
    const { createPlayTask } = await mutate(client, CREATE_PLAY_TASK, {});
    setPlayTask({ ...config, canStart: false, currentTask: createPlayTask });
    return createPlayTask.id;
  }

  return {
    /** For a player who waits. Answers nothing after a failure, which has been told. */
    async getGameTask() {
      const answer = await refresh();
      if (answer) setPlayTask(answer.playTaskConfig);
      return answer?.playTaskConfig;
    },
    /**
     * Begins the day's run, and answers the id of its task; none for practice, since the day's run was played before.
     * After a failure it may have begun all the same. A run that is over counts, too, when the player has left.
     */
    createGameTask: (isOver = false) =>
      persist(
        () => start(isOver),
        failure => (!isOpen.current && !isOver) || endOfTask(failure) !== undefined,
      ),
  };
}
