import { getPrice, isDearer } from './prices';

const bnb = (amountWei: string) => ({ token: 'BNB', tokenAddress: '0x0', amountWei });

test.each([
  ['50000000000000', '0.00005 BNB'],
  ['1234567000000000', '0.001234 BNB'],
  ['1', '0.000000000000000001 BNB'],
  ['0', '0 BNB'],
  ['12345678900000000000', '12.3456 BNB'],
])('a price of %s wei reads %s', (amountWei, text) => {
  expect(getPrice(bnb(amountWei))).toBe(text);
});

test('a price may rise by one percent where it is converted, and not at all elsewhere', () => {
  const confirmed = { token: 'BNB', amountWei: '1000' };
  const risen = ['1000', '1001', '1010', '1011'].map(bnb);
  expect(risen.map(now => isDearer(now, confirmed))).toEqual([false, true, true, true]);
  expect(risen.map(now => isDearer(now, { ...confirmed, isConverted: true }))).toEqual([false, false, false, true]);
  expect(isDearer(bnb('1'), { token: 'ZLV', amountWei: '1000' })).toBe(true);
  expect(isDearer(bnb('0'), { token: 'ZLV', amountWei: '0' })).toBe(false);
});
