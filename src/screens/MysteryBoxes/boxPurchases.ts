import { openPurchase } from '@/providers/StorePurchaseProvider/openPurchase';
import type { PaymentOption } from '@/utils/prices';

/** Boxes that the phone's store has sold, or may have, and that the player hasn't seen yet. */
export type BoxPurchase = {
  /** The newest box of the player when it began: what is bought is newer. */
  newest: string;
  count: number;
  payment: PaymentOption;
};

/** One for each wallet. */
export const purposeOf = (wallet: string) => `boxes-${wallet}`;

/** The highest token that any reading of a wallet's boxes has shown: also of a box that was opened at once. */
const newest = new Map<string, bigint>();

export function noteBoxes(wallet: string, boxes: bigint[]): string {
  const highest = boxes.reduce((high, box) => (box > high ? box : high), newest.get(wallet) ?? 0n);
  newest.set(wallet, highest);
  return String(highest);
}

/** The player sees these boxes: whoever buys now wants more of them. */
export async function endDelivered(wallet: string, boxes: bigint[]) {
  noteBoxes(wallet, boxes);
  const purchase = openPurchase<BoxPurchase>(purposeOf(wallet));
  const last = await purchase.find();
  if (last && boxes.some(box => box > BigInt(last.item.newest))) await purchase.forget();
}
