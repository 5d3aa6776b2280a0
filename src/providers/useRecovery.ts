import { useEffect, useEffectEvent } from 'react';

const INTERVAL = 10_000;

/** Loads again every 10 seconds while the last answer was a failure, one request at a time. */
export function useRecovery(isFailed: boolean, isLoading: boolean, load: () => unknown) {
  const recover = useEffectEvent(() => {
    if (!isLoading) load();
  });
  useEffect(() => {
    if (!isFailed) return;
    const timer = setInterval(() => recover(), INTERVAL);
    return () => clearInterval(timer);
  }, [isFailed]);
}
