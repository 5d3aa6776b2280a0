import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { deleteAccount, leaveDeletedAccount } from '@/providers/UserProvider/accountDeletion';

/** What the player has to type. */
export const confirmationScreen = 'DELETE';

export function useDeleteAccount() {
  const client = useApolloClient();
  const sheet = useVisibleHook();
  const request = useLoadingHook();
  const [typed, setTyped] = useState('');

  const handleDeleteAccount = async () => {
    request.startLoading();
    const isDeleted = await deleteAccount(client);
    request.stopLoading();
    if (isDeleted) {
      sheet.close();
      await leaveDeletedAccount();
    } else if (isDeleted === false) toastErrorUnknown();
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
