import { useEffect, useEffectEvent } from 'react';
import { onReturn } from './onReturn';

/** Tries again what has failed, whenever the app or the connection is back. */
export function useOnReturn(hasFailed: boolean, tryAgain: () => void) {
  const run = useEffectEvent(tryAgain);
  useEffect(() => (hasFailed ? onReturn(undefined, () => run()) : undefined), [hasFailed]);
}
