import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { VERIFY_WALLET } from '@/api/documents/account';
import { ME } from '@/api/documents/config';
import { fetchRecord, mutate } from '@/api/requests';
import type { User } from '@/api/types';
import { useOnReturn } from '@/providers/loaders/useOnReturn';
import { useOwnState } from '@/providers/loaders/useOwnState';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { within } from '@/utils/delays';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { clearKeys, hasKeys, readPhrase, readPrivateKey, writeKeys } from './keyStore';
import type { Wallet, WalletData } from './types';
import type { Connection } from './useConnection';

const PATIENCE = 15_000;

const isSame = (address: string | null | undefined, other: string) => address?.toLowerCase() === other.toLowerCase();

/** The stored wallet of a player. Keys of any other wallet than the account's count as absent. */
async function loadWallet(playerId: string, address: string | undefined, { library }: Connection) {
  let unreadable: unknown;
  const sources = [
    [readPrivateKey, library.createWalletFromPrivateKey],
    [readPhrase, library.createWalletFromMnemonic],
  ] as const;
  for (const [readSecret, createWallet] of sources) {
    const secret = await readSecret(playerId).catch(error => void (unreadable = error));
    if (!secret) continue;
    try {
      const wallet = await createWallet(secret);
      if (!address || isSame(address, wallet.address)) return wallet;
    } catch {
      Console.error('[WALLET] A stored key makes no wallet'); // the error itself may quote the key
    }
  }
  if (unreadable) throw unreadable;
  return undefined;
}

/** Whether the device may hold keys of the player; undefined until that is known. */
export function useStoredKeys(id: string | undefined) {
  const [found, setFound] = useState<{ id: string; areStored: boolean }>();
  useEffect(() => {
    if (!id) return;
    let isCurrent = true;
    void hasKeys(id).then(areStored => isCurrent && setFound({ id, areStored }));
    return () => {
      isCurrent = false;
    };
  }, [id]);
  return found?.id === id ? found?.areStored : undefined;
}

