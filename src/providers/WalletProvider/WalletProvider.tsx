import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { secureStore } from '@/platform/secureStore';
import { useUser } from '@/providers/UserProvider/UserProvider';

type WalletContextValue = {
  /** The keys of the signed-in player have been looked for. */
  isLoaded: boolean;
  /** Null when this device holds no key of the player. */
  walletData: { wallet: { address: string } } | null;
  /** Deletes the player's keys from this device, without asking. */
  clearWallet: () => Promise<void>;
  /** "0.0" without a rate. */
  priceInUsd: (coin: string, amount: string) => string;
};

const priceInUsd = () => '0.0';

const WalletContext = createContext<WalletContextValue>({
  isLoaded: false,
  walletData: null,
  clearWallet: async () => {},
  priceInUsd,
});

export const useWallet = () => useContext(WalletContext);

export function WalletProvider({ children }: { children: ReactNode }) {
  const { user } = useUser();
  const [found, setFound] = useState<{ id: string; hasKey: boolean }>();
  const id = user?.id;

  useEffect(() => {
    if (!id) return;
    secureStore.get(`WALLET_KEY${id}`).then(
      key => setFound({ id, hasKey: Boolean(key) }),
      failure => Console.error('[Wallet]', failure),
    );
  }, [id]);

  const clearWallet = async () => {
    if (!id) return;
    await Promise.all([secureStore.delete(`WALLET_KEY${id}`), secureStore.delete(`WALLET_KEY-mnemonic-${id}`)]);
    setFound({ id, hasKey: false });
  };

  const isLoaded = id !== undefined && found?.id === id;
  const address = user?.walletAddress ?? '';
  return (
    <WalletContext
      value={{
        isLoaded,
        walletData: isLoaded && found?.hasKey ? { wallet: { address } } : null,
        clearWallet,
        priceInUsd,
      }}
    >
      {children}
    </WalletContext>
  );
}
