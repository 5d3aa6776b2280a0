import type { PaymentOption } from '@/utils/prices';

/** Boxes that were paid, or may have been, and aren't in the wallet yet. */
export type BoxPurchase = {
  /** The newest box in the wallet when it began: what is bought is newer. */
  newest: string;
  count: number;
  payment: PaymentOption;
  /** The phone's store has been paid. */
  isSold?: boolean;
};

/** By player. */
const open = new Map<string, BoxPurchase>();

/**
 * The purchase that a player's press belongs to. As long as the boxes of the last one haven't come, it is that one,
 * whatever is chosen meanwhile.
 */
export function startPurchase(player: string, chosen: BoxPurchase): BoxPurchase {
  const last = open.get(player);
  if (last?.newest === chosen.newest) return last;
  open.set(player, chosen);
  return chosen;
}

export const endPurchase = (player: string) => open.delete(player);
