import { GET_BREEDING_PET_DRAFTS } from '@/api/documents/duels';
import { useRecord } from '@/providers/loaders/useRecord';

/** The pets that the player has bred and not yet minted; loaded once somebody is signed in. */
export function useBreedingPetDrafts(isActive: boolean) {
  const { data, isRefreshing, reload, visit, refresh } = useRecord(GET_BREEDING_PET_DRAFTS, {}, { isActive });
  return {
    /** None until the first answer. */
    breedingPetDrafts: data?.breedingPetDrafts,
    /** A reload is running that the player waits for. */
    breedingPetDraftsLoading: isRefreshing,
    /** Never rejects: it answers nothing after a failure, which has been logged. */
    getBreedingPetDrafts: (isQuiet = false) => (isQuiet ? reload() : refresh()),
    /** For a screen that comes to the front, see `useLoader`. */
    visitBreedingPetDrafts: visit,
  };
}
