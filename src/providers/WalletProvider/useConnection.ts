import type { JsonRpcProvider } from 'ethers/providers';
import { useEffect, useState } from 'react';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { type Library, loadLibrary } from './loadLibrary';

export type Connection = { library: Library; provider: JsonRpcProvider; chainId: number };

/** The way to the chain that the configuration names, once somebody needs it. */
export function useConnection(isNeeded: boolean): Connection | undefined {
  const { config } = useConfig();
  const [connection, setConnection] = useState<Connection>();
  const url = config?.rpcPublicProviders[0];
  const chainId = config?.chainId;

  useEffect(() => {
    if (!isNeeded || !url || !chainId) return;
    let isCurrent = true;
    void loadLibrary().then(library => {
      if (isCurrent) setConnection({ library, provider: library.connect(url, chainId), chainId });
    });
    return () => {
      isCurrent = false;
    };
  }, [isNeeded, url, chainId]);

  return connection;
}
