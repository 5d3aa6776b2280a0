import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { tellLostDeletion } from '@/providers/UserProvider/accountDeletion';

/** Tells who comes back what became of the deletion of their account, if they can't know it yet. */
export function useLostDeletion() {
  const client = useApolloClient();
  const { isSplashAnimationComplete } = useAppLoading();
  useEffect(() => {
    if (isSplashAnimationComplete) tellLostDeletion(client).catch(errorsHandler);
  }, [isSplashAnimationComplete, client]);
}
