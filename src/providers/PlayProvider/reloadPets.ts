import { within } from '@/utils/delays';
import type { PlayContextValue } from './PlayProvider';

const LONGEST_RELOAD = 10_000;

/** Gives nothing when the pets can't be loaded soon: a player who waits for a payment can't leave. */
export const reloadPets = ({ refetchPets }: Pick<PlayContextValue, 'refetchPets'>) =>
  within(LONGEST_RELOAD, refetchPets(true));
