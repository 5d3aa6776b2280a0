import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  type GET_BREEDING_RANKS_STATS,
  GET_MYSTERY_LIKES_GAME_STATS,
  GET_NFT_ROYAL_GAME_CONFIG,
} from '@/api/documents/duels';
import {
  GET_LUCKY_STRIKE_GAME_CONFIG,
  GET_QUANTUM_SPIN_GAME_PRIZES,
  GET_TOKEN_TELLER_GAME_CONFIG,
} from '@/api/documents/rounds';
import type { ResultOf } from '@/api/graphql';
import type { MysteryLikesGame, NftRoyaleGame, QuantumSpinPrize } from '@/api/types';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useOwnState } from '@/providers/loaders/useOwnState';
import { useRecord } from '@/providers/loaders/useRecord';
import { useStoredState } from '@/providers/loaders/useStoredState';

type BreedingRanksStats = ResultOf<typeof GET_BREEDING_RANKS_STATS>['breedingRanksStats'];

/** Figures or rules that the server keeps for a game; loaded once somebody plays. */
function useGameRecord<Data>(query: TypedDocumentNode<Data, OperationVariables>, isActive: boolean) {
  const { data, isLoading, isRefreshing, visit, refresh } = useRecord(query, {}, { isActive });
  return {
    data,
    isLoading,
    isRefreshing,
    /** For a screen that comes to the front, or for a player who pulls it. Never rejects. */
    load: (isFirstLoad: boolean) => (isFirstLoad ? visit() : refresh()),
  };
}

/** What more than one screen of a game needs. What a player has begun ends with the session. */
export function useGamesState(playerId: string | undefined) {
  const isActive = playerId !== undefined;
  const likes = useGameRecord(GET_MYSTERY_LIKES_GAME_STATS, isActive);
  const royal = useGameRecord(GET_NFT_ROYAL_GAME_CONFIG, isActive);
  const strike = useGameRecord(GET_LUCKY_STRIKE_GAME_CONFIG, isActive);
  const teller = useGameRecord(GET_TOKEN_TELLER_GAME_CONFIG, isActive);

  const prizes = useRecord(
    GET_QUANTUM_SPIN_GAME_PRIZES,
    {},
    { isActive: false, onError: failure => errorsHandler(failure) },
  );
  const [quantumSpinGamePrizes, setQuantumSpinGamePrizes] = useStoredState<QuantumSpinPrize[] | null>(
    'MysteryGamesProvider.quantumSpinGamePrizes',
    null,
  );
  const [breedingRanksStats, setBreedingRanksStats] = useStoredState<BreedingRanksStats | null>(
    'MysteryGamesProvider.breedingRanksStats',
    null,
  );

  const [currentMysteryLikesGameId, setCurrentMysteryLikesGameId] = useOwnState(playerId, '');
  const [mysteryLikesPendingGame, setMysteryLikesPendingGame] = useOwnState<MysteryLikesGame | undefined>(
    playerId,
    undefined,
  );
  const [nftRoyalCurrentGame, setNftRoyalCurrentGame] = useOwnState<NftRoyaleGame | undefined>(playerId, undefined);

  return {
    mysteryLikesGameStats: likes.data?.mysteryLikesGameStats,
    mysteryLikesGameStatsLoading: likes.isLoading,
    mysteryLikesGameStatsRefreshLoading: likes.isRefreshing,
    getMysteryLikesGameStats: likes.load,

    nftRoyaleGameConfig: royal.data?.nftRoyaleGameConfig,
    nftRoyaleGameConfigLoading: royal.isLoading,
    nftRoyaleGameConfigRefresh: royal.isRefreshing,
    getNftRoyaleGameConfig: royal.load,

    luckyStrikeConfig: strike.data?.luckyStrikeGameConfig,
    luckyStrikeConfigLoading: strike.isLoading,
    luckyStrikeConfigRefreshLoading: strike.isRefreshing,
    getLuckyStrikeConfig: strike.load,

    tokenTellerConfig: teller.data?.tokentellerGameConfig,
    tokenTellerConfigLoading: teller.isLoading,
    tokenTellerConfigRefreshLoading: teller.isRefreshing,
    getTokenTellerConfig: teller.load,

    quantumSpinGamePrizes,
    loadingQuantumSpinGamePrizes: prizes.isRefreshing,
    /** Never rejects, and leaves the known prizes after a failure. */
    async fetchQuantumSpinGamePrizes() {
      const answer = await prizes.refresh();
      if (answer?.quantumSpinGamePrizes.length) setQuantumSpinGamePrizes(answer.quantumSpinGamePrizes);
    },

    breedingRanksStats,
    setBreedingRanksStats,

    /** The duels that wait for the player's turn. */
    currentMysteryLikesGameId,
    setCurrentMysteryLikesGameId,
    mysteryLikesPendingGame,
    setMysteryLikesPendingGame,
    nftRoyalCurrentGame,
    setNftRoyalCurrentGame,
  };
}
