import { ApolloClient } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { HttpLink } from '@apollo/client/link/http';
import { distinctUntilChanged, filter, map } from 'rxjs';
import { sessionEnded, sessionState } from '@/api/session';
import { setClock } from '@/utils/clock';
import { serverUrl } from '@/utils/env';
import { answers } from './answers';
import { createCache } from './cache';
import { completeness } from './completeness';
import { errors } from './errors';
import { headers } from './headers';
import { retry } from './retry';
import { resendQueries, sessionGuard } from './sessionGuard';

/** Queries on screen fetch afresh; each tells its own failure. */
const refetch = (client: ApolloClient) => client.refetchObservableQueries().catch(() => {});

/** Each answer carries the server's time. */
async function fetchWithTime(address: RequestInfo | URL, options?: RequestInit) {
  const askedAt = Date.now();
  const response = await fetch(address, options);
  setClock(response.headers.get('date'), askedAt);
  return response;
}

export function createApolloClient(uri = `${serverUrl}/graphql`) {
  const client = new ApolloClient({
    link: ApolloLink.from([
      sessionGuard,
      headers,
      retry,
      errors,
      answers,
      completeness,
      new HttpLink({ uri, fetch: fetchWithTime }),
    ]),
    cache: createCache(),
  });
  // Whoever ended the session: nothing of the former player is left for the next one.
  sessionEnded.subscribe(() => client.clearStore());
  const tokens = sessionState.pipe(
    map(({ sessionToken }) => sessionToken),
    distinctUntilChanged(),
  );
  tokens.pipe(filter(Boolean)).subscribe(() => refetch(client));
  return client;
}

/** Everything is fetched anew, as after a change of language; mutations go on. */
export async function dropCache(client: ApolloClient): Promise<void> {
  await client.cache.reset();
  resendQueries.next();
  refetch(client);
}
