import { createContext, type ReactNode, useContext } from 'react';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useBreedingPetDrafts } from './useBreedingPetDrafts';

type MysteryGamesContextValue = ReturnType<typeof useBreedingPetDrafts>;

const MysteryGamesContext = createContext<MysteryGamesContextValue>({
  breedingPetDrafts: undefined,
  breedingPetDraftsLoading: false,
  getBreedingPetDrafts: async () => undefined,
  visitBreedingPetDrafts: async () => undefined,
});

export const useMysteryGames = () => useContext(MysteryGamesContext);

/** What the games against other players share. */
export function MysteryGamesProvider({ children }: { children: ReactNode }) {
  const { user } = useUser();
  const drafts = useBreedingPetDrafts(user !== undefined);
  return <MysteryGamesContext value={drafts}>{children}</MysteryGamesContext>;
}
