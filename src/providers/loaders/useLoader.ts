import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { resendQueries } from '@/api/client/sessionGuard';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { createLoader, type OnError, type Source } from './createLoader';
import { every } from './every';
import { onReturn } from './onReturn';

export type LoaderOptions = {
  /** Nothing is asked while this is false; each time it turns true, the answer is brought up to date. */
  isActive?: boolean;
  /** Milliseconds between fetches that nobody sees. An unanswered request is waited for. */
  pollInterval?: number;
  /** Without it, failures are logged, and told in a toast to a player who waits. */
  onError?: OnError;
};

/**
 * Holds the last good answer to one question and the state of its requests. Answers to a former question, a former
 * player or a closed screen are dropped, and an equal answer draws nothing anew. What couldn't be loaded is asked for
 * again when the screen comes to the front or the connection returns.
 */
export function useLoader<Value>(
  source: Source<Value>,
  { isActive = true, pollInterval, onError = errorsHandler }: LoaderOptions = {},
) {
  const { key, sharedBy } = source;
  const { sessionToken } = useSession();
  const screen = useContext(NavigationContext);
  const [{ loader, owner }, setLoader] = useState(() => ({
    loader: createLoader(sessionToken, source),
    owner: sessionToken,
  }));
  if (owner !== sessionToken) setLoader({ loader: createLoader(sessionToken, source), owner: sessionToken });
  const state = useSyncExternalStore(loader.subscribe, loader.getState);
  const { held, awaited, settled } = state;
  const isFailed = settled === key && held?.key !== key;

  // Before any effect that asks: those of the components inside run first.
  useLayoutEffect(() => loader.setQuestion({ ...source, onError }));
  useLayoutEffect(() => loader.open(), [loader, key, sharedBy]);
  useEffect(() => {
    if (isActive) void loader.visit();
  }, [loader, isActive, key]);
  useEffect(() => {
    if (!isActive || !pollInterval) return;
    return every(pollInterval, loader.poll);
  }, [loader, isActive, pollInterval, key]);
  useEffect(() => {
    if (!isActive) return;
    const subscription = resendQueries.subscribe(loader.renew);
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