/** The player's wallet and its keys: made, imported, bound to the account, stored and found again. */
export function useKeys(connection: Connection | undefined, areKeysStored: boolean | undefined) {
  const client = useApolloClient();
  const { sessionToken } = useSession();
  const { user, setUser } = useUser();
  const id = user?.id;
  const address = user?.walletAddress;
  /** Undefined until the stored keys have been looked for. */
  const [walletData, setWalletData] = useOwnState<WalletData | null | undefined>(id, undefined);
  const [tmpWalletData, setTmpWalletData] = useOwnState<WalletData | null>(id, null);

  /** Counts as no wallet, until the keys are read again. */
  const [isUnreadable, setIsUnreadable] = useOwnState(id, false);
  const [readings, setReadings] = useState(0);
  useOnReturn(isUnreadable, () => setReadings(readings + 1));

  const setLoaded = useEffectEvent((wallet: Wallet | undefined, isFailed = false) => {
    setIsUnreadable(isFailed);
    if (wallet) Console.log('[WALLET] Wallet loaded!', wallet.address);
    else Console.log("[WALLET] Can't load wallet");
    setWalletData(wallet ? { wallet } : null);
  });
  const isToLoad = walletData === undefined && !tmpWalletData;
  const isToRead = isToLoad || (isUnreadable && !walletData && !tmpWalletData);
  useEffect(() => {
    if (!connection || !id || !address || !isToRead) return;
    let isCurrent = true;
    loadWallet(id, address, connection).then(
      wallet => isCurrent && setLoaded(wallet),
      () => isCurrent && setLoaded(undefined, true),
    );
    return () => {
      isCurrent = false;
    };
  }, [connection, id, address, isToRead, readings]);

  const needConnection = () => {
    if (!connection) throw new Error("Can't load provider");
    return connection;
  };

  /** The player is asked for without end; who waits for it here isn't kept so long. */
  async function fetchMe(): Promise<User> {
    const answer = await within(PATIENCE, fetchRecord(client, ME, {}));
    if (!answer) throw new Error('The server does not tell whose wallet it is');
    return answer.me;
  }

  /** The account turns out to have another wallet: the player goes on with that one. */
  function adopt(player: User) {
    setTmpWalletData(null);
    setUser(player);
  }

  /** Has the server bind the wallet to the account, and finds out whether it did when it doesn't say so. */
  async function bind(player: User, wallet: Wallet): Promise<User> {
    const signature = await needConnection().openGate(wallet, sessionToken).signPlayerId(player.id);
    try {
      const { verifyWallet } = await mutate(client, VERIFY_WALLET, { signature });
      return { ...player, walletAddress: verifyWallet.walletAddress };
    } catch (failure) {
      const me = await fetchMe().catch(() => undefined);
      if (me && isSame(me.walletAddress, wallet.address)) return me;
      // After anything but a refusal the server may still bind the account to these keys.
      if (me && isGraphqlError(failure, 'WALLET_ALREADY_VERIFIED'))
        await clearKeys(player.id).catch(error => Console.error('[WALLET] Keys can not be erased', error));
      if (me?.walletAddress) adopt(me);
      throw failure;
    }
  }

  /** Stored keys of the same wallet stay: they may hold the words that a private key lacks. */
  async function store(playerId: string, wallet: Wallet): Promise<void> {
    const held = await loadWallet(playerId, wallet.address, needConnection()).catch(() => undefined);
    if (!held || (wallet.phrase && wallet.phrase !== (await readPhrase(playerId)))) await writeKeys(playerId, wallet);
  }

  async function importWallet(wallet: Wallet): Promise<void> {
    if (!user) throw new Error('Missing wallet or config');
    // An earlier wallet may have been bound although the answer was lost: its keys must not be overwritten.
    const player = !user.walletAddress && (await hasKeys(user.id)) ? await fetchMe() : user;
    if (player.walletAddress && !isSame(player.walletAddress, wallet.address)) {
      if (player !== user) adopt(player);
      throw new Error('WALLET_NOT_EQUAL');
    }
    Console.log('[WALLET] importWallet', wallet.address);
    await store(player.id, wallet);
    const owner = player.walletAddress ? player : await bind(player, wallet);
    setTmpWalletData({ wallet });
    if (owner !== user) setUser(owner);
  }

  /** Binds the wallet whose phrase was written down earlier, when nobody knows what became of it. */
  async function bindStored(): Promise<boolean> {
    if (!user || user.walletAddress || !(await hasKeys(user.id))) return false;
    const wallet = await loadWallet(user.id, undefined, needConnection()).catch(() => undefined);
    if (!wallet) return false;
    try {
      await importWallet(wallet);
      return true;
    } catch (failure) {
      if (await hasKeys(user.id)) throw failure;
      return false; // refused: it can't be bound any more
    }
  }

  return {
    walletData: walletData ?? null,
    tmpWalletData,
    isLoaded: !!connection && !!user && (!address || !isToLoad),
    isWalletExpected: !!address && isToLoad && areKeysStored === true,
    async generate() {
      const { library } = needConnection();
      if (await bindStored()) return 'bound';
      setTmpWalletData({ wallet: await library.createRandomWallet() });
      return 'made';
    },
    importWallet,
    async save() {
      if (tmpWalletData) await importWallet(tmpWalletData.wallet);
    },
    async fromPrivateKey(privateKey: string): Promise<Wallet> {
      return needConnection().library.createWalletFromPrivateKey(privateKey);
    },
    async fromMnemonic(phrase: string): Promise<Wallet> {
      return needConnection().library.createWalletFromMnemonic(phrase);
    },
    finalizeAddingProcess() {
      if (!tmpWalletData) return;
      setWalletData(tmpWalletData);
      setTmpWalletData(null);
    },
    getMnemonic: async () => (id ? await readPhrase(id) : undefined),
    getPrivateKey: async () => walletData?.wallet.privateKey ?? (id ? await readPrivateKey(id) : undefined),
    async clearWallet() {
      if (!id) return;
      await clearKeys(id);
      setTmpWalletData(null);
      setWalletData(null);
    },
  };
}
