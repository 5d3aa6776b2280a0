import { useEffect, useEffectEvent, useRef } from 'react';
import { useApollo } from '@/providers/ZlvApolloProvider/ZlvApolloProvider';
import { INTERVAL } from './usePoll';

/**
 * Asks anew when full maintenance begins or ends. Two answers may contradict each other, one ending what the other
 * began, over and over: even then it asks no more often than a poll.
 */
export function useOnMaintenance(send: () => unknown) {
  const { isFullMaintenance } = useApollo();
  const isOpening = useRef(true);
  const sent = useRef(-INTERVAL);
  const ask = useEffectEvent(() => {
    sent.current = performance.now();
    send();
  });
  useEffect(() => {
    if (isOpening.current) {
      isOpening.current = false;
      return;
    }
    const timer = setTimeout(() => ask(), sent.current + INTERVAL - performance.now());
    return () => clearTimeout(timer);
  }, [isFullMaintenance]);
}
