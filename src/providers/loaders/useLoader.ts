import { useEffect, useState, useSyncExternalStore } from 'react';
import { resendQueries } from '@/api/client/sessionGuard';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { isSessionOver } from '@/utils/graphqlErrors';
import { reuse } from '@/utils/records';

export type LoaderOptions = {
  /** Nothing is asked while this is false; each time it turns true, the answer is fetched anew. */
  isActive?: boolean;
  /** Milliseconds between fetches that nobody sees. An unanswered request is waited for. */
  pollInterval?: number;
  onError?: (failure: unknown) => void;
};

type Source<Value> = {
  /** Another filter or another record has another key. */
  key: string;
  load: () => Promise<Value>;
  /** What may be shown until the answer comes. */
  peek?: () => Value | null;
};

type Question<Value> = Source<Value> & { onError: (failure: unknown) => void };

type Held<Value> = { key: string; value: Value };

type State<Value> = {
  /** The last good answer. */
  held: Held<Value> | undefined;
  /** The key whose answer is on its way, with nothing of it to show yet. */
  awaited: string | undefined;
  /** The key whose last request has ended, well or not. */
  settled: string | undefined;
  /** The request that the player is waiting for. */
  refreshing: number | undefined;
  /** The answer that is being continued. */
  extending: Held<Value> | undefined;
};

/** Lives outside React, so that an answer meets the state of its own time and not that of its question. */
function createLoader<Value>() {
  let state: State<Value> = {
    held: undefined,
    awaited: undefined,
    settled: undefined,
    refreshing: undefined,
    extending: undefined,
  };
  let question: Question<Value>;
  let isOpen = false;
  let asked = 0;
  let answered = 0;
  let unanswered = 0;
  const listeners = new Set<() => void>();

  function set(changes: Partial<State<Value>>) {
    const next = reuse(state, { ...state, ...changes });
    if (next === state) return;
    state = next;
    for (const listener of listeners) listener();
  }

  async function ask(): Promise<Value | undefined> {
    const { key, load, peek, onError } = question;
    const turn = ++asked;
    const isWanted = () => isOpen && key === question.key;
    if (state.held?.key !== key) {
      const value = peek?.();
      set(value ? { held: { key, value } } : { awaited: key, settled: undefined });
    }
    unanswered++;
    try {
      const value = await load();
      if (!isWanted()) return undefined;
      if (turn < answered) return state.held?.value;
      answered = turn;
      set({ held: { key, value }, awaited: undefined, settled: key });
      return value;
    } catch (failure) {
      if (!isWanted() || turn < asked) return undefined;
      set({ awaited: undefined, settled: key });
      if (!isSessionOver(failure)) onError(failure);
      return undefined;
    } finally {
      unanswered--;
      if (turn === asked) set({ awaited: undefined });
    }
  }

  async function refresh() {
    const refreshing = asked + 1;
    set({ refreshing });
    const value = await ask();
    if (state.refreshing === refreshing) set({ refreshing: undefined });
    return value;
  }

  async function extend(continued: (value: Value) => Promise<Value>) {
    const { held } = state;
    const { key, onError } = question;
    if (held?.key !== key || held === state.extending) return;
    const isWanted = () => isOpen && held === state.held && key === question.key;
    set({ extending: held });
    unanswered++;
    try {
      const value = await continued(held.value);
      if (isWanted()) set({ held: { key, value } });
    } catch (failure) {
      if (isWanted() && !isSessionOver(failure)) onError(failure);
    } finally {
      unanswered--;
      if (held === state.extending) set({ extending: undefined });
    }
  }

  return {
    ask,
    refresh,
    extend,
    poll() {
      if (!unanswered) ask();
    },
    setQuestion(next: Question<Value>) {
      question = next;
    },
    open() {
      isOpen = true;
      return () => {
        isOpen = false;
      };
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    getState: () => state,
  };
}

/**
 * Holds the last good answer to one question and the state of its requests. Answers to a former question, a former
 * player or a closed screen are dropped, and an equal answer draws nothing anew.
 */
export function useLoader<Value>(
  { key, load, peek }: Source<Value>,
  { isActive = true, pollInterval, onError = errorsHandler }: LoaderOptions = {},
) {
  const { sessionToken } = useSession();
  const [{ loader, owner }, setLoader] = useState(() => ({ loader: createLoader<Value>(), owner: sessionToken }));
  if (owner !== sessionToken) setLoader({ loader: createLoader(), owner: sessionToken });
  const { held, awaited, settled, refreshing, extending } = useSyncExternalStore(loader.subscribe, loader.getState);

  useEffect(() => loader.setQuestion({ key, load, peek, onError }));
  useEffect(() => loader.open(), [loader]);
  useEffect(() => {
    if (isActive) loader.ask();
  }, [loader, isActive, key]);
  useEffect(() => {
    if (!isActive || !pollInterval) return;
    const timer = setInterval(loader.poll, pollInterval);
    return () => clearInterval(timer);
  }, [loader, isActive, pollInterval, key]);
  useEffect(() => {
    if (!isActive) return;
    const subscription = resendQueries.subscribe(loader.poll);
    return () => subscription.unsubscribe();
  }, [loader, isActive]);

  const isWaiting = awaited === key || (isActive && settled !== key);
  return {
    value: held?.value,
    /** The first answer is awaited: there is nothing to show yet. */
    isLoading: isWaiting && !held,
    /** The answer for another choice is awaited; `value` is still the former one's. */
    isFiltering: isWaiting && held !== undefined && held.key !== key,
    isRefreshing: refreshing !== undefined,
    isLoadingMore: held !== undefined && held === extending,
    /** Fetches anew without a sign on the screen. Gives the newest answer; nothing after a failure, see `onError`. */
    reload: loader.ask,
    /** The same for a player who pulls the screen and waits. */
    refresh: loader.refresh,
    extend: loader.extend,
  };
}
