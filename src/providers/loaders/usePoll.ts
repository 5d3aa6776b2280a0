import { useEffect, useEffectEvent, useRef } from 'react';
import { every } from './every';

export const INTERVAL = 10_000;

/** Repeats a request every 10 seconds while `isOn`, but never while its last one is unanswered. */
export function usePoll(isOn: boolean, send: () => Promise<unknown>, startsAtOnce = true) {
  const isBusy = useRef(false);
  const onTime = useEffectEvent(async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    // Its failure has been handled by the time it gets here: the next one comes anyway.
    await send().catch(() => {});
    isBusy.current = false;
  });

  useEffect(() => {
    if (!isOn) return;
    if (startsAtOnce) onTime();
    return every(INTERVAL, () => onTime());
  }, [isOn, startsAtOnce]);
}
