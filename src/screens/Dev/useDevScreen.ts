/*
 * Supplies the developer screen with its access check, a summary of the environment and the user,
 * and two admin mutations. The user is reloaded on focus, and as soon as isAdmin is false the
 * player is sent to the play screen. Both mutations share one runner and one busy flag.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { FAIL_UNCOMPLETED_SOCIAL_TASKS, ITERATE_GAME } from '@/api/documents/admin';
import { mutate } from '@/api/requests';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { toastErrorUnknown, toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { otaUpdateGroup, serverUrl, settings } from '@/utils/env';

/** The address of the crash-report service without its key. */
function crashReportAddress() {
  // Without this return, new URL would throw on an empty address.
  if (!settings.sentryDsn) return '';
  // The key stands in the user part of the address, which is left out by joining only protocol,
  // host and path.
  const { protocol, host, pathname } = new URL(settings.sentryDsn);
  return `${protocol}//${host}${pathname}`;
}

export function useDevScreen() {
  const { user, isAdmin, reloadUser } = useUser();
  const { navigateToPlay } = useNavigation();
  const client = useApolloClient();
  const [isBusy, setIsBusy] = useState(false);

  useOnFocus(() => void reloadUser());

  // An effect event calls the current navigateToPlay without being a dependency, so the effect
  // below runs on mount and when isAdmin changes, not at every render.
  const leave = useEffectEvent(navigateToPlay);
  useEffect(() => {
    if (!isAdmin) leave();
  }, [isAdmin]);

  // Errors end in the catch, so the busy flag is reset after a failure as well.
  const run = async (tag: string, mutation: TypedDocumentNode) => {
    setIsBusy(true);
    try {
      Console.log(tag, await mutate(client, mutation, {}));
      toastSuccess();
    } catch (error) {
      Console.error(tag, error);
      toastErrorUnknown();
    }
    setIsBusy(false);
  };

  // Without an update group, the summary holds a falsy entry in its place.
  return {
    isAdmin,
    isBusy,
    summary: [
      { key: 'APP_ENV', value: 'production' },
      { key: 'GRAPHQL_ENDPOINT', value: `${serverUrl}/graphql` },
      { key: 'SENTRY_DSN', value: crashReportAddress() },
      otaUpdateGroup && { key: 'OTA Update group', value: otaUpdateGroup },
      { key: 'User ID', value: user?.id ?? '' },
      { key: 'User Role', value: user?.role ?? '' },
    ],
    iterateGame: () => run('[ITERATE_GAME]', ITERATE_GAME),
    failUncompletedSocialTasks: () => run('[FAIL_UNCOMPLETED_SOCIAL_TASKS]', FAIL_UNCOMPLETED_SOCIAL_TASKS),
  };
}
