import { ApolloLink } from '@apollo/client/link';
import { isMutationOperation } from '@apollo/client/utilities';
import { merge, mergeMap, of, race, Subject, switchMap, take, throwError } from 'rxjs';
import { sessionEnded } from '@/api/session';
import { SessionOverError } from '@/utils/graphqlErrors';

/** Sends every query in flight again. A mutation may have been done already: it goes on. */
export const resendQueries = new Subject<void>();

/**
 * A request lives as long as the session that it left with. After that its answer reaches no stage, no cache and no
 * screen; its sender gets a failure that shows nothing.
 */
export const sessionGuard = new ApolloLink((operation, forward) => {
  const sendings = isMutationOperation(operation.query) ? of(undefined) : merge(of(undefined), resendQueries);
  return race(
    sendings.pipe(
      switchMap(() => forward(operation)),
      take(1),
    ),
    sessionEnded.pipe(mergeMap(() => throwError(() => new SessionOverError()))),
  );
});
