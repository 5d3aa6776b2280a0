import AsyncStorage from '@react-native-async-storage/async-storage';
import { useSyncExternalStore } from 'react';
import { sessionState } from '@/api/session';
import type {
  MysteryLikesGame,
  MysteryLikesGameResult,
  NftRoyaleGame,
  NftRoyaleGameResult,
  PetSummary,
} from '@/api/types';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { isWeb } from '@/utils/env';

/** What a player has begun in the games, for the screen that goes on with it. */
type Begun = {
  /** The duels that wait for the player's turn, with what is known of them. */
  mysteryLikesPendingGame: Pick<MysteryLikesGame, 'id'> & Partial<MysteryLikesGame>;
  nftRoyalCurrentGame: NftRoyaleGame;
  nftRoyalGameConfiguration: Pick<NftRoyaleGame, 'mode' | 'complexity' | 'livesCount'>;
  /** The results that the player looks at. */
  currentMysteryLikesGameHistory: MysteryLikesGameResult;
  currentNftRoyalGameHistory: NftRoyaleGameResult;
  /** The pets that are to be bred, and the place for the next one. */
  nftEvolutionFirstPet: PetSummary;
  nftEvolutionSecondPet: PetSummary;
  nftEvolutionCurrentPetForChoose: 'first' | 'second';
};

const KEY = 'MysteryGamesProvider.begun';

let held: { player?: string; begun: Partial<Begun> } = { begun: {} };
const listeners = new Set<() => void>();

function hold(next: typeof held) {
  held = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function forgetBegun(): void {
  hold({ begun: {} });
  if (isWeb) AsyncStorage.removeItem(KEY).catch(failure => errorsHandler(failure));
}

/** The browser keeps it when the page is loaded again. */
export async function restoreBegun(): Promise<void> {
  if (!isWeb) return;
  try {
    const stored = await AsyncStorage.getItem(KEY);
    if (stored && !held.player) hold(JSON.parse(stored));
  } catch (failure) {
    errorsHandler(failure);
  }
}

/**
 * One thing that the player has begun: `const [game, setGame] = useBegun('nftRoyalCurrentGame')`. Nobody sees another
 * player's, and what is set late for a former one is dropped.
 */
export function useBegun<Name extends keyof Begun>(name: Name) {
  const { sessionToken } = useSession();
  const { user } = useUser();
  const player = user?.id;
  const value = useSyncExternalStore(subscribe, () => (held.player === player ? held.begun[name] : undefined));
  const set = (next: Begun[Name] | undefined) => {
    if (!player || sessionState.value.sessionToken !== sessionToken) return;
    hold({ player, begun: { ...(held.player === player && held.begun), [name]: next } });
    if (isWeb) AsyncStorage.setItem(KEY, JSON.stringify(held)).catch(failure => errorsHandler(failure));
  };
  return [value, set] as const;
}
