/*
 * Earns energy without playing: each action creates a task on the server, builds the parameters of
 * a finished one from the limits in the answer, and marks it done. The two mutations must run in
 * this order, as the second needs the task from the first. Both actions go through one runner,
 * each with its own loading state.
 */
import { useApolloClient } from '@apollo/client/react';
import { CREATE_MOVE_TASK, CREATE_PLAY_TASK, MARK_MOVE_TASK_DONE, MARK_PLAY_TASK_DONE } from '@/api/documents/tasks';
import { mutate } from '@/api/requests';
import { moveTaskDoneParameters, playTaskDoneParameters } from '@/api/taskDone';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useUser } from '@/providers/UserProvider/UserProvider';

const LIVES = 3;
const FRUITS = 10;

/** Ends a walk or a run with full results as soon as it is started. */
export function useDevM2EP2EEarn() {
  const { user } = useUser();
  const client = useApolloClient();
  const moving = useLoadingHook();
  const playing = useLoadingHook();

  // Does nothing without a user. A failure is reported and swallowed by the catch, so stopLoading
  // still follows and the button becomes usable again.
  const run = async (
    { startLoading, stopLoading }: typeof moving,
    earn: (player: { id: string }) => Promise<unknown>,
  ) => {
    if (!user) return;
    startLoading();
    await earn(user).catch(error => errorsHandler(error, true));
    stopLoading();
  };

  return {
    isMoveLoading: moving.isLoading,
    isPlayLoading: playing.isLoading,
    earnMoveEnergy: () =>
      run(moving, async ({ id }) => {
        const { createMoveTask: task } = await mutate(client, CREATE_MOVE_TASK, {});
        const kilometres = task.maxDistanceMeters / 1000;
        // Claims the full distance in one second less than the time allowed: for 5000 metres and
        // 600 seconds, that is 5 kilometres in 599 seconds.
        const variables = await moveTaskDoneParameters(id, task.maxTimeSeconds - 1, task, kilometres);
        await mutate(client, MARK_MOVE_TASK_DONE, variables);
      }),
    earnPlayEnergy: () =>
      run(playing, async player => {
        const { createPlayTask: task } = await mutate(client, CREATE_PLAY_TASK, {});
        // Claims the highest score that the task permits.
        const variables = await playTaskDoneParameters(player, task, task.maxPoints, LIVES, FRUITS);
        await mutate(client, MARK_PLAY_TASK_DONE, variables);
      }),
  };
}
