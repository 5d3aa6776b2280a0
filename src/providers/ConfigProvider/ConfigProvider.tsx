import { useApolloClient } from '@apollo/client/react';
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { GET_CONFIG } from '@/api/documents/config';
import type { ServerConfig } from '@/api/types';
import { ErrorReporting } from '@/platform/errorReporting';
import { useOnMaintenance } from '@/providers/loaders/useOnMaintenance';
import { usePoll } from '@/providers/loaders/usePoll';
import { useApollo } from '@/providers/ZlvApolloProvider/ZlvApolloProvider';
import { isIOS, release } from '@/utils/env';
import { isSessionOver } from '@/utils/graphqlErrors';

type ConfigContextValue = {
  /** None until the server has answered once. */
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
  const client = useApolloClient();
  const { isFullMaintenance, isConfigFailed } = useApollo();
  const [config, setConfig] = useState<ServerConfig>();
  const [fetches, setFetches] = useState(0);
  const [refetches, setRefetches] = useState(0);

  const ask = (): Promise<void> =>
    client.query({ query: GET_CONFIG, fetchPolicy: 'no-cache' }).then(
      ({ data }) => setConfig(data && { ...data.config }),
      failure => {
        // The configuration belongs to no player: the end of a session is no reason to go without it.
        if (isSessionOver(failure)) return ask();
        Console.error('[CONFIG ERROR]', failure);
        ErrorReporting.report(failure);
      },
    );

  const fetchConfig = () => {
    setFetches(count => count + 1);
    return ask().finally(() => setFetches(count => count - 1));
  };

  const refetchConfig = () => {
    setRefetches(count => count + 1);
    return fetchConfig().finally(() => setRefetches(count => count - 1));
  };

  const load = useEffectEvent(fetchConfig);
  useEffect(() => {
    load();
  }, []);
  useOnMaintenance(fetchConfig);
  // Not every failure is retried by itself. Full maintenance is waited for by its own dialog.
  const isMissing = !config && !isFullMaintenance;
  usePoll(isConfigFailed || isMissing, async () => fetches > 0 || refetchConfig(), false);

  return (
    <ConfigContext
      value={{
        config,
        isLoaded: config !== undefined,
        isRefetching: refetches > 0,
        refetchConfig,
        canUsePayments: config?.paymentsAvailable === true,
        isRewardsDisabled: config?.zlvpDisabled === true,
        isWithdrawDisabled: config?.zlvWithdrawDisabled === true,
        isTradeAvailable: !isIOS,
        isNewIosVersion: isIOS && Number.parseFloat(config?.newIosThemeVersion ?? '') === Number(release),
      }}
    >
      {children}
    </ConfigContext>
  );
}
