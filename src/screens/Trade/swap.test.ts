/*
 * Checks the arithmetic of `limitSwap` and the choice of the first pair in `openingPair`.
 */
import { limitSwap, openingPair } from './swap';

test('the tolerance counts from the quote, and never asks for more than there is', () => {
  const swap = { from: 'BNB', to: 'ZLV', fromWei: 10_000n, toWei: 500_000n } as const;
  const limits = (exact: 'from' | 'to', slippage: number, most = 10n ** 9n) => {
    const { fromWei, toWei } = limitSwap({ ...swap, exact }, slippage, most);
    return [fromWei, toWei];
  };
  // 3% of 500000 is 15000, which lowers the least that may be received to 485000.
  expect(limits('from', 3)).toEqual(['10000', '485000']);
  expect(limits('from', 2.3)).toEqual(['10000', '488500']);
  expect(limits('from', 1.239)).toEqual(['10000', '493850']); // to hundredths of a percent
  expect(limits('to', 3)).toEqual(['10300', '500000']);
  // The tolerance alone would allow 10300, but `most` caps the payment at 10100.
  expect(limits('to', 3, 10_100n)).toEqual(['10100', '500000']);
});

test.each([
  [undefined, 'BNB', 'ZLV'],
  ['BNB', 'BNB', 'ZLV'],
  ['ZLVP', 'ZLVP', 'BNB'],
  ['VZLV', 'ZLV', 'BNB'],
] as const)('a swap that is proposed %s opens with %s for %s', (proposed, from, to) => {
  expect(openingPair(['ZLV', 'ZLVP', 'BUSD'], proposed)).toEqual({ from, to });
});
