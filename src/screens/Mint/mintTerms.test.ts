import type { Rank } from '@/api/types';
import { mintTerms } from './mintTerms';

const [box, zlv, bnb, store] = ['LOOTBOX', 'ZLV', 'BNB', 'STORE'].map(token => ({ token, productId: null }));
const rank = (facts: Partial<Rank>) =>
  ({ slug: 'rare', available: true, mintPriceUsd: '75', payments: [bnb, zlv], ...facts }) as Rank;
const free = { isFree: true };
const paid = { isFree: false, isBoxMint: false };

test.each([
  ['the coin of the game pays first', {}, { ...paid, defaultPayment: zlv }],
  ['without it, the first option does', { payments: [bnb!] }, { ...paid, defaultPayment: undefined }],
  ['a box pays before any coin', { payments: [zlv!, box!] }, { ...free, isBoxMint: true, defaultPayment: box }],
  ['the white list pays', { whitelistFreeMintsCount: 2 }, { ...free, isBoxMint: false }],
  ['a rank may cost nothing', { mintPriceUsd: '0' }, free],
  ['a missing price is not 0', { mintPriceUsd: null }, paid],
  ['the free rank needs none', { mintPriceUsd: null, slug: 'free' }, free],
  ['a rank that is gone has no price', { available: false, lootboxFreeMintsCount: 0 }, { payments: [] }],
] as [string, Partial<Rank>, object][])('%s', (_, facts, terms) => {
  expect(mintTerms(rank(facts), true, [])).toMatchObject(terms);
});

test('the store tells its own prices', () => {
  const payments = ['rare', 'other'].map(productId => ({ ...store!, productId }));
  const products = [{ identifier: 'rare', priceString: '$79.99' }];
  const prices = mintTerms(rank({ payments: payments as Rank['payments'] }), true, products as never).payments;
  expect(prices.map(({ priceString }) => priceString)).toEqual(['$79.99', undefined]);
});
