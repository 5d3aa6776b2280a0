import { useState } from 'react';
import { useOnOpen } from '@/hooks/useOnOpen';
import { withLock } from '@/platform/locks';

function createClosing() {
  let close = () => {};
  const closed = new Promise<void>(resolve => {
    close = resolve;
  });
  return { close, closed };
}

/** Holds the walk for this window until its screen closes. Answers false while another window has it. */
export function useOnlyWalk() {
  const [{ close, closed }] = useState(createClosing);
  useOnOpen(() => close);
  return () =>
    new Promise<boolean>((resolve, reject) => {
      const hold = () => {
        resolve(true);
        return closed;
      };
      withLock('walk', hold).then(() => resolve(false), reject);
    });
}
