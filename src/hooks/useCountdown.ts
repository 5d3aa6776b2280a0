import { NavigationContext } from '@react-navigation/native';
import { type ContextType, useContext, useSyncExternalStore } from 'react';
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

/** Lets what a screen counts rest while another one covers it. */
const inFront =
  (screen: ContextType<typeof NavigationContext>, subscribe: ReturnType<typeof until>) => (tell: () => void) => {
    if (!screen) return subscribe(tell);
    let stop = screen.isFocused() ? subscribe(tell) : undefined;
    const rest = () => {
      stop?.();
      stop = undefined;
    };
    const ends = [
      screen.addListener('blur', rest),
      screen.addListener('focus', () => {
        stop ??= subscribe(tell);
        tell();
      }),
      rest,
    ];
    return () => ends.forEach(end => end());
  };

/** The days, hours, minutes and seconds left until a moment on the server's clock; NaN while the text is no moment. */
export function useCountdown(end = ''): [days: number, hours: number, minutes: number, seconds: number] {
  const moment = Date.parse(end);
  const subscribe = inFront(useContext(NavigationContext), until(moment, SECOND));
  const left = useSyncExternalStore(subscribe, () => Math.floor(Math.max(0, moment - now()) / SECOND));
  return [Math.floor(left / DAY), Math.floor((left % DAY) / HOUR), Math.floor((left % HOUR) / MINUTE), left % MINUTE];
}

/** Whether a moment has passed on the server's clock, or there is none: draws anew when it comes, and not before. */
export function useHasPassed(date: string | null | undefined): boolean {
  const moment = Date.parse(date ?? '');
  return useSyncExternalStore(until(moment, Infinity), () => !(moment > now()));
}
