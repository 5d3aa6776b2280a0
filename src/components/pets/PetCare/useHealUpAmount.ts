import { useState } from 'react';

export const FULL_HEALTH = 100;
/** What a pet lacks. Health is sold in whole points, but needn't be whole. */
export const missingHealth = (health: number) => Math.ceil(FULL_HEALTH - health);
const LEAST = 10;
const STEP = 10;

/** Why the amount went no further. */
type Limit = 'MAX' | 'MIN';

/** How much health to restore: all that is missing, until the player wants less. Each opening starts anew. */
export function useHealUpAmount(health: number, isVisible: boolean) {
  const most = missingHealth(health);
  const [opening, setOpening] = useState({ isVisible, most });
  const [choice, setChoice] = useState<{ amount: number; limit?: Limit }>({ amount: most });
  if (opening.isVisible !== isVisible || opening.most !== most) {
    setOpening({ isVisible, most });
    setChoice({ amount: most });
  }
  const { amount, limit } = choice;
  return {
    amount,
    limit,
    /** The amount that the limit stands for. */
    limitAmount: limit === 'MIN' ? LEAST : most,
    /** Another object for each opening. */
    opening,
    increase: () => setChoice(amount === most ? { amount, limit: 'MAX' } : { amount: amount + STEP }),
    decrease: () => setChoice(amount - STEP < LEAST ? { amount, limit: 'MIN' } : { amount: amount - STEP }),
  };
}
