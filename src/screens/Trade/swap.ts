import type { Swap } from '@/providers/WalletProvider/types';
import { commissionOf, numberFormatter, toWei } from '@/utils/amounts';
import { Coin, type CoinBalance, type WalletCoin } from '@/utils/coins';

export type Side = 'from' | 'to';
export type Pair = Record<Side, Coin>;

export const otherSide = { from: 'to', to: 'from' } as const;

/** The least of each coin that can be swapped. */
const minimum: Partial<Record<Coin, number>> & Record<WalletCoin, number> = { BNB: 0.01, BUSD: 1, ZLV: 10, ZLVP: 10 };
export const getMinTradeAmount = (coin: Coin) => minimum[coin] ?? 0;

/** All that can be paid, in wei: the fee is kept back from the coin that pays it. Nothing while either is unknown. */
export function mostOf(balance: CoinBalance | undefined, fee: string | undefined): bigint {
  if (!balance || !fee) return 0n;
  return toWei(balance.value) - (balance.name === Coin.bnb ? toWei(fee) : 0n);
}

/** The proposed coin is paid if it can be swapped, and BNB stands on one side. `tokens` are all others. */
export function openingPair(tokens: Coin[], proposed: Coin = Coin.bnb): Pair | undefined {
  const [first] = tokens;
  if (!first) return undefined;
  if (proposed === Coin.bnb) return { from: Coin.bnb, to: first };
  return { from: tokens.includes(proposed) ? proposed : first, to: Coin.bnb };
}

type Quoted = Pair & { exact: Side; fromWei: bigint; toWei: bigint };

/** What a swap may come to when the price gets worse by so many percent. `most` is all that can be paid. */
export function limitSwap({ fromWei, toWei, ...swap }: Quoted, slippage: number, most: bigint): Swap {
  const hundredths = Number(numberFormatter(slippage, 2));
  if (swap.exact === 'from')
    return { ...swap, fromWei: String(fromWei), toWei: String(toWei - commissionOf(toWei, hundredths)) };
  const highest = fromWei + commissionOf(fromWei, hundredths);
  return { ...swap, fromWei: String(highest < most ? highest : most), toWei: String(toWei) };
}
