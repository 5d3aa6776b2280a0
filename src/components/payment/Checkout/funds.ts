import type { VirtualBalance } from '@/api/types';
import type { FeeEstimate } from '@/providers/WalletProvider/types';
import { balanceFromWei, valueFromWei, valueToWei } from '@/utils/amounts';
import { Coin, type CoinBalance } from '@/utils/coins';
import { isPaymentOptionInAppPurchase, type PaymentOption } from '@/utils/prices';

/** Where the money for a purchase may come from; each is absent until it's loaded. */
type Sources = {
  coins: CoinBalance[];
  rewards: VirtualBalance | undefined;
  fee: FeeEstimate | null;
};

export type Funds = {
  /** In BNB; absent until it can be told. */
  estimatedFee: string | undefined;
  isBNBEnough: boolean;
  isEnough: boolean;
  /** The balance that pays has been loaded. */
  isKnown: boolean;
};

const findCoin = (coins: CoinBalance[], token: string) => coins.find(({ name }) => name === token);
const toWei = (value: string | undefined) => BigInt(valueToWei(value));

/** What there is to pay an option from, as the player reads it; the phone's store doesn't tell. */
export function getAvailable(payment: PaymentOption, { coins, rewards }: Pick<Sources, 'coins' | 'rewards'>): string {
  if (payment.tokenAddress) return findCoin(coins, payment.token)?.presentationValueLong ?? '';
  return rewards && !isPaymentOptionInAppPurchase(payment) ? balanceFromWei(rewards.total).valueLong : '';
}

/** Whether an option can be paid. Whole wei are compared, not what the screen shows of them. */
export function checkFunds(payment: PaymentOption, { coins, rewards, fee }: Sources, transactions = 1): Funds {
  const isBnb = payment.token === Coin.bnb;
  const price = BigInt(payment.amountWei || 0);

  const single = fee?.executeTransaction[isBnb ? 'BNB' : 'ZLV'];
  const feeWei = single === undefined ? undefined : toWei(single) * BigInt(transactions || 1);
  const estimatedFee = feeWei === undefined ? undefined : valueFromWei(feeWei);
  const bnb = findCoin(coins, Coin.bnb);
  const isBNBEnough = !!bnb && feeWei !== undefined && toWei(bnb.value) >= feeWei + (isBnb ? price : 0n);

  const rest = { estimatedFee, isBNBEnough };
  if (payment.tokenAddress) {
    const coin = findCoin(coins, payment.token);
    return { ...rest, isKnown: coins.length > 0, isEnough: isBNBEnough && (!coin || toWei(coin.value) >= price) };
  }
  if (isPaymentOptionInAppPurchase(payment)) return { ...rest, isKnown: true, isEnough: true };
  return { ...rest, isKnown: !!rewards, isEnough: !rewards || BigInt(rewards.total) >= price };
}
