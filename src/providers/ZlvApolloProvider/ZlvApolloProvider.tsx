import { createContext, type ReactNode, useContext } from 'react';

export type ZlvApolloContextValue = {
  isUpdateRequired: boolean;
  isGameMaintenance: boolean;
  isGameMaintenanceModal: boolean;
  isFullMaintenance: boolean;
  /** Name of the critical operation that failed. */
  isGlobalApolloError: string | null;
  setIsUpdateRequired: (value: boolean) => void;
  setIsGameMaintenance: (value: boolean) => void;
  setIsGameMaintenanceModal: (value: boolean) => void;
  setIsFullMaintenance: (value: boolean) => void;
};

const nothing = () => {};

const ZlvApolloContext = createContext<ZlvApolloContextValue>({
  isUpdateRequired: false,
  isGameMaintenance: false,
  isGameMaintenanceModal: true,
  isFullMaintenance: false,
  isGlobalApolloError: null,
  setIsUpdateRequired: nothing,
  setIsGameMaintenance: nothing,
  setIsGameMaintenanceModal: nothing,
  setIsFullMaintenance: nothing,
});

export const useApollo = () => useContext(ZlvApolloContext);

export function ZlvApolloProvider({ children }: { children: ReactNode }) {
  return children;
}
