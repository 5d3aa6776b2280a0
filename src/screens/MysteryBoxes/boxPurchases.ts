import { openPurchase } from '@/providers/StorePurchaseProvider/openPurchase';
import type { PaymentOption } from '@/utils/prices';

/** Boxes that were paid, or may have been, and that the player hasn't seen yet. */
export type BoxPurchase = {
  /** The newest box of the player when it began: what is bought is newer. */
  newest: string;
  count: number;
  payment: PaymentOption;
};

/** One for each wallet. */
export const purposeOf = (wallet: string) => `boxes-${wallet}`;

/** The highest token that any reading of the boxes has shown: also of a box that was opened at once. */
let newest = 0n;

export function noteBoxes(boxes: bigint[]): string {
  for (const box of boxes) if (box > newest) newest = box;
  return String(newest);
}

/** The player sees these boxes: whoever buys now wants more of them. */
export async function endDelivered(wallet: string, boxes: bigint[]) {
  noteBoxes(boxes);
  const purchase = openPurchase<BoxPurchase>(purposeOf(wallet));
  const last = await purchase.find();
  if (last && boxes.some(box => box > BigInt(last.item.newest))) await purchase.forget();
}
