import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { newestPetsFirst } from '@/utils/pets';

/** The player's pets that are tokens on the chain; those that came last stand first. */
export function useMintedPets() {
  const { pets = [] } = usePlay();
  return newestPetsFirst(pets.filter(({ isMinted }) => isMinted));
}
