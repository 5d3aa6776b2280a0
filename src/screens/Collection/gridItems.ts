import type { BreedingPetDraft, Pet } from '@/api/types';
import { isEmptyCardPets, newestPetsFirst } from '@/utils/pets';

export type Draft = Pick<BreedingPetDraft, 'id' | 'rank'>;
/** A place for a pet to come. */
export type Placeholder = '1' | '2' | '3';
export type GridItem = Pet | Draft | Placeholder;

const PLACEHOLDERS: Placeholder[] = ['1', '2', '3'];

export const isPet = (item: GridItem): item is Pet =>
  typeof item === 'object' && 'creatorAddress' in item && Boolean(item.creatorAddress);

/** The drafts, the pets, and as many places as are missing to four pets. */
export const gridItems = (pets: readonly Pet[], drafts: readonly Draft[]): GridItem[] => [
  ...drafts,
  ...newestPetsFirst(pets),
  ...(isEmptyCardPets(pets) ? PLACEHOLDERS.slice(pets.length - 1) : []),
];
