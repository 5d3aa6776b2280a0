import { withLock } from '@/platform/locks';
import { within } from '@/utils/delays';
import { SessionOverError } from '@/utils/graphqlErrors';

/** Lets nothing be asked, stored or told in the name of the next player. */
export function openGuard(name: string, readMs: number) {
  const stopping = new AbortController();
  const { signal } = stopping;
  const stopped = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(new SessionOverError()));
  });
  stopped.catch(() => {});

  function check() {
    if (signal.aborted) throw new SessionOverError();
  }

  return {
    check,
    isGone: () => signal.aborted,
    /** One at a time in all windows. Whoever signs out leaves the lock at once. */
    locked: <Result>(key: string, work: () => Promise<Result>, onBusy?: () => void) =>
      withLock(`${name} ${key}`, () => Promise.race([work(), stopped]), onBusy),
    async read<Value>(request: () => Promise<Value>): Promise<Value> {
      check();
      const asked = request().then(value => ({ value }));
      const answer = await within(readMs, asked);
      check();
      if (!answer) throw new Error('No answer');
      return answer.value;
    },
    stop: () => stopping.abort(),
  };
}

export type Guard = ReturnType<typeof openGuard>;

/** For a lock that is waited for. */
export const patiently = () => {};
