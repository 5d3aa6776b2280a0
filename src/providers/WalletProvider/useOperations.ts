import { useEffect, useRef } from 'react';
import { wait } from '@/utils/delays';
import { createOperations } from './operations';

type Operations = ReturnType<typeof createOperations>;

const LONGEST_WAIT = 10_000;

/** All that the wallet pays for. What is started while the wallet is on its way waits for it, and fails without it. */
export function useOperations(tools: Parameters<typeof createOperations>[0], isOnItsWay: boolean): Operations {
  const operations = createOperations(tools);
  const isAwaited = !tools && isOnItsWay;
  const latest = useRef({ operations, isAwaited });
  useEffect(() => {
    latest.current = { operations, isAwaited };
  });
  if (!isAwaited) return operations;

  const late =
    (name: keyof Operations) =>
    async (...values: unknown[]) => {
      const end = Date.now() + LONGEST_WAIT;
      while (latest.current.isAwaited && Date.now() < end) await wait(100);
      if (latest.current.isAwaited) throw new Error('The wallet is not there yet');
      return (latest.current.operations[name] as (...values: unknown[]) => unknown)(...values);
    };
  const names = Object.keys(operations) as (keyof Operations)[];
  return Object.fromEntries(names.map(name => [name, late(name)])) as unknown as Operations;
}
