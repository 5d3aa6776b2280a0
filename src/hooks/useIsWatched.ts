import { useEffect, useState } from 'react';
import { touched } from '@/utils/touches';

/** After so many ms without a touch, nobody minds what stands still. */
const PATIENCE = 8000;

/** Whether somebody is likely to look: what moves for its own sake rests otherwise. */
export function useIsWatched(isPossible: boolean): boolean {
  const [isWatched, setIsWatched] = useState(true);
  useEffect(() => {
    if (!isPossible) return;
    let timer: ReturnType<typeof setTimeout>;
    const begin = () => {
      clearTimeout(timer);
      setIsWatched(true);
      timer = setTimeout(() => setIsWatched(false), PATIENCE);
    };
    begin();
    const subscription = touched.subscribe(begin);
    return () => {
      clearTimeout(timer);
      subscription.unsubscribe();
    };
  }, [isPossible]);
  return isPossible && isWatched;
}
