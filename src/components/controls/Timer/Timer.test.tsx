import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Timer } from './Timer';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
const later = (time: number) => new Date(Date.now() + time).toISOString();

const left = DAY + 2 * HOUR + 3 * MINUTE + 4.5 * SECOND;
test.each<[number | undefined, ComponentProps<typeof Timer>, string]>([
  [left, {}, '02:03:04'],
  [left, { showDays: true }, '01:02:03:04'],
  [left, { showDays: true, withLeadingZero: false }, '01:2:3:4'],
  [left, { showHours: false }, '03:04'],
  [150 * DAY, { showDays: true }, '150:00:00:00'],
  [-DAY, {}, '00:00:00'],
  [undefined, {}, ''],
])('with %p ms left and %p the text is "%s"', async (time, props, text) => {
  await render(<Timer endOfTime={time === undefined ? time : later(time)} {...props} />);
  expect(screen.getByRole('timer')).toHaveTextContent(text);
});

test('the end is told once, a second after nothing is left, and anew for a later end', async () => {
  const onEndTime = jest.fn();
  const { rerender } = await render(<Timer endOfTime={later(DAY + 2.5 * SECOND)} onEndTime={onEndTime} />);
  await pass(5 * SECOND); // a whole day is left in between
  expect(onEndTime).not.toHaveBeenCalled();
  jest.setSystemTime(Date.now() + DAY);
  await pass(MINUTE);
  expect(onEndTime).toHaveBeenCalledTimes(1);
  await rerender(<Timer endOfTime={later(2.5 * SECOND)} onEndTime={onEndTime} />);
  await pass(2 * SECOND);
  expect(onEndTime).toHaveBeenCalledTimes(1);
  await pass(2 * SECOND);
  expect(onEndTime).toHaveBeenCalledTimes(2);
});
