import { useEffect, useEffectEvent } from 'react';
import { merge, share, Subject, switchMap, takeUntil, tap, timer } from 'rxjs';
import { noteChange } from '@/api/requests';
import { sessionEnded } from '@/api/session';

/** So long after the player the server may have the news, in ms. */
const LATER = [0, 2000, 5000, 10_000, 20_000];

/**
 * For an event that players see before the server has settled it:
 *
 *     export const [noteEndedRound, useOnEndedRound] = lateNews();
 *
 * What it changes is asked for at once, and again until the server must have heard of it.
 */
export function lateNews() {
  const events = new Subject<void>();
  const news = events.pipe(
    switchMap(() => merge(...LATER.map(time => timer(time))).pipe(takeUntil(sessionEnded))),
    tap(noteChange),
    share(),
  );
  function note() {
    noteChange();
    events.next();
  }
  function useNews(action: () => unknown) {
    const follow = useEffectEvent(() => void action());
    useEffect(() => {
      const subscription = news.subscribe(() => follow());
      return () => subscription.unsubscribe();
    }, []);
  }
  return [note, useNews] as const;
}
