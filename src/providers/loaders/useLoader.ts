import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { resendQueries } from '@/api/client/sessionGuard';
import { isFresh } from '@/api/requests';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { isSessionOver } from '@/utils/graphqlErrors';
import { reuse } from '@/utils/records';
import { every } from './every';
import { onReturn } from './onReturn';

/** Told what failed, and whether the player waits for it in front of what was there before. */
type OnError = (failure: unknown, isAwaited: boolean) => void;

export type LoaderOptions = {
  /** Nothing is asked while this is false; each time it turns true, the answer is brought up to date. */
  isActive?: boolean;
  /** Milliseconds between fetches that nobody sees. An unanswered request is waited for. */
  pollInterval?: number;
  /** Without it, failures are logged, and told in a toast to a player who waits. */
  onError?: OnError;
};

type Source<Value> = {
  /** Another filter or another record has another key. */
  key: string;
  /** Of many requests, it sends no more than are wanted. */
  load: (isWanted: () => boolean) => Promise<Value>;
  /** What may be shown until the answer comes. */
  peek?: () => Value | null;
  /** Brings what is shown up to date with an answer that nobody sees come. Without it, the answer takes its place. */
  join?: (answer: Value, held: Value) => Value;
};

type Question<Value> = Source<Value> & { onError: OnError };

type State<Value> = {
  /** The last good answer. */
  held: { key: string; value: Value } | undefined;
  /** The key whose answer is on its way, with nothing of it to show yet. */
  awaited: string | undefined;
  /** The key whose last request has ended, well or not. */
  settled: string | undefined;
  /** The request that the player is waiting for. */
  refreshing: number | undefined;
  isExtending: boolean;
  isExtensionFailed: boolean;
};

