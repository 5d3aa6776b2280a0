import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import { useEffect, useState } from 'react';

/** Whether the device has a network at all. */
export function useNoNetworkConnection() {
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => {
    const ask = () =>
      getNetworkStateAsync().then(
        ({ isConnected: connected, type }) => {
          if (typeof connected === 'boolean') setIsConnected(connected);
          Console.log(`[useNoNetworkConnection] Change network state (${connected}, ${type})`);
        },
        failure => Console.error('[useNoNetworkConnection]', failure),
      );
    ask();
    const changes = addNetworkStateListener(ask);
    return () => changes.remove();
  }, []);

  return { isConnected };
}
