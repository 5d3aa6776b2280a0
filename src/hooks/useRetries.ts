import { useEffect, useState } from 'react';
import { onReturn } from '@/providers/loaders/onReturn';

const TRIES = 5;
const FIRST_PAUSE = 2000;

/**
 * Loads a picture again that has failed: some times by itself, later whenever the player or the connection is back.
 * A new `attempt` is to draw it anew.
 */
export function useRetries(source: string) {
  const start = { source, attempt: 0, isFailed: false };
  const [latest, setLatest] = useState(start);
  const { attempt, isFailed } = latest.source === source ? latest : start;
  useEffect(() => {
    if (!isFailed) return;
    const again = () => setLatest({ source, attempt: attempt + 1, isFailed: false });
    const timer = attempt < TRIES ? setTimeout(again, FIRST_PAUSE * 2 ** attempt) : undefined;
    const stop = onReturn(undefined, again);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [source, attempt, isFailed]);
  return { attempt, isFailed, fail: () => setLatest({ source, attempt, isFailed: true }) };
}
