import type { PaymentOption } from '@/utils/prices';

/** Boxes that were paid, or may have been, and that the player hasn't seen yet. */
export type BoxPurchase = {
  /** The newest box in the wallet when it began: what is bought is newer. */
  newest: string;
  count: number;
  payment: PaymentOption;
};

const open = new Map<string, BoxPurchase>();

/** One for each wallet. */
export const openPurchases: Pick<typeof open, 'get' | 'set' | 'delete'> = open;

/** The player sees these boxes: whoever buys now wants more of them. */
export function endDelivered(wallet: string, boxes: bigint[]) {
  const last = open.get(wallet);
  if (last && boxes.some(box => box > BigInt(last.newest))) open.delete(wallet);
}
