import { type Amount, balanceFromWei, toFixedDecimals } from './amounts';
import { isIOS } from './env';

/** One way to pay, as the server offers it; screens with store products add the store's own price text. */
export type PaymentOption = {
  /** A coin, "STORE" for a store product, "LOOTBOX" for a free mint. */
  token: string;
  /** Only when the player's own wallet pays, on the chain. */
  tokenAddress?: string | null;
  amountWei?: string | null;
  productId?: string | null;
  priceString?: string;
};

/** The token of a purchase in the phone's store. */
export const STORE = 'STORE';
/** The token of a free mint from a mystery box. */
export const LOOTBOX = 'LOOTBOX';

type StoreName = 'checkout.purchasingFromCoins.inapp.ios' | 'checkout.purchasingFromCoins.inapp.android';

export const isPaymentOptionInAppPurchase = (payment: PaymentOption | null | undefined): boolean =>
  !!payment?.productId;

export function getPaymentTokenName(token: string, t: (key: StoreName) => string): string {
  if (token !== STORE) return token;
  return t(isIOS ? 'checkout.purchasingFromCoins.inapp.ios' : 'checkout.purchasingFromCoins.inapp.android');
}

export function getPrice(payment: PaymentOption | null | undefined): string {
  if (!payment) return '';
  if (payment.token === STORE) return payment.priceString ?? '';
  return priceString(balanceFromWei(payment.amountWei).valueLong, payment.token);
}

/** A coin's rate moves all the time: less than a percent changes no price. */
export const isDearer = (now: PaymentOption, before: PaymentOption): boolean =>
  BigInt(now.amountWei || 0) * 100n > BigInt(before.amountWei || 0) * 101n;

export const priceString = (amount: Amount, token: string, decimals?: number): string =>
  `${decimals ? toFixedDecimals(amount, decimals) : String(amount)} ${token}`;

export function priceStringWithUSD(
  priceInUsd: (coin: string, amount: string) => string,
  amountWei: Amount,
  token: string,
  rateCoin = token,
): string {
  const { value, valueLong } = balanceFromWei(amountWei);
  return `${priceString(valueLong, token)} ≈ ${priceInUsd(rateCoin, value)}$`;
}
