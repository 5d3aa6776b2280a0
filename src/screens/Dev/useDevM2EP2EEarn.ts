import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { CREATE_MOVE_TASK, CREATE_PLAY_TASK, MARK_MOVE_TASK_DONE, MARK_PLAY_TASK_DONE } from '@/api/documents/tasks';
import { moveTaskDoneParameters, playTaskDoneParameters } from '@/api/taskDone';
import { errorsHandler } from '@/providers/errorsHandler';
import { useUser } from '@/providers/UserProvider/UserProvider';

const LIVES = 3;
const FRUITS = 10;

/** Ends a walk or a run with full results as soon as it is started. */
export function useDevM2EP2EEarn() {
  const { user } = useUser();
  const [isMoveLoading, setIsMoveLoading] = useState(false);
  const [isPlayLoading, setIsPlayLoading] = useState(false);
  const [createMoveTask] = useMutation(CREATE_MOVE_TASK);
  const [markMoveTaskDone] = useMutation(MARK_MOVE_TASK_DONE);
  const [createPlayTask] = useMutation(CREATE_PLAY_TASK);
  const [markPlayTaskDone] = useMutation(MARK_PLAY_TASK_DONE);

  return {
    isMoveLoading,
    isPlayLoading,

    earnMoveEnergy: async () => {
      if (!user) return;
      setIsMoveLoading(true);
      try {
        const { createMoveTask: task } = (await createMoveTask()).data ?? {};
        if (task) {
          const kilometres = task.maxDistanceMeters / 1000;
          const variables = await moveTaskDoneParameters(user.id, task.maxTimeSeconds - 1, task, kilometres);
          await markMoveTaskDone({ variables });
        }
      } catch (error) {
        errorsHandler(error, true);
      }
      setIsMoveLoading(false);
    },

    earnPlayEnergy: async () => {
      if (!user) return;
      setIsPlayLoading(true);
      try {
        const { createPlayTask: task } = (await createPlayTask()).data ?? {};
        if (task) {
          await markPlayTaskDone({
            variables: await playTaskDoneParameters(user, task, task.maxPoints, LIVES, FRUITS),
          });
        }
      } catch (error) {
        errorsHandler(error, true);
      }
      setIsPlayLoading(false);
    },
  };
}
