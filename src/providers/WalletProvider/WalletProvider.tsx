import { createContext, type ReactNode, useContext } from 'react';
import { OuterScreen } from '@/navigation/OuterScreen';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import type { WalletContextValue } from './types';
import { useBalances } from './useBalances';
import { useCharges } from './useCharges';
import { useConnection } from './useConnection';
import { useKeys, useStoredKeys } from './useKeys';
import { operationsFor, useOperations } from './useOperations';
import { usePayments } from './usePayments';

export const WalletContext = createContext<WalletContextValue | undefined>(undefined);

export function useWallet(): WalletContextValue {
  const value = useContext(WalletContext);
  const screen = useContext(OuterScreen);
  if (!value) throw new Error('useWallet must be within WalletProvider');
  return screen === undefined ? value : { ...value, ...operationsFor(screen, value) };
}

/** The player's own wallet: its keys, what it holds, and everything it pays for. */
export function WalletProvider({ children }: { children: ReactNode }) {
  const { config } = useConfig();
  const { user } = useUser();
  const areKeysStored = useStoredKeys(user?.id);
  // Stored keys are enough to open the app: the library comes after the first screen.
  const connection = useConnection(areKeysStored !== undefined);
  const keys = useKeys(connection, areKeysStored);
  const wallet = keys.walletData?.wallet;
  const balances = useBalances(wallet, connection);
  const { opened, endedPayment, acknowledgePayment } = usePayments(user?.id, wallet, connection);
  const operations = useOperations(
    user?.id,
    wallet && config && connection && opened && balances.fee
      ? { ...connection, ...opened, wallet, config, fee: balances.fee }
      : undefined,
    !!wallet || (!!user?.walletAddress && !keys.isLoaded),
  );
  const charges = useCharges(user?.id, {
    walletData: keys.walletData,
    getUserMysteryBoxes: operations.getUserMysteryBoxes,
  });
  return (
    <WalletContext
      value={{
        ...keys,
        ...charges,
        ...balances,
        ...operations,
        endedPayment,
        async acknowledgePayment() {
          const isShown = charges.charges?.acknowledge(({ isAwaited, isSecret }) => isAwaited && !isSecret);
          await Promise.all([acknowledgePayment(), isShown]);
        },
        toAddress: text => connection?.library.toAddress(text.trim()),
        isReceiver: address => connection?.game.isReceiver(address) ?? false,
      }}
    >
      {children}
    </WalletContext>
  );
}
