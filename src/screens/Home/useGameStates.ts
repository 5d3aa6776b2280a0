import { GET_MYSTERY_LIKES_GAME_STATS, GET_NFT_ROYAL_GAME_CONFIG } from '@/api/documents/duels';
import { GET_LUCKY_STRIKE_GAME_CONFIG, GET_TOKEN_TELLER_GAME_CONFIG } from '@/api/documents/rounds';
import { useRecord } from '@/providers/loaders/useRecord';

/** The figures and rules of the games, which their cards read. */
export function useGameStates(isActive: boolean) {
  const options = { isActive, fetchPolicy: 'cache-and-network' } as const;
  return {
    likes: useRecord(GET_MYSTERY_LIKES_GAME_STATS, {}, options),
    royal: useRecord(GET_NFT_ROYAL_GAME_CONFIG, {}, options),
    strike: useRecord(GET_LUCKY_STRIKE_GAME_CONFIG, {}, options),
    teller: useRecord(GET_TOKEN_TELLER_GAME_CONFIG, {}, options),
  };
}
