import { ServerError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { map, timeout } from 'rxjs';
import { isCritical } from './flags';

const LONGEST_WAIT = 30_000;

/**
 * An answer with neither data nor errors is a failure: Apollo would pass it on as an old cached record, and a mutation
 * as a success. No answer at all is one too, for those that can be sent again.
 */
export const completeness = new ApolloLink((operation, forward) => {
  const result = forward(operation).pipe(
    map(answer => {
      if (answer.data || answer.errors?.length) return answer;
      throw new ServerError(`No data for "${operation.operationName}"`, {
        response: operation.getContext().response,
        bodyText: JSON.stringify(answer),
      });
    }),
  );
  return isCritical(operation.operationName) ? result.pipe(timeout({ first: LONGEST_WAIT })) : result;
});
