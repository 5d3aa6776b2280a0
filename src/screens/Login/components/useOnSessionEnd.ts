import { useEffect, useEffectEvent } from 'react';
import { useSession } from '@/providers/SessionProvider/SessionProvider';

/**
 * The busy dialog of a sign-in goes with the login page, when the player's first screen takes its place. Only a session
 * that the server refuses brings the player back to that page.
 */
export function useOnSessionEnd(stopWaiting: () => void) {
  const { sessionToken } = useSession();
  const stop = useEffectEvent(stopWaiting);
  useEffect(() => {
    if (sessionToken !== null) return () => stop();
  }, [sessionToken]);
}
