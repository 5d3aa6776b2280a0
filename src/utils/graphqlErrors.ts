import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

/** The server answered a request, but not with a GraphQL result; false when no answer came. */
export const isNetworkServerError = (failure: unknown): failure is ServerError | ServerParseError =>
  ServerError.is(failure) || ServerParseError.is(failure);

export const isServerError = isNetworkServerError;

/** The first GraphQL error of a failed request, or the first one with that code. */
export const isGraphqlError = (failure: unknown, code?: string): GraphQLFormattedError | undefined =>
  CombinedGraphQLErrors.is(failure)
    ? failure.errors.find(error => code === undefined || error.extensions?.code === code)
    : undefined;

export const graphQlErrorIncludes = (failure: unknown, code: string, text: string): boolean =>
  isGraphqlError(failure, code)?.message.includes(text) ?? false;

/** The session that a request left with is over: nobody waits for its answer, and nothing is shown. */
export class SessionOverError extends Error {
  override name = 'SessionOverError';
}

export const isSessionOver = (failure: unknown) => failure instanceof SessionOverError;

/** The server has answered that it did nothing, and no more. */
export class RefusedError extends Error {
  override name = 'RefusedError';
}
