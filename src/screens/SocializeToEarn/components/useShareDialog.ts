import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { MARK_SOCIAL_TASK_AS_COMPLETED } from '@/api/documents/tasks';
import { mutate } from '@/api/requests';
import type { SocialTask } from '@/api/types';
import { useGetSocialTask } from '@/hooks/tasks/useGetSocialTask';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useVerifyTask } from '@/hooks/tasks/useVerifyTask';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { TaskOverError } from '@/providers/PlayProvider/endOfTask';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { waitForNavigation } from '@/utils/delays';

/** What follows once the player has shared the pet outside of the game. */
export function useShareDialog(isVisible: boolean, close: () => void) {
  const client = useApolloClient();
  const { push, isFocused } = useNavigation();
  const { updateSocialTask } = usePlay();
  const { getSocialTask } = useGetSocialTask();
  const { refetchVerifyTask } = useVerifyTask();
  const { taskWrongState } = useTasksErrorsHandler();
  const [busy, setBusy] = useState<'loading' | 'marking'>();
  /** The player is asked whether the post has all that it needs. */
  const [asked, setAsked] = useState<SocialTask>();
  if (!isVisible && asked) setAsked(undefined); // every showing asks anew

  async function showSuccess() {
    setBusy('loading');
    await refetchVerifyTask(); // the next screen offers it
    setBusy(undefined);
    close();
    await waitForNavigation();
    if (isFocused()) push(ROUTES.SOCIALIZE_TO_EARN_SHARE_YOUR_PHOTO_SUCCESS);
  }

  return {
    busy,
    isAsked: asked !== undefined,
    checkAgain: () => setAsked(undefined),

    async confirm() {
      setBusy('loading');
      const config = await getSocialTask();
      setBusy(undefined);
      if (!config || !isFocused()) return;
      const { latestTask } = config;
      if (latestTask?.status === 'CREATED') return setAsked(latestTask);
      if (!latestTask || latestTask.status === 'FAILED') return taskWrongState(new TaskOverError());
      await showSuccess();
    },

    async mark() {
      setAsked(undefined);
      if (!asked) return;
      setBusy('marking');
      try {
        const answer = await mutate(client, MARK_SOCIAL_TASK_AS_COMPLETED, { socialTaskId: asked.id });
        updateSocialTask(answer.markSocialTaskAsCompleted);
      } catch (failure) {
        Console.error('[markSocialTaskAsCompleted]', failure);
        setBusy(undefined);
        return errorsHandler(failure, !(isFocused() && taskWrongState(failure)));
      }
      await showSuccess();
    },
  };
}
