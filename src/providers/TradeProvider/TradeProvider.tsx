import { createContext, type ReactNode, useContext } from 'react';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import type { CoinBalance } from '@/utils/coins';

type Trade = {
  /** The coins of the wallet that can be swapped. */
  tradeTokens: CoinBalance[];
};

const TradeContext = createContext<Trade>({ tradeTokens: [] });
export const useTrade = () => useContext(TradeContext);

export function TradeProvider({ children }: { children: ReactNode }) {
  const { config } = useConfig();
  const { getCoinBalances } = useWallet();
  const tradeTokens = getCoinBalances().filter(({ name }) => config?.tradeSupportedTokens?.includes(name));
  return <TradeContext value={{ tradeTokens }}>{children}</TradeContext>;
}
