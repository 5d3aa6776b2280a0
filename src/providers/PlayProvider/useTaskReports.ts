import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import type { MoveTask, PlayTask } from '@/api/types';
import { onStored } from '@/platform/windows';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { SessionOverError } from '@/utils/graphqlErrors';
import { toastEndOfTask } from './endOfTask';
import { type Ended, type Figures, type Kind, nameOf, readTask, reportTask, unsent } from './taskReports';

const kinds: Kind[] = ['PLAY', 'MOVE'];

type Options = {
  updatePlayTask: (task: PlayTask) => void;
  updateMoveTask: (task: MoveTask) => void;
  refetchPlayTasks: (isSilent: boolean) => Promise<unknown>;
};

/** Reports what the player has done, also what the app was closed over. */
export function useTaskReports({ updatePlayTask, updateMoveTask, refetchPlayTasks }: Options) {
  const client = useApolloClient();
  const { user, reloadUser } = useUser();
  const { ids: unsentTasks } = useSyncExternalStore(unsent.subscribe, unsent.getState);

  async function report<Task extends Kind>(
    kind: Task,
    id: string,
    figures: Figures<Task>,
    isKept = false,
  ): Promise<Ended<Task> | undefined> {
    if (!user) throw new SessionOverError();
    const task = await reportTask(client, user.id, kind, { id, figures, isOver: true }, isKept);
    if (task) (kind === 'PLAY' ? updatePlayTask : updateMoveTask)(task as PlayTask & MoveTask);
    void reloadUser();
    return task;
  }

  /** Another window's may be among them: both find it settled. */
  const resume = useEffectEvent(async (playerId: string, kind: Kind) => {
    const kept = await readTask(playerId, kind);
    if (!kept?.isOver || unsent.getState().ids.includes(kept.id)) return;
    void refetchPlayTasks(true); // this window may not know yet that it was begun
    if (!(await report(kind, kept.id, kept.figures, true))) toastEndOfTask('TASK_WRONG_STATE');
  });
  const playerId = user?.id;
  useEffect(() => {
    if (!playerId) return;
    const ends = kinds.map(kind => {
      const look = () => void resume(playerId, kind).catch(failure => errorsHandler(failure));
      look();
      return onStored(nameOf(playerId, kind), look);
    });
    return () => ends.forEach(end => end());
  }, [playerId]);

  return {
    unsentTasks,
    /** See `reportTask`. */
    reportTask: report,
  };
}
