import type { PaymentOption } from '@/utils/prices';

/**
 * What pays for all of several pets, from the options of each. The price is the sum; only balances pay for more than
 * one, and only if each pet can be paid from them.
 */
export function combineOptions([first, ...others]: PaymentOption[][]): PaymentOption[] {
  if (!first || !others.length) return first ?? [];
  return first.flatMap(option => {
    const same = others.map(options => options.find(({ token }) => token === option.token));
    if (option.tokenAddress || same.some(other => !other || other.tokenAddress)) return [];
    const amountWei = [option, ...same].reduce((sum, other) => sum + BigInt(other?.amountWei || 0), 0n);
    return { ...option, amountWei: String(amountWei) };
  });
}