/** Lives outside React, so that an answer meets the state of its own time and not that of its question. */
function createLoader<Value>() {
  let state: State<Value> = {
    held: undefined,
    awaited: undefined,
    settled: undefined,
    refreshing: undefined,
    isExtending: false,
    isExtensionFailed: false,
  };
  let question: Question<Value>;
  let isOpen = false;
  let asked = 0;
  let answered = 0;
  let unanswered = 0;
  /** The request that the held value began with; if it came before `anew`, the next answer takes its place. */
  let start = 0;
  let anew = 0;
  let latest: { key: string; askedAt: number; answer: Promise<Value | undefined> } | undefined;
  const listeners = new Set<() => void>();

  function set(changes: Partial<State<Value>>) {
    const next = reuse(state, { ...state, ...changes });
    if (next === state) return;
    state = next;
    for (const listener of listeners) listener();
  }

  async function send(): Promise<Value | undefined> {
    const { key, load, peek, onError } = question;
    const turn = ++asked;
    const isWanted = () => isOpen && key === question.key;
    if (state.held?.key !== key) {
      const value = peek?.();
      set(value ? { held: { key, value } } : { awaited: key, settled: undefined });
    }
    unanswered++;
    try {
      const answer = await load(isWanted);
      if (!isWanted()) return undefined;
      const { held } = state;
      if (turn < answered) return held?.value;
      answered = turn;
      if (question.join && held?.key === key && start >= anew) {
        set({ held: { key, value: question.join(answer, held.value) } });
      } else {
        start = turn;
        set({
          held: { key, value: answer },
          awaited: undefined,
          settled: key,
          isExtending: false,
          isExtensionFailed: false,
        });
      }
      return state.held?.value;
    } catch (failure) {
      if (!isWanted() || turn < asked) return undefined;
      set({ awaited: undefined, settled: key });
      if (!isSessionOver(failure)) onError(failure, turn === state.refreshing);
      return undefined;
    } finally {
      unanswered--;
      if (turn === asked) set({ awaited: undefined });
    }
  }

  function ask() {
    const request = { key: question.key, askedAt: Date.now(), answer: send() };
    latest = request;
    void request.answer.then(value => {
      if (value === undefined && latest === request) latest = undefined; // the next visit tries again
    });
    return request.answer;
  }

  const visit = () => (latest?.key === question.key && isFresh(latest.askedAt) ? latest.answer : ask());

  async function refresh() {
    const refreshing = asked + 1;
    const before = anew;
    anew = refreshing;
    set({ refreshing });
    const value = await ask();
    if (state.refreshing === refreshing) set({ refreshing: undefined });
    if (value === undefined && anew === refreshing) anew = before;
    return value;
  }

  async function extend(load: (value: Value) => Promise<Value>, append: (held: Value, more: Value) => Value) {
    const { held, isExtending } = state;
    const { key, onError } = question;
    if (held?.key !== key || isExtending) return;
    const from = start;
    const isWanted = () => isOpen && start === from && key === question.key;
    set({ isExtending: true, isExtensionFailed: false });
    unanswered++;
    try {
      const more = await load(held.value);
      if (isWanted()) set({ held: { key, value: append(state.held!.value, more) } });
    } catch (failure) {
      if (!isWanted() || isSessionOver(failure)) return;
      set({ isExtensionFailed: true });
      onError(failure, false);
    } finally {
      unanswered--;
      if (start === from) set({ isExtending: false });
    }
  }

  return {
    ask,
    visit,
    refresh,
    extend,
    poll() {
      if (!unanswered) void ask();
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
 * player or a closed screen are dropped, and an equal answer draws nothing anew. What couldn't be loaded is asked for
 * again when the screen comes to the front or the connection returns.
 */
export function useLoader<Value>(
  { key, load, peek, join }: Source<Value>,
  { isActive = true, pollInterval, onError = errorsHandler }: LoaderOptions = {},
) {
  const { sessionToken } = useSession();
  const screen = useContext(NavigationContext);
  const [{ loader, owner }, setLoader] = useState(() => ({ loader: createLoader<Value>(), owner: sessionToken }));
  if (owner !== sessionToken) setLoader({ loader: createLoader(), owner: sessionToken });
  const state = useSyncExternalStore(loader.subscribe, loader.getState);
  const { held, awaited, settled } = state;
  const isFailed = settled === key && held?.key !== key;

  // Before any effect that asks: those of the components inside run first.
  useLayoutEffect(() => loader.setQuestion({ key, load, peek, join, onError }));
  useEffect(() => loader.open(), [loader]);
  useEffect(() => {
    if (isActive) void loader.visit();
  }, [loader, isActive, key]);
  useEffect(() => {
    if (!isActive || !pollInterval) return;
    return every(pollInterval, loader.poll);
  }, [loader, isActive, pollInterval, key]);
  useEffect(() => {
    if (!isActive) return;
    const subscription = resendQueries.subscribe(loader.poll);
    return () => subscription.unsubscribe();
  }, [loader, isActive]);
  useEffect(() => (isFailed ? onReturn(screen, loader.poll) : undefined), [loader, screen, isFailed]);

  const isWaiting = awaited === key || (isActive && settled !== key);
  return {
    value: isFailed ? undefined : held?.value,
    /** The first answer is awaited: there is nothing to show yet. */
    isLoading: isWaiting && !held,
    /** The answer for another choice is awaited; `value` is still the former one's. */
    isFiltering: isWaiting && held !== undefined && held.key !== key,
    /** It couldn't be loaded: there is nothing to show but that, and a way to `reload`. */
    isFailed,
    isRefreshing: state.refreshing !== undefined,
    isLoadingMore: state.isExtending,
    /** What is shown couldn't be continued. */
    isMoreFailed: state.isExtensionFailed,
    /** Fetches anew without a sign on the screen. Gives the newest answer; nothing after a failure, see `onError`. */
    reload: loader.ask,
    /**
     * The same for a screen that comes to the front: it shares a request of this moment, unless something was changed
     * since.
     */
    visit: loader.visit,
    /** The same for a player who pulls the screen and waits. */
    refresh: loader.refresh,
    extend: loader.extend,
  };
}
