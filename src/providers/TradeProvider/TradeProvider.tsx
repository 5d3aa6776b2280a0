import { createContext, type ReactNode, useContext } from 'react';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useStoredState } from '@/providers/loaders/useStoredState';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { Coin, type CoinBalance } from '@/utils/coins';

type Trade = {
  /** The coins of the wallet that can be swapped, beside BNB. */
  tradeTokens: CoinBalance[];
  /** By how many percent a price may get worse between the confirmation and the swap. */
  slippage: number;
  setSlippage: (percent: number) => void;
};

const DEFAULT_SLIPPAGE = 3;

const TradeContext = createContext<Trade>({ tradeTokens: [], slippage: DEFAULT_SLIPPAGE, setSlippage: () => {} });
export const useTrade = () => useContext(TradeContext);

export function TradeProvider({ children }: { children: ReactNode }) {
  const { config } = useConfig();
  const { getCoinBalances } = useBalances();
  const [slippage, setSlippage] = useStoredState('TradeProvider.tradeSlippage', DEFAULT_SLIPPAGE, true);
  const tradeTokens = getCoinBalances().filter(
    ({ name }) => name !== Coin.bnb && config?.tradeSupportedTokens?.includes(name),
  );
  return <TradeContext value={{ tradeTokens, slippage, setSlippage }}>{children}</TradeContext>;
}
