import {
  balanceFromWei,
  balanceShortFormatter,
  exchangeRateNumberFormatter,
  feeWithCurrency,
  inputNumberFormatter,
  isBiggerThanMax,
  numberFormatter,
  numberToString,
  truncateEthAddress,
  valueToWei,
} from './amounts';
import { calculateExchangeRate, Coin, type CoinBalance, getMaxValue } from './coins';
import { getPrice, priceString, priceStringWithUSD } from './prices';

const WEI = '000000000000000000';

test.each([
  ['1234.56789', '1234.5678', '1.23K'],
  ['0.0', '0', '0'],
  ['2.0', '2', '2'],
  ['0.000123456789012345', '0.0001', '0'],
  ['0.29', '0.29', '0.29'],
  ['25.5', '25.5', '25'],
  ['9.999', '9.999', '9.99'],
  ['999.99', '999.99', '999'],
  ['999994.0', '999994', '999.99K'],
  ['999999.0', '999999', '1000K'],
  ['1500000.0', '1500000', '1.5M'],
  ['2500000000.0', '2500000000', '2500M'],
  ['12345678901234567890.123456789012345678', '12345678901234567890.1234', '12345678901234.57M'],
  ['-0.00015', '-0.0002', '0'],
])('%s tokens in wei and back', (value, valueLong, valueShort) => {
  expect(balanceFromWei(valueToWei(value))).toEqual({ value, valueLong, valueShort });
});

test('missing amounts are zero, whatever form they come in', () => {
  for (const nothing of [undefined, null, '', 0, 0n, Number.NaN, 'NaN'])
    expect(balanceFromWei(nothing)).toEqual({ value: '0.0', valueLong: '0', valueShort: '0' });
  expect(balanceFromWei(1.5e21).value).toBe('1500.0');
  expect(numberToString(1.5e-7)).toBe('0.00000015');
  expect(balanceShortFormatter('alice')).toBe('');
});

test('typed amounts become whole wei or an error, never something near them', () => {
  expect(valueToWei('1.5')).toBe(`1500000000000000000`);
  expect(valueToWei('5.')).toBe(`5${WEI}`);
  expect(valueToWei(0.1 + 0.2)).toBe('300000000000000040');
  expect(valueToWei('1.1234567890123456780')).toBe('1123456789012345678');
  for (const wrong of ['1.1234567890123456789', '1,5', '1.2.3', ' 1', '0x10', '.', '-', '1e3'])
    expect(() => valueToWei(wrong)).toThrow();
});

test('an amount field keeps what can be read of its text', () => {
  const typed = ['12,3456789', '.5', '1.2.3', '12a34', '5.', '007', 'abc', '-5', ' 5', '', '١٢٫٥', '۷०৯'];
  expect(typed.map(text => inputNumberFormatter(text))).toEqual([
    '12.3456',
    '0.5',
    '1.2',
    '12',
    '5.',
    '007',
    '',
    '',
    '',
    '',
    '12.5',
    '709',
  ]);
  expect(inputNumberFormatter('0.12345', 3)).toBe('0.123');
  expect([isBiggerThanMax('100000000000'), isBiggerThanMax('100000000000.5')]).toEqual([false, true]);
});

test('figures are cut for display, never rounded up', () => {
  expect(['1234.56789', '007.50', 'abc', '0.10'].map(text => numberFormatter(text))).toEqual([
    '1234.5678',
    '7.5',
    '0',
    '0.1',
  ]);
  expect(feeWithCurrency('0.000123456789')).toBe('0.00012345 BNB');
  expect(['0.0123456789', 312.987654].map(exchangeRateNumberFormatter)).toEqual(['0.012345', '312.9876']);
});

test('an address is shortened, a name is not', () => {
  expect(truncateEthAddress('0x70997970C51812dc3A010C7d01b50e0d17dc79C8')).toBe('0x7099797…d17dc79C8');
  expect([truncateEthAddress('alice'), truncateEthAddress('0x1234'), truncateEthAddress(null)]).toEqual([
    'alice',
    '0x1234',
    '',
  ]);
});

test('conversion by a rate', () => {
  const of = calculateExchangeRate;
  expect([of('2.5', 310.456), of('0.004', 1), of('12.5', 0.3)]).toEqual(['776.14', '0.004', '3.75']);
  expect([of('1', undefined), of('1', 0), of('1', ''), of('1', Number.NaN)]).toEqual(['0.0', '0.0', '0.0', '0.0']);
});

test('the most that can be spent keeps the fee back, in wei', () => {
  const coin = (name: Coin, value: string) => ({ name, value, presentationValueLong: value }) as CoinBalance;
  expect(getMaxValue(coin(Coin.bnb, '0.5'), '0.003')).toBe('0.497');
  expect(getMaxValue(coin(Coin.bnb, '0.002'), '0.003')).toBe('0');
  expect(getMaxValue(coin(Coin.zlv, '12.3456'), '0.003')).toBe('12.3456');
  expect(getMaxValue(undefined, '0.003')).toBe('0');
});

test('prices', () => {
  expect(getPrice({ token: 'ZLV', amountWei: '1234567890000000000' })).toBe('1.2345 ZLV');
  expect(getPrice({ token: 'STORE', productId: 'pet', priceString: '$4.99' })).toBe('$4.99');
  expect(getPrice(undefined)).toBe('');
  expect(priceString(12.5, 'ZLV', 2)).toBe('12.50 ZLV');
  const priceInUsd = (coin: string, amount: string) => calculateExchangeRate(amount, coin === 'ZLV' ? 0.3 : 0);
  expect(priceStringWithUSD(priceInUsd, '12500000000000000000', 'VZLV', 'ZLV')).toBe('12.5 VZLV ≈ 3.75$');
});
