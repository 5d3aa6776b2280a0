import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { useEffect, useState } from 'react';

/** Whether the device has a network at all. */
export function useNoNetworkConnection() {
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => {
    // What it tells by itself counts: Android, asked right after a loss, still answers that there is a connection.
    const hear = ({ isConnected: connected, type }: NetworkState) => {
      if (typeof connected === 'boolean') setIsConnected(connected);
      Console.log(`[useNoNetworkConnection] Change network state (${connected}, ${type})`);
    };
    getNetworkStateAsync().then(hear, failure => Console.error('[useNoNetworkConnection]', failure));
    const changes = addNetworkStateListener(hear);
    return () => changes.remove();
  }, []);

  return { isConnected };
}
