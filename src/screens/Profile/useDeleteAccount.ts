import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { DELETE_ACCOUNT } from '@/api/documents/account';
import { ME } from '@/api/documents/config';
import { fetchRecord, mutate } from '@/api/requests';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { i18n } from '@/i18n/i18n';
import { toastErrorUnknown, toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { waitForToast, within } from '@/utils/delays';
import { isGraphqlError, isSessionOver } from '@/utils/graphqlErrors';

/** What the player has to type. */
export const confirmationScreen = 'DELETE';

const PATIENCE = 15_000;

/** Answers whether the account is gone. After a lost answer, its session tells. */
async function deleteAccount(client: ApolloClient): Promise<boolean> {
  try {
    return (await mutate(client, DELETE_ACCOUNT, {})).deleteMe;
  } catch (failure) {
    if (isSessionOver(failure)) throw failure;
    Console.error('[DELETE_ACCOUNT]', failure);
    if (isGraphqlError(failure)) return false;
    const isAlive = fetchRecord(client, ME, {}).then(() => true);
    return within(PATIENCE, isAlive).then(() => false, isSessionOver);
  }
}

export function useDeleteAccount() {
  const client = useApolloClient();
  const { logout } = useUser();
  const sheet = useVisibleHook();
  const request = useLoadingHook();
  const [typed, setTyped] = useState('');

  const handleDeleteAccount = async () => {
    request.startLoading();
    const isDeleted = await deleteAccount(client).catch(() => undefined);
    request.stopLoading();
    // The session has ended for another reason: the login screen says all that is known.
    if (isDeleted === undefined) return;
    if (!isDeleted) return toastErrorUnknown();
    sheet.close();
    void logout();
    await waitForToast();
    toastSuccess(i18n.t('profile.deleteAccountModal.success'));
  };

  return {
    sheet,
    typed,
    setTyped,
    isConfirmed: typed === confirmationScreen,
    isDeleting: request.isLoading,
    handleDeleteAccount,
  };
}
