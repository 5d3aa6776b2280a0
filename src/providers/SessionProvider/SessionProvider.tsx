import { createContext, type ReactNode, useContext, useEffect, useSyncExternalStore } from 'react';
import { followSession, type SessionState, sessionState, setSessionToken, settleSession } from '@/api/session';

type SessionContextValue = SessionState & {
  /** Null ends the session. */
  setSessionToken: (token: string | null) => Promise<void>;
};

const SessionContext = createContext<SessionContextValue>({
  sessionToken: null,
  setSessionToken: async () => {},
  isLoaded: false,
});

export const useSession = () => useContext(SessionContext);

function subscribe(listener: () => void) {
  const subscription = sessionState.subscribe(listener);
  return () => subscription.unsubscribe();
}

export function SessionProvider({ children }: { children: ReactNode }) {
  const { sessionToken, isLoaded } = useSyncExternalStore(subscribe, () => sessionState.value);

  useEffect(() => {
    settleSession();
    return followSession();
  }, []);

  return <SessionContext value={{ sessionToken, isLoaded, setSessionToken }}>{children}</SessionContext>;
}
