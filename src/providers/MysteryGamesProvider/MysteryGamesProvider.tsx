import type { TypedDocumentNode } from '@apollo/client';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  GET_BREEDING_PET_DRAFTS,
  GET_MYSTERY_LIKES_GAME_STATS,
  GET_NFT_ROYAL_GAME_CONFIG,
} from '@/api/documents/duels';
import {
  GET_LUCKY_STRIKE_GAME_CONFIG,
  GET_QUANTUM_SPIN_GAME_CONFIG,
  GET_QUANTUM_SPIN_GAME_PRIZES,
  GET_TOKEN_TELLER_GAME_CONFIG,
} from '@/api/documents/rounds';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { usePlayer } from '@/providers/AppStateProvider/AppStateProvider';
import { useRecord } from '@/providers/loaders/useRecord';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { forgetBegun, restoreBegun } from './begun';

/** What the games show first, so that they open with it. */
const records: TypedDocumentNode<unknown, object>[] = [
  GET_MYSTERY_LIKES_GAME_STATS,
  GET_BREEDING_PET_DRAFTS,
  GET_NFT_ROYAL_GAME_CONFIG,
  GET_LUCKY_STRIKE_GAME_CONFIG,
  GET_QUANTUM_SPIN_GAME_CONFIG,
  GET_QUANTUM_SPIN_GAME_PRIZES,
  GET_TOKEN_TELLER_GAME_CONFIG,
];

/** Keeps a record for the screens that ask for it with "cache-and-network"; fetches it unless somebody has. */
function Kept({ query }: { query: (typeof records)[number] }) {
  const { data, visit } = useRecord(query, {}, { isActive: false, fetchPolicy: 'cache-and-network' });
  const load = useEffectEvent(() => {
    if (!data) void visit();
  });
  useEffect(() => load(), []);
  return null;
}

/** What the games against other players need before they open, and what a player has begun in them. */
export function MysteryGamesProvider({ children }: { children: ReactNode }) {
  const { sessionToken, isLoaded } = useSession();
  const player = usePlayer();
  const { isSplashAnimationComplete } = useAppLoading();

  useEffect(() => {
    if (!isLoaded) return;
    if (sessionToken) void restoreBegun();
    else forgetBegun();
  }, [isLoaded, sessionToken]);

  return (
    <>
      {children}
      {player && isSplashAnimationComplete && records.map((query, index) => <Kept key={index} query={query} />)}
    </>
  );
}
