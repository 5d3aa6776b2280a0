import { createContext, type ReactNode, useContext } from 'react';

export const State = {
  loading: 0,
  notLoggedIn: 1,
  loggedInNoWallet: 2,
  loggedInNoPet: 3,
  loggedInWallet: 4,
  notLoggedInOnboarding: 5,
} as const;
export type State = (typeof State)[keyof typeof State];

export type AppStateContextValue = {
  state: State;
  isConnected: boolean;
  isUpdateRequired: boolean;
  isGlobalApolloError: string | null;
  isGameMaintenance: boolean;
  isFullMaintenance: boolean;
  isVisibleOptionalUpdate: boolean;
  setIsVisibleOptionalUpdate: (value: boolean) => void;
  isMintForceSuccessScreen: boolean;
  setIsMintForceSuccessScreen: (value: boolean) => void;
};

const AppStateContext = createContext<AppStateContextValue>({
  state: State.loading,
  isConnected: false,
  isUpdateRequired: false,
  isGlobalApolloError: '',
  isGameMaintenance: false,
  isFullMaintenance: false,
  isVisibleOptionalUpdate: false,
  setIsVisibleOptionalUpdate: () => {},
  isMintForceSuccessScreen: false,
  setIsMintForceSuccessScreen: () => {},
});

export const useAppState = () => useContext(AppStateContext);

export function AppStateProvider({ children }: { children: ReactNode }) {
  return children;
}
