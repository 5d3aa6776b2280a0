import { useSyncExternalStore } from 'react';
import { now, onClockSet } from '@/utils/clock';

const SECOND = 1000;
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** No timer waits longer. */
const LONGEST = 2 ** 31 - 1;

/** Tells of each unit that passes on the way to a moment, of its arrival, and of a clock that was set. */
const until = (moment: number, unit: number) => (tell: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    const left = moment - now();
    if (left > 0) timer = setTimeout(pass, Math.min((left % unit) + 1, LONGEST));
  };
  const pass = () => {
    wait();
    tell();
  };
  wait();
  const stop = onClockSet(pass);
  return () => {
    stop();
    clearTimeout(timer);
  };
};

/** The days, hours, minutes and seconds left until a moment on the server's clock; NaN while the text is no moment. */
export function useCountdown(end = ''): [days: number, hours: number, minutes: number, seconds: number] {
  const moment = Date.parse(end);
  const left = useSyncExternalStore(until(moment, SECOND), () => Math.floor(Math.max(0, moment - now()) / SECOND));
  return [Math.floor(left / DAY), Math.floor((left % DAY) / HOUR), Math.floor((left % HOUR) / MINUTE), left % MINUTE];
}

/** Whether a moment has passed on the server's clock, or there is none: draws anew when it comes, and not before. */
export function useHasPassed(date: string | null | undefined): boolean {
  const moment = Date.parse(date ?? '');
  return useSyncExternalStore(until(moment, Infinity), () => !(moment > now()));
}
