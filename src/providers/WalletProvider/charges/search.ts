import { wait } from '@/utils/delays';
import { isSessionOver } from '@/utils/graphqlErrors';
import type { Guard } from './guard';
import { findGain, type Held } from './holdings';
import { remainingWork, type Sent } from './sent';

export const usualPace = {
  /** The longest that one reading may take. */
  readMs: 10_000,
  lookMs: 2000,
  /** How long a player waits for what may have been bought. */
  searchMs: 15_000,
  /** What the server has done shows this late at most. */
  lagMs: 5000,
};
export type Pace = typeof usualPace;

export function openSearch({ read }: Guard, { lookMs, lagMs }: Pace) {
  /** Looks until it shows, or for so many ms; by default until the server can't be at work on it any more. */
  return async function search<Item>(look: () => Promise<Held<Item>>, sent: Sent, rest?: number) {
    let end = rest === undefined ? undefined : performance.now() + rest;
    for (; ; await wait(lookMs)) {
      const isLast = end !== undefined && performance.now() >= end;
      try {
        const found = findGain(await read(look), sent.before, BigInt(sent.gain));
        if (found !== undefined || isLast) return found;
        end ??= performance.now() + remainingWork(sent) + lagMs;
      } catch (failure) {
        if (isSessionOver(failure)) throw failure;
        Console.log('[Charge] Out of sight', failure);
      }
    }
  };
}
export type Search = ReturnType<typeof openSearch>;
