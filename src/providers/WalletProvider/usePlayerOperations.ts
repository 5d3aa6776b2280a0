import { useEffect, useRef } from 'react';
import { wait } from '@/utils/delays';
import { createOperations } from './operations';

type Operations = ReturnType<typeof createOperations>;

const names = Object.keys(createOperations(undefined)) as (keyof Operations)[];

const LONGEST_WAIT = 10_000;

/**
 * All that the wallet pays for. What is started while the wallet is on its way waits for it, and fails without it, or
 * when another player has signed in meanwhile.
 */
export function usePlayerOperations(
  playerId: string | undefined,
  tools: Parameters<typeof createOperations>[0],
  isOnItsWay: boolean,
): (screen?: string) => Operations {
  const operationsOf = (screen?: string) => createOperations(tools, screen);
  const isAwaited = !tools && isOnItsWay;
  const latest = useRef({ playerId, operationsOf, isAwaited });
  useEffect(() => {
    latest.current = { playerId, operationsOf, isAwaited };
  });
  if (!isAwaited) return operationsOf;

  const late =
    (screen: string | undefined, name: keyof Operations) =>
    async (...values: never[]) => {
      const end = Date.now() + LONGEST_WAIT;
      const isSamePlayer = () => latest.current.playerId === playerId;
      while (isSamePlayer() && latest.current.isAwaited && Date.now() < end) await wait(100);
      if (!isSamePlayer() || latest.current.isAwaited) throw new Error('The wallet is not there yet');
      return (latest.current.operationsOf(screen)[name] as (...values: never[]) => unknown)(...values);
    };
  return screen => Object.fromEntries(names.map(name => [name, late(screen, name)])) as unknown as Operations;
}
