import { createContext, type ReactNode, useContext } from 'react';

export type SessionContextValue = {
  sessionToken: string | null;
  /** Null ends the session. */
  setSessionToken: (token: string | null) => Promise<void>;
  isLoaded: boolean;
};

const SessionContext = createContext<SessionContextValue>({
  sessionToken: null,
  setSessionToken: async () => {},
  isLoaded: false,
});

export const useSession = () => useContext(SessionContext);

export function SessionProvider({ children }: { children: ReactNode }) {
  return (
    <SessionContext value={{ sessionToken: null, setSessionToken: async () => {}, isLoaded: true }}>
      {children}
    </SessionContext>
  );
}
