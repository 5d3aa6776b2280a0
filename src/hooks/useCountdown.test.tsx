import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { now, setClock } from '@/utils/clock';
import { useCountdown, useHasPassed } from './useCountdown';

const SECOND = 1000;
const HOUR = 3600 * SECOND;

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-12-24T12:00:00.400Z') }));
afterEach(() => {
  setClock(new Date().toUTCString(), Date.now() - SECOND);
  jest.useRealTimers();
});
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
const answered = (time: number) => act(async () => setClock(new Date(Date.now() + time).toUTCString(), Date.now()));

test("a countdown follows the server's clock, not the device's", async () => {
  const end = new Date(Date.now() + 3 * HOUR).toISOString();
  const { result } = await renderHook(() => useCountdown(end));
  expect(result.current).toEqual([0, 3, 0, 0]);
  await answered(-4 * HOUR); // the device is four hours fast
  expect(result.current.slice(0, 2)).toEqual([0, 6]); // a moment is lost to whole seconds
  expect(Math.abs(now() - Date.now() + 4 * HOUR)).toBeLessThanOrEqual(SECOND);
});

test('a countdown rests behind another screen, and is right again when it is back', async () => {
  const listeners = new Map<string, () => void>();
  const addListener = (event: string, listener: () => void) => {
    listeners.set(event, listener);
    return () => listeners.delete(event);
  };
  let isFocused = true;
  const screen = { isFocused: () => isFocused, addListener } as unknown as ContextType<typeof NavigationContext>;
  const end = new Date(Date.now() + HOUR).toISOString();
  const { result } = await renderHook(() => useCountdown(end), {
    wrapper: ({ children }) => <NavigationContext value={screen}>{children}</NavigationContext>,
  });
  const turn = (event: 'focus' | 'blur') => {
    isFocused = event === 'focus';
    return act(async () => listeners.get(event)!());
  };
  await turn('blur');
  await pass(600 * SECOND);
  expect(result.current).toEqual([0, 1, 0, 0]);
  await turn('focus');
  expect(result.current).toEqual([0, 0, 50, 0]);
  await pass(SECOND);
  expect(result.current).toEqual([0, 0, 49, 59]);
});

test('answers that agree with the clock leave it alone', async () => {
  const before = now();
  await answered(0);
  expect(now()).toBe(before);
});

test('what a date ends is drawn once more, when it has come, however far it is', async () => {
  const draw = jest.fn();
  const days = 40 * 24 * HOUR;
  const end = new Date(Date.now() + days).toISOString();
  const { result } = await renderHook(() => {
    draw();
    return useHasPassed(end);
  });
  await pass(days - SECOND);
  expect([result.current, draw.mock.calls.length]).toEqual([false, 1]);
  await pass(2 * SECOND);
  expect([result.current, draw.mock.calls.length]).toEqual([true, 2]);
});

test('without a date there is nothing to wait for', async () => {
  const { result } = await renderHook(() => useHasPassed(null));
  expect(result.current).toBe(true);
});
