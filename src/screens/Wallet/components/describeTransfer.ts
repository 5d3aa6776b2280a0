/*
 * Turns a transaction into a signed amount and a tone, both of which depend on whether it counts
 * as incoming.
 */
import type { TokenTransaction } from '@/api/types';
import { balanceFromWei } from '@/utils/amounts';

/** The amount with its sign, and the colour in which it stands. */
export function describeTransfer({ type, status, value, txCost, to }: TokenTransaction, address: string) {
  const isIncoming =
    type === 'DEPOSIT' || type === 'CLAIM' || (type === 'SWAP' && to.toLowerCase() === address.toLowerCase());
  const tone = isIncoming ? 'accent' : status === 'FAILED' && type !== 'SWAP' ? 'critical' : 'primary';
  const amount = balanceFromWei(type === 'UNKNOWN' ? txCost : value).valueLong;
  // An amount shown as 0 gets no sign, so a deposit of 0.00001 doesn't read "+0".
  return { value: amount === '0' ? amount : (isIncoming ? '+' : '-') + amount, tone } as const;
}
