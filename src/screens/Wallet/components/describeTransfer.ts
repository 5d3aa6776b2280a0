import type { TokenTransaction } from '@/api/types';
import { balanceFromWei } from '@/utils/amounts';

/** The amount with its sign, and the colour in which it stands. */
export function describeTransfer({ type, status, value, txCost, to }: TokenTransaction, address: string) {
  const isIncoming =
    type === 'DEPOSIT' || type === 'CLAIM' || (type === 'SWAP' && to.toLowerCase() === address.toLowerCase());
  const tone = isIncoming ? 'accent' : status === 'FAILED' && type !== 'SWAP' ? 'critical' : 'primary';
  if (type === 'UNKNOWN') return { value: `-${balanceFromWei(txCost).valueLong}`, tone } as const;
  const isNothing = !/[1-9]/.test(value);
  return { value: isNothing ? '0' : (isIncoming ? '+' : '-') + balanceFromWei(value).valueLong, tone } as const;
}
