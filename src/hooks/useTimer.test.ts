import { act, renderHook } from '@testing-library/react-native';
import { useTimer } from './useTimer';

const SECOND = 1000;
const later = (seconds: number) => new Date(Date.now() + seconds * SECOND).toISOString();
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * SECOND));
const onEndTime = jest.fn();

async function open(seconds?: number) {
  const endOfTime = seconds === undefined ? undefined : later(seconds);
  const view = await renderHook((end: string | undefined) => useTimer({ endOfTime: end, onEndTime }), {
    initialProps: endOfTime,
  });
  const state = () => {
    const { timeText, isWarningTime, isTimerEnd } = view.result.current;
    return [timeText, isWarningTime && 'warning', isTimerEnd && 'over'].filter(Boolean).join(' ');
  };
  return { ...view, state };
}

beforeEach(() => {
  jest.useFakeTimers();
  onEndTime.mockClear();
});
afterEach(() => jest.useRealTimers());

test('the last five seconds warn, and the end is told a second after it', async () => {
  const { state, rerender } = await open(249.3);
  expect(state()).toBe('00:04:09');
  await pass(243);
  expect(state()).toBe('00:00:06');
  await pass(1);
  expect(state()).toBe('00:00:05 warning');
  await pass(5);
  expect(state()).toBe('00:00:00 warning over');
  expect(onEndTime).not.toHaveBeenCalled();
  await pass(1.3);
  expect(state()).toBe('00:00:00 over');
  expect(onEndTime).toHaveBeenCalledTimes(1);

  await rerender(later(10));
  expect(state()).toBe('00:00:10 over');
  await pass(12);
  expect(onEndTime).toHaveBeenCalledTimes(2);
});

test('a page that slept through the fifth second warns all the same', async () => {
  const { state } = await open(60.5);
  jest.setSystemTime(Date.now() + 57 * SECOND);
  await pass(1);
  expect(state()).toBe('00:00:02 warning');
});

test.each([
  [3.5, '00:00:03', '00:00:02', 0],
  [-60, '00:00:00 over', '00:00:00 over', 1],
  [undefined, '', '', 0],
])('a countdown that begins with %p seconds left gives no warning', async (seconds, first, next, ends) => {
  const { state } = await open(seconds);
  expect(state()).toBe(first);
  await pass(1);
  expect(state()).toBe(next);
  expect(onEndTime).toHaveBeenCalledTimes(ends);
});
