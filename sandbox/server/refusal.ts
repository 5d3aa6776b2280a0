import { GraphQLError } from 'graphql';

type Action = 'LOGOUT' | 'FORCE_UPDATE' | 'GAME_MAINTENANCE' | 'FULL_MAINTENANCE';

/** An error that the client tells apart by its code, or that makes it act. */
export function refusal(code: string, { message = code, action }: { message?: string; action?: Action } = {}) {
  return new GraphQLError(message, { extensions: { code, action } });
}
