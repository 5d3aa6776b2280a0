import { LUCKY_STRIKE_GAME_DURATION, MYSTERY_GAMES } from '@/api/enums';
import { type RouteName, ROUTES } from '@/navigation/routes';
import type { GameId } from '@/providers/MysteryGamesProvider/games';
import { maxParticipants } from './maxParticipants';
import type { Arcade } from './useGamesBlock';

type GameCard = {
  /** Where its players begin. */
  welcome: RouteName;
  /** Who is playing or waits for somebody. */
  countPlayers?: (arcade: Arcade) => string | undefined;
  /** Fetches what the first screen can't do without; answers nothing after a failure, which has been told. */
  prepare?: (arcade: Arcade) => Promise<unknown>;
  /** A duel goes on in its round, which stands above the lobby. */
  duel?: { lobby: RouteName; round: RouteName; isUnfinished: (arcade: Arcade) => boolean };
};

/** The games that have screens. Any other is announced as coming soon. */
export const gameCards: Partial<Record<GameId, GameCard>> = {
  [MYSTERY_GAMES.mysteryLikes]: {
    welcome: ROUTES.WELCOME_HOW_MYSTERY_LIKES_WORK,
    countPlayers: ({ mysteryLikesGameStats }) => String(mysteryLikesGameStats?.activeGamesCount ?? 0),
    duel: {
      lobby: ROUTES.MYSTERY_LIKES_MAIN,
      round: ROUTES.MYSTERY_LIKES_SELECT_RANGE,
      isUnfinished: ({ mysteryLikesPendingGame }) => mysteryLikesPendingGame !== undefined,
    },
  },
  [MYSTERY_GAMES.nftEvolution]: {
    welcome: ROUTES.NFT_EVOLUTION_WELCOME,
    prepare: ({ getBreedingRanksStats }) => getBreedingRanksStats(),
  },
  [MYSTERY_GAMES.nftRoyal]: {
    welcome: ROUTES.WELCOME_HOW_NFT_ROYAL_WORK,
    countPlayers: ({ nftRoyaleGameConfig }) => String(nftRoyaleGameConfig?.activeGamesCount ?? 0),
    duel: {
      lobby: ROUTES.NFT_ROYAL_MAIN,
      round: ROUTES.NFT_ROYAL_PLAY_GAME,
      isUnfinished: ({ nftRoyalCurrentGame }) => nftRoyalCurrentGame !== undefined,
    },
  },
  [MYSTERY_GAMES.luckyStrike]: {
    welcome: ROUTES.WELCOME_LUCKY_STRIKE,
    countPlayers({ games, luckyStrikeConfig }) {
      const strike = games?.find(({ type }) => type === MYSTERY_GAMES.luckyStrike);
      if (!strike) return undefined;
      return `${strike.playersCount} / ${maxParticipants(luckyStrikeConfig?.gameTypes, LUCKY_STRIKE_GAME_DURATION.FiveMinute)}`;
    },
  },
  [MYSTERY_GAMES.quantumSpin]: {
    welcome: ROUTES.WELCOME_QUANTUM_SPIN,
    // It opens with the prizes that are known.
    prepare: ({ fetchQuantumSpinGamePrizes }) => fetchQuantumSpinGamePrizes().then(() => true),
  },
  [MYSTERY_GAMES.tokenteller]: { welcome: ROUTES.WELCOME_TOKEN_TELLER },
};
