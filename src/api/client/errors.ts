import { ApolloLink } from '@apollo/client/link';
import type { GraphQLFormattedError } from 'graphql';
import { tap } from 'rxjs';
import { setSessionToken } from '@/api/session';
import { ErrorReporting } from '@/platform/errorReporting';
import { isNetworkServerError } from '@/utils/graphqlErrors';
import { isCritical, setFlags, setIsFailed } from './flags';

const RAISED_FLAGS = {
  FORCE_UPDATE: 'isUpdateRequired',
  GAME_MAINTENANCE: 'isGameMaintenance',
  FULL_MAINTENANCE: 'isFullMaintenance',
} as const;

const isRaising = (action: unknown): action is keyof typeof RAISED_FLAGS =>
  typeof action === 'string' && Object.hasOwn(RAISED_FLAGS, action);

function fail(operation: ApolloLink.Operation, message: string) {
  const { operationName } = operation;
  if (!isCritical(operationName)) return;
  Console.log('[ApolloClient] setIsGlobalApolloError', message, 'operation=', operationName);
  setIsFailed(operationName, true);
}

/** Answers true when the other errors of the same answer no longer matter. */
function handleGraphqlError(operation: ApolloLink.Operation, error: GraphQLFormattedError): boolean {
  const { message, locations, path, extensions: { code, action } = {} } = error;
  const { operationName } = operation;
  const line =
    `[ApolloClient] GraphQL error. Message: ${message}, Location: ${JSON.stringify(locations)}, ` +
    `Path: ${path}, Extensions: ${code}, ${action}`;
  Console.error(line);

  if (isRaising(action)) {
    const flag = RAISED_FLAGS[action];
    Console.log(`[ApolloClient] setI${flag.slice(1)}(true)`, 'operation=', operationName);
    setFlags({ [flag]: true });
    return true;
  }
  const { headers, session } = operation.getContext();
  const isRefused = code === 'UNAUTHENTICATED' || (code === 'NOT_FOUND' && operationName === 'Me');
  if (action === 'LOGOUT' || (isRefused && headers?.authorization)) {
    if (session) return true; // it isn't the player's, whose own goes on
    Console.log('[ApolloClient] Force logout', 'operation=', operationName);
    setSessionToken(null);
    return true;
  }
  if (isRefused && !isCritical(operationName)) return true;
  fail(operation, message);
  ErrorReporting.report(new Error(line));
  return false;
}

function handleNetworkFailure(operation: ApolloLink.Operation, failure: Error) {
  if (!isNetworkServerError(failure)) {
    Console.error('[ApolloClient] Network error:', failure, 'operation=', operation.operationName);
    return;
  }
  ErrorReporting.report(failure);
  Console.error('[ApolloClient] Server error:', failure, 'operation=', operation.operationName);
  fail(operation, failure.message);
}

/** The only place that notices an ended session, a forced update or maintenance. The sender gets the failure too. */
export const errors = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      next: result => result.errors?.some(error => handleGraphqlError(operation, error)),
      error: failure => handleNetworkFailure(operation, failure),
    }),
  ),
);
