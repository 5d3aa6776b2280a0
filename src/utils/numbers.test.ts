import { numberWithSign, sliceLink, statisticsFormatter, toFixedIfNecessary, truncate } from './numbers';
import { equal, isEqualExcept } from './records';

test.each([
  [1_234_567, '1.23M'],
  [999_999, '1000.00K'],
  [1125, '1.13K'],
  [1005, '1.00K'],
  [999.99, '999'],
  [10, '10'],
  [9.999, '9.99'],
  [0.29, '0.28'],
  [-1.239, '-1.23'],
  [-5000, '-5000'],
  [Number.NaN, '0'],
])('%d in statistics reads %s', (value, text) => expect(statisticsFormatter(value)).toBe(text));

test('texts and numbers are cut as told', () => {
  expect([truncate('0123456789'), truncate('0123456789a')]).toEqual(['0123456789', '0123456789..']);
  expect([toFixedIfNecessary('1.50 ZLV', 2), toFixedIfNecessary(2.004, 2)]).toEqual([1.5, 2]);
  expect([numberWithSign(0), numberWithSign('-3')]).toEqual(['+0', '-3']);
  expect(['a/b/xyz', 'a/', 'xyz'].map(sliceLink)).toEqual(['XYZ', '', null]);
});

test('records are equal by what they hold', () => {
  const player = { id: '1', charity: { id: 'c', total: '5' }, pets: [{ id: 'a' }, { id: 'b' }] };
  expect(equal(player, structuredClone(player))).toBe(true);
  expect(equal(player, { ...player, pets: [{ id: 'a' }] })).toBe(false);
  expect(equal({ a: undefined }, { b: undefined })).toBe(false);
  expect(equal([], {})).toBe(false);

  const richer = { ...player, seen: 1, charity: { id: 'c', total: '6' } };
  expect(isEqualExcept(player, richer, ['seen'])).toBe(false);
  expect(isEqualExcept(player, richer, ['seen', 'charity.total'])).toBe(true);
  expect(richer.charity.total).toBe('6');
});
