import type { RouteName } from '@/navigation/routes';
import { withLock } from '@/platform/locks';
import { secureNotes } from '@/platform/secureStore';
import { tellStored } from '@/platform/windows';
import { now } from '@/utils/clock';
import type { Guard } from './guard';
import type { Holdings, Trace } from './holdings';

/** A purchase as it's stored, from right before it's sent until the player has seen how it ended. */
export type Sent = Pick<Holdings<unknown>, 'id' | 'place'> & {
  title?: string;
  showsItself?: boolean;
  /** Where it was made. */
  screen?: RouteName;
  /** What there was before. */
  before: Trace;
  gain: string;
  /** By the server's clock, in ms. */
  at: number;
  workMs: number;
  /** Once that's known. */
  isBought?: boolean;
};

/** For how long the server may still be at work on it. Right after an answer, which has set the clock. */
export function remainingWork({ at, workMs }: Sent): number {
  const passed = now() - at;
  return passed < 0 ? workMs : Math.max(workMs - passed, 0);
}

/** All purchases of a player that are open or have ended unseen. Nothing is stored in the name of the next one. */
export function openList(name: string, { check }: Guard) {
  const load = async (): Promise<Sent[]> => JSON.parse((await secureNotes.get(name)) ?? '[]');
  /** Each change writes the whole list. */
  const inTurn = <Result>(work: () => Promise<Result>) => withLock(`${name} list`, work, () => {}) as Promise<Result>;

  /** Nothing in place of it forgets it: with a time, only the one of then. */
  async function set(id: string, sent?: Sent, at?: number) {
    check();
    await inTurn(async () => {
      const others = (await load()).filter(other => other.id !== id || (at && other.at !== at));
      const all = sent ? [...others, sent] : others;
      await (all.length ? secureNotes.set(name, JSON.stringify(all)) : secureNotes.delete(name));
      tellStored(name);
    });
  }

  return {
    all: () => inTurn(load),
    get: (id: string) => inTurn(async () => (await load()).find(sent => sent.id === id)),
    set,
    /** For what the next start finds out again. */
    note: (...change: Parameters<typeof set>) =>
      set(...change).catch(error => Console.error('[Charge] Not stored', error)),
  };
}

export type List = ReturnType<typeof openList>;
