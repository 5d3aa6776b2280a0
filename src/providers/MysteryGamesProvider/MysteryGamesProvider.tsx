import { createContext, type ReactNode, useContext } from 'react';
import { usePlayer } from '@/providers/AppStateProvider/AppStateProvider';
import { useBreedingPetDrafts } from './useBreedingPetDrafts';
import { useGamesState } from './useGamesState';

type MysteryGamesContextValue = ReturnType<typeof useBreedingPetDrafts> & ReturnType<typeof useGamesState>;

const MysteryGamesContext = createContext<MysteryGamesContextValue | undefined>(undefined);

export function useMysteryGames(): MysteryGamesContextValue {
  const value = useContext(MysteryGamesContext);
  if (!value) throw new Error('useMysteryGames must be within MysteryGamesProvider');
  return value;
}

/** What the games against other players share. */
export function MysteryGamesProvider({ children }: { children: ReactNode }) {
  const player = usePlayer();
  const drafts = useBreedingPetDrafts(player !== undefined);
  const state = useGamesState(player?.id);
  return <MysteryGamesContext value={{ ...drafts, ...state }}>{children}</MysteryGamesContext>;
}
