import { useRef } from 'react';

/** Tells whether a press counts: none does that comes within `time` ms after another, counted or not. */
export function usePressGuard(time: number) {
  const last = useRef(-Infinity);
  return () => {
    const now = performance.now();
    const counts = now - last.current >= time;
    last.current = now;
    return counts;
  };
}
