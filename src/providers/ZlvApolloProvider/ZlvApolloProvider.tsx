/*
 * Gives the app its Apollo client and, through a context, the client's flags with functions to
 * change them. The flags live outside React: a setter writes to that store, the provider hears of
 * it through its subscription, renders again and hands out the new values.
 */
import { ApolloProvider } from '@apollo/client/react';
import { createContext, type ReactNode, useContext, useState, useSyncExternalStore } from 'react';
import { createApolloClient } from '@/api/client/client';
import { type Flags, flags, setFlags } from '@/api/client/flags';

type ZlvApolloContextValue = Flags & {
  /** Name of a critical operation that failed. */
  isGlobalApolloError: string | null;
  setIsUpdateRequired: (value: boolean) => void;
  setIsGameMaintenance: (value: boolean) => void;
  setIsGameMaintenanceModal: (value: boolean) => void;
  setIsFullMaintenance: (value: boolean) => void;
};

const setters = {
  setIsUpdateRequired: (isUpdateRequired: boolean) => setFlags({ isUpdateRequired }),
  setIsGameMaintenance: (isGameMaintenance: boolean) => setFlags({ isGameMaintenance }),
  setIsGameMaintenanceModal: (isGameMaintenanceModal: boolean) => setFlags({ isGameMaintenanceModal }),
  setIsFullMaintenance: (isFullMaintenance: boolean) => setFlags({ isFullMaintenance }),
};

/**
 * A failed config is named first, even when both have failed.
 */
const failedOperation = ({ isConfigFailed, isMeFailed }: Flags) => {
  if (isConfigFailed) return 'Config';
  return isMeFailed ? 'Me' : null;
};

/**
 * Read only outside the provider: a copy of the flags from when the module loaded, which doesn't
 * follow later changes.
 */
const ZlvApolloContext = createContext<ZlvApolloContextValue>({
  ...flags.value,
  ...setters,
  isGlobalApolloError: null,
});

export const useApollo = () => useContext(ZlvApolloContext);

/**
 * Stands outside the component to stay the same function; a new one on each render would subscribe
 * anew each time.
 */
function subscribe(listener: () => void) {
  const subscription = flags.subscribe(listener);
  return () => subscription.unsubscribe();
}

export function ZlvApolloProvider({ children }: { children: ReactNode }) {
  // The initializer runs once per mount, so renders caused by flags keep the client and its cache.
  const [client] = useState(() => createApolloClient());
  const current = useSyncExternalStore(subscribe, () => flags.value);
  return (
    <ZlvApolloContext value={{ ...current, ...setters, isGlobalApolloError: failedOperation(current) }}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </ZlvApolloContext>
  );
}
