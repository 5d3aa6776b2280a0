import { createContext, type ReactNode, useContext, useRef } from 'react';
import { OuterScreen } from '@/navigation/OuterScreen';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import type { Purchase, WalletContextValue } from './types';
import { useCharges } from './useCharges';
import { useConnection } from './useConnection';
import { usePayments } from './usePayments';
import { usePlayerBalances } from './usePlayerBalances';
import { usePlayerKeys, useStoredKeys } from './usePlayerKeys';
import { usePlayerOperations } from './usePlayerOperations';

export const WalletContext = createContext<WalletContextValue | undefined>(undefined);

function useWallet() {
  const wallet = useContext(WalletContext);
  if (!wallet) throw new Error('The wallet is used outside of WalletProvider');
  return wallet;
}

// Each subject has its hook; `types.ts` says what they hold.
export const useKeys = () => useWallet().keys;
export const useBalances = () => useWallet().balances;
export const useRates = () => useWallet().rates;
export const usePurchases = () => useWallet().purchases;
export const useOperations = () => useWallet().operationsOf(useContext(OuterScreen));

/** The player's own wallet: its keys, what it holds, and everything it pays for. */
export function WalletProvider({ children }: { children: ReactNode }) {
  const { config } = useConfig();
  const { user } = useUser();
  const areKeysStored = useStoredKeys(user?.id);
  // Stored keys are enough to open the app: the library comes after the first screen.
  const connection = useConnection(areKeysStored !== undefined);
  const keys = usePlayerKeys(connection, areKeysStored);
  const wallet = keys.walletData?.wallet;
  const { balances, rates, fee } = usePlayerBalances(wallet, connection);
  const lastMade = useRef<Purchase>({});
  const { opened, endedPayment, acknowledgePayment } = usePayments(user?.id, wallet, connection, lastMade);
  const operationsOf = usePlayerOperations(
    user?.id,
    wallet && config && connection && opened && fee ? { ...connection, ...opened, wallet, config, fee } : undefined,
    !!wallet || (!!user?.walletAddress && !keys.isLoaded),
  );
  const { getUserMysteryBoxes, isPayoutDone } = operationsOf();
  const { charges, endedCharge, acknowledgeCharge } = useCharges(
    user?.id,
    { walletData: keys.walletData, getUserMysteryBoxes, isPayoutDone },
    lastMade,
  );
  return (
    <WalletContext
      value={{
        keys,
        balances,
        rates,
        operationsOf: screen => ({
          ...operationsOf(screen),
          fee,
          toAddress: text => connection?.library.toAddress(text.trim()),
          isReceiver: address => connection?.game.isReceiver(address) ?? false,
        }),
        purchases: {
          charges,
          endedPayment,
          acknowledgePayment,
          async acknowledgeSuccess() {
            const { charge, ...payment } = lastMade.current;
            await charges?.acknowledge(({ id, isSecret }) => id === charge && !isSecret);
            await acknowledgePayment(payment);
          },
          endedCharge,
          acknowledgeCharge,
        },
      }}
    >
      {children}
    </WalletContext>
  );
}
