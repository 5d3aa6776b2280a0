import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { defer } from 'rxjs';
import { completeness } from './client/completeness';
import { sessionGuard } from './client/sessionGuard';

/** A client whose server is one function: it answers the data of a request, or fails. */
export function serve(answer: (operation: ApolloLink.Operation) => unknown) {
  const server = new ApolloLink(operation => defer(async () => ({ data: (await answer(operation)) as object })));
  return new ApolloClient({ link: ApolloLink.from([sessionGuard, completeness, server]), cache: new InMemoryCache() });
}

/** What the server's refusal with a code becomes. */
export const refusal = (code: string) => new CombinedGraphQLErrors({ errors: [{ message: '', extensions: { code } }] });
