/*
 * Works out which linked social account a share task is created on, then sends the player to the
 * photo screen. `start` reads the accounts and opens the connection step, opens the choice between
 * accounts, or calls `create` at once; `choose` closes the choice and calls `create` too. A
 * created task goes into the play state through `updateSocialTask`, while a failed request goes to
 * `explain`, which answers with a screen, a dialog state or a toast.
 */
import { useApolloClient } from '@apollo/client/react';
import { CREATE_SOCIAL_TASK } from '@/api/documents/tasks';
import { mutate } from '@/api/requests';
import type { SocialAccount, User } from '@/api/types';
import type { SocialId } from '@/components/players/SocialIcons/socials';
import { useGetSocialTask } from '@/hooks/tasks/useGetSocialTask';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { i18n } from '@/i18n/i18n';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError, toastErrorUnknown } from '@/providers/errors/toasts';
import { endOfTask } from '@/providers/PlayProvider/endOfTask';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { isGraphqlError } from '@/utils/graphqlErrors';

export type LinkedAccount = SocialAccount & { socialName: SocialId };

/**
 * The order here is the order of the account list, and so decides which account `start` sees
 * first. `as const` keeps the literal names, so they can index `User` and fit `SocialId`.
 */
const ORDER = ['instagram', 'tiktok', 'twitter', 'facebook'] as const;

/**
 * An account counts as linked when its `id` is truthy; the empty array makes `flatMap` drop the
 * others. Instagram and Twitter ids give two entries in that order, and a missing player gives
 * none.
 */
const linkedAccounts = (player?: User): LinkedAccount[] =>
  ORDER.flatMap(socialName => {
    const account = player?.[socialName];
    return account?.id ? [{ ...account, socialName }] : [];
  });

/** Starts the day's share task on one of the player's accounts. */
export function useWelcomeShare() {
  const client = useApolloClient();
  const { push, replace, isFocused } = useNavigation();
  const { user, reloadUser } = useUser();
  const { updateSocialTask } = usePlay();
  const { getSocialTask } = useGetSocialTask();
  const { taskWrongState } = useTasksErrorsHandler();
  const { isLoading, startLoading, stopLoading } = useLoadingHook();
  const choice = useVisibleHook();
  const connection = useVisibleHook();

  const share = () => replace(ROUTES.SOCIALIZE_TO_EARN_SHARE_YOUR_PHOTO);

  // Specific codes are tested before the general case, and a match returns, so one failure gets
  // one reaction.
  async function explain(failure: unknown) {
    const is = (...codes: string[]) => codes.some(code => isGraphqlError(failure, code));
    if (is('USER_NO_MAIN_PET')) return push(ROUTES.PLAY_EDIT_NFTS);
    if (is('INSTAGRAM_REFRESH_ERROR', 'INSTAGRAM_NOT_LINKED')) {
      await reloadUser();
      return connection.open();
    }
    if (is('FORBIDDEN')) {
      return toastError(undefined, i18n.t('socializeToEarn.welcomeSlidesShare.errors.FORBIDDEN.text'));
    }
    if (!endOfTask(failure)) return errorsHandler(failure, true);
    // It may have been created by a request whose answer was lost.
    const config = await getSocialTask();
    // The wrong-state message needs focus at this moment, as the player may have left during
    // `getSocialTask`. Without a config neither branch runs.
    if (config?.latestTask?.status === 'CREATED') share();
    else if (config && isFocused()) taskWrongState(failure);
  }

  async function create(socialPlatform: SocialId) {
    startLoading();
    try {
      const { createSocialTask } = await mutate(client, CREATE_SOCIAL_TASK, { socialPlatform });
      // Stored before `share`, so the next screen can already find the task in the play state.
      updateSocialTask(createSocialTask);
      share();
    } catch (failure) {
      Console.error('[createSocialTask]', failure);
      if (isFocused()) await explain(failure);
    }
    stopLoading();
  }

  return {
    accounts: linkedAccounts(user),
    isCreating: isLoading,
    choice,
    connection,
    choose(platform: SocialId) {
      choice.close();
      void create(platform);
    },
    // A caller may pass a newer player than the one this render holds. One linked account starts
    // the task without a question, two or more open the choice.
    start(player = user) {
      const [first, ...others] = linkedAccounts(player);
      if (!first) {
        toastErrorUnknown();
        connection.open(); // or every further press would end here
      } else if (others.length) choice.open();
      else void create(first.socialName);
    },
  };
}
