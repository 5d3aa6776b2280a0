import { createContext, type ReactNode, useContext } from 'react';
import type { ServerConfig } from '@/api/types';

export type ConfigContextValue = {
  config: ServerConfig | undefined;
  isLoaded: boolean;
  isRefetching: boolean;
  refetchConfig: () => Promise<void>;
  canUsePayments: boolean;
  isRewardsDisabled: boolean;
  isWithdrawDisabled: boolean;
  isTradeAvailable: boolean;
  isNewIosVersion: boolean;
};

const ConfigContext = createContext<ConfigContextValue>({
  config: undefined,
  isLoaded: false,
  isRefetching: false,
  refetchConfig: async () => {},
  canUsePayments: false,
  isRewardsDisabled: false,
  isWithdrawDisabled: false,
  isTradeAvailable: false,
  isNewIosVersion: false,
});

export const useConfig = () => useContext(ConfigContext);

export function ConfigProvider({ children }: { children: ReactNode }) {
  return children;
}
