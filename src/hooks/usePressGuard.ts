import { useRef } from 'react';

/** The guarded control that was pressed last. */
let latest: object | undefined;

/**
 * Tells whether a press counts: none does that comes within `time` ms after another, counted or not. Whoever has
 * pressed something else in between means it.
 */
export function usePressGuard(time: number) {
  const last = useRef(-Infinity);
  return () => {
    const now = performance.now();
    const counts = latest !== last || now - last.current >= time;
    last.current = now;
    latest = last;
    return counts;
  };
}
