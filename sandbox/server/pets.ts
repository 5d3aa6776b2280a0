import type { Context } from './state';
import { signedIn } from './state';
import type { Resolvers } from './types';

export const pets = {
  petsCount: (_, context) => signedIn(context).petOrderedIds.length,
} satisfies Resolvers<Context>;
