/** What the coins are worth in dollars; their pools start at these prices. */
export const prices = { BNB: 300, BUSD: 1, ZLV: 0.05, ZLVP: 0.01 };
