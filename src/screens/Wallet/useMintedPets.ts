import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { newestPetsFirst } from '@/utils/pets';

/** The player's pets that are tokens on the chain, as a list shows them; those that came last stand first. */
export function useMintedPets() {
  const { pets, petsLoading, petsFailed, refetchPets } = usePlay();
  return {
    items: pets && newestPetsFirst(pets.filter(({ isMinted }) => isMinted)),
    isFailed: petsFailed,
    isRefreshing: petsLoading,
    reload: () => refetchPets(true),
    refresh: () => refetchPets(),
  };
}
