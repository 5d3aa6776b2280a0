import type { JsonRpcProvider } from 'ethers/providers';
import { useEffect, useState } from 'react';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { type Library, loadLibrary } from './loadLibrary';

export type Connection = {
  library: Library;
  provider: JsonRpcProvider;
  /** For questions that come together; no payment depends on its batches. */
  reader: JsonRpcProvider;
  chainId: number;
};

/** The way to the chain that the configuration names, from when somebody first needs it: players share it. */
export function useConnection(isNeeded: boolean): Connection | undefined {
  const { config } = useConfig();
  const [connection, setConnection] = useState<Connection>();
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  const url = config?.rpcPublicProviders[0];
  const chainId = config?.chainId;

  useEffect(() => {
    if (!wasNeeded || !url || !chainId) return;
    let isCurrent = true;
    void loadLibrary().then(library => {
      if (!isCurrent) return;
      const [provider, reader] = [library.connect(url, chainId), library.connect(url, chainId, true)];
      setConnection({ library, provider, reader, chainId });
    });
    return () => {
      isCurrent = false;
    };
  }, [wasNeeded, url, chainId]);

  return connection;
}
