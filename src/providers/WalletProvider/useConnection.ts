import type { JsonRpcProvider } from 'ethers/providers';
import { useEffect, useState } from 'react';
import { isSessionStored } from '@/api/session';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import type { Gate } from './chain/gate';
import { type GameChain, gameChainOf, surroundingsOf } from './gameChain';
import { type Library, loadLibrary } from './loadLibrary';
import type { Wallet } from './types';

export type Connection = {
  library: Library;
  provider: JsonRpcProvider;
  /** The other nodes that are listed, for when this one's word isn't enough. */
  witnesses: JsonRpcProvider[];
  /** For questions that come together; no payment depends on its batches. */
  reader: JsonRpcProvider;
  game: GameChain;
  /** For the player of a session, while it's the stored one. */
  openGate: (wallet: Wallet, sessionToken: string | null) => Gate;
};

/** The way to the chain that the configuration names, from when somebody first needs it: players share it. */
export function useConnection(isNeeded: boolean): Connection | undefined {
  const { config } = useConfig();
  const [connection, setConnection] = useState<Connection>();
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  const nodes = config?.rpcPublicProviders.join(' ');
  // Each reading of the configuration is a new record, mostly of the same.
  const surroundings = config && JSON.stringify(surroundingsOf(config));

  useEffect(() => {
    if (!wasNeeded || !nodes || !surroundings) return;
    const game = gameChainOf(JSON.parse(surroundings));
    let isCurrent = true;
    void loadLibrary().then(library => {
      if (!isCurrent) return;
      const [provider, ...witnesses] = nodes.split(' ').map(url => library.connect(url, game.chainId));
      const reader = library.connect(nodes.split(' ')[0]!, game.chainId, true);
      const openGate: Connection['openGate'] = (wallet, sessionToken) =>
        library.openGate(wallet, game, () => isSessionStored(sessionToken));
      setConnection({ library, provider: provider!, witnesses, reader, game, openGate });
    });
    return () => {
      isCurrent = false;
    };
  }, [wasNeeded, nodes, surroundings]);

  return connection;
}
