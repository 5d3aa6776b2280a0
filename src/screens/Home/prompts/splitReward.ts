import type { VirtualWalletTransaction } from '@/api/types';
import { balanceFromWei } from '@/utils/amounts';

/** What can be spent of a reward at once, and what is freed later. One without parts is a part by itself. */
export function splitReward(reward: VirtualWalletTransaction | undefined) {
  const children = reward?.childTransactions;
  const parts = children?.length ? children : reward ? [reward] : [];
  const total = BigInt(reward?.zlvpAmountWei ?? 0);
  const available = BigInt(parts.find(({ locked }) => !locked)?.zlvpAmountWei ?? 0);
  const write = (wei: bigint) => balanceFromWei(wei).valueLong;
  return { availableAmount: write(available), totalAmount: write(total), restAmount: write(total - available) };
}
