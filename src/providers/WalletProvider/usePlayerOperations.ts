import { useEffect, useRef } from 'react';
import { wait } from '@/utils/delays';
import { createOperations } from './operations';
import { callFrom } from './waiting';

type Operations = ReturnType<typeof createOperations>;

const names = Object.keys(createOperations(undefined)) as (keyof Operations)[];
const change = (work: (name: keyof Operations) => (...values: never[]) => unknown) =>
  Object.fromEntries(names.map(name => [name, work(name)])) as unknown as Operations;

const LONGEST_WAIT = 10_000;

/**
 * All that the wallet pays for. What is started while the wallet is on its way waits for it, and fails without it, or
 * when another player has signed in meanwhile.
 */
export function usePlayerOperations(
  playerId: string | undefined,
  tools: Parameters<typeof createOperations>[0],
  isOnItsWay: boolean,
): Operations {
  const operations = createOperations(tools);
  const isAwaited = !tools && isOnItsWay;
  const latest = useRef({ playerId, operations, isAwaited });
  useEffect(() => {
    latest.current = { playerId, operations, isAwaited };
  });
  if (!isAwaited) return operations;

  const late =
    (name: keyof Operations) =>
    async (...values: never[]) => {
      const end = Date.now() + LONGEST_WAIT;
      const isSamePlayer = () => latest.current.playerId === playerId;
      while (isSamePlayer() && latest.current.isAwaited && Date.now() < end) await wait(100);
      if (!isSamePlayer() || latest.current.isAwaited) throw new Error('The wallet is not there yet');
      return (latest.current.operations[name] as (...values: never[]) => unknown)(...values);
    };
  return change(late);
}

/** The same operations for one screen, whose busy dialogs wait for them. */
export const operationsFor = (screen: string, operations: Operations): Operations =>
  change(
    name =>
      (...values) =>
        callFrom(screen, () => (operations[name] as (...values: never[]) => unknown)(...values)),
  );
