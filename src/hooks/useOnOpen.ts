import { useEffect, useEffectEvent } from 'react';

/** Acts once, when the screen or dialog opens. An answer is called when it has closed. */
export function useOnOpen(action: () => void | (() => void)) {
  const run = useEffectEvent(action);
  useEffect(() => run(), []);
}
