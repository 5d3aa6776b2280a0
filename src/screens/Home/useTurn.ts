import { useSyncExternalStore } from 'react';
import { useIsInFront } from '@/hooks/useIsInFront';

/** In ms: about as long as a game's film. */
const TURN = 3200;
const GROUPS = 3;

const onTurn = (tell: () => void) => {
  const timer = setInterval(tell, TURN);
  return () => clearInterval(timer);
};
const atRest = () => () => {};

/** Lets a third of the games move at a time: all at once, they would keep a slow phone half busy. */
export function useTurn(index: number): boolean {
  const isInFront = useIsInFront();
  return useSyncExternalStore(
    isInFront ? onTurn : atRest,
    () => Math.floor(performance.now() / TURN) % GROUPS === index % GROUPS,
  );
}
