import { act, renderHook } from '@testing-library/react-native';
import { commissionOf, toWei } from '@/utils/amounts';
import { useAmount } from './useAmount';

const balance = toWei('12.345678901234567891');
const rules = [
  { isBroken: (wei: bigint) => wei > balance, error: 'too much' },
  { isBroken: (wei: bigint) => wei < toWei(1), error: 'too little' },
];
const enter = () => renderHook(() => useAmount({ missing: 'missing', unfinished: 'unfinished', rules }));

test('one error at a time is told, and none before the player was there', async () => {
  const { result } = await enter();
  expect([result.current.error, result.current.isReady]).toEqual([undefined, false]);
  await act(async () => result.current.check());
  expect(result.current.error).toBe('missing');

  for (const [typed, text, error] of [
    ['1,5', '1.5', undefined],
    ['.5', '0.5', 'too little'],
    ['12.345678', '12.3456', undefined],
    ['12.', '12.', 'unfinished'],
    ['13', '13', 'too much'],
    ['100000000001', '13', 'too much'], // no field takes more
    ['0', '0', 'too little'],
    ['abc', '', 'missing'],
  ] as const) {
    await act(async () => result.current.type(typed));
    expect([typed, result.current.text, result.current.error]).toEqual([typed, text, error]);
    expect(result.current.isReady).toBe(!error);
  }

  await act(async () => result.current.reset());
  expect([result.current.text, result.current.error]).toEqual(['', undefined]);
});

test('a whole balance is put in to its last wei, and not one more is taken', async () => {
  const { result } = await enter();
  await act(async () => result.current.set('12.345678901234567891'));
  expect([result.current.wei, result.current.isReady]).toEqual([balance, true]);
  await act(async () => result.current.set('12.345678901234567892'));
  expect(result.current.error).toBe('too much');
});

test('zero is never ready, even where nothing forbids it', async () => {
  const { result } = await renderHook(() => useAmount({ missing: 'missing', rules: [] }));
  await act(async () => result.current.set('0.0'));
  expect([result.current.error, result.current.isReady]).toEqual([undefined, false]);
});

test.each([
  ['10', 2, '0.2'],
  ['0.1', 5, '0.005'],
  ['7', 2.5, '0.175'],
  ['100', 7, '7'],
  ['0.000000000000000001', 50, '0'],
  ['100', undefined, '0'],
])('of %s tokens, %p percent are %s', (amount, percent, commission) =>
  expect(commissionOf(toWei(amount), percent)).toBe(toWei(commission)),
);
