import { MYSTERY_GAMES, type ValueOf } from '@/api/enums';
import { type RouteName, ROUTES } from '@/navigation/routes';

export type GameId = ValueOf<typeof MYSTERY_GAMES>;

type Game = {
  id: GameId;
  /** The same in both themes. */
  color: string;
  /** Where its players begin. */
  welcome: RouteName;
  /** Tells again how it works. */
  explainer: RouteName;
  main: RouteName;
  /** Its main screen and its history stand side by side; this is what the former is called there. */
  mainTab?: 'ORDERS' | 'ROUNDS' | 'WHEEL';
  history?: RouteName;
  /** Where an unfinished game goes on. */
  round?: typeof ROUTES.MYSTERY_LIKES_SELECT_RANGE | typeof ROUTES.NFT_ROYAL_PLAY_GAME;
};

const games: Record<GameId, Omit<Game, 'id'>> = {
  [MYSTERY_GAMES.mysteryLikes]: {
    color: '#8099FF',
    welcome: ROUTES.WELCOME_HOW_MYSTERY_LIKES_WORK,
    explainer: ROUTES.HOW_MYSTERY_LIKES_WORK,
    main: ROUTES.MYSTERY_LIKES_ACTIVE_ORDERS,
    mainTab: 'ORDERS',
    history: ROUTES.MYSTERY_LIKES_HISTORY,
    round: ROUTES.MYSTERY_LIKES_SELECT_RANGE,
  },
  [MYSTERY_GAMES.nftEvolution]: {
    color: '#D5A881',
    welcome: ROUTES.NFT_EVOLUTION_WELCOME,
    explainer: ROUTES.HOW_NFT_EVOLUTION_WELCOME,
    main: ROUTES.NFT_EVOLUTION_SELECT_PETS,
  },
  [MYSTERY_GAMES.nftRoyal]: {
    color: '#A1BF69',
    welcome: ROUTES.WELCOME_HOW_NFT_ROYAL_WORK,
    explainer: ROUTES.HOW_NFT_ROYAL_WORK,
    main: ROUTES.NFT_ROYAL_ACTIVE_ORDERS,
    mainTab: 'ORDERS',
    history: ROUTES.NFT_ROYAL_HISTORY,
    round: ROUTES.NFT_ROYAL_PLAY_GAME,
  },
  [MYSTERY_GAMES.luckyStrike]: {
    color: '#F08975',
    welcome: ROUTES.WELCOME_LUCKY_STRIKE,
    explainer: ROUTES.HOW_LUCKY_STRIKE_WORK,
    main: ROUTES.LUCKY_STRIKE_MAIN,
    mainTab: 'ROUNDS',
    history: ROUTES.LUCKY_STRIKE_HISTORY,
  },
  [MYSTERY_GAMES.quantumSpin]: {
    color: '#9683FC',
    welcome: ROUTES.WELCOME_QUANTUM_SPIN,
    explainer: ROUTES.HOW_QUANTUM_SPIN_WORK,
    main: ROUTES.QUANTUM_SPIN_MAIN,
    mainTab: 'WHEEL',
    history: ROUTES.QUANTUM_SPIN_HISTORY,
  },
  [MYSTERY_GAMES.tokenteller]: {
    color: '#6BC79B',
    welcome: ROUTES.WELCOME_TOKEN_TELLER,
    explainer: ROUTES.HOW_TOKEN_TELLER_WORK,
    main: ROUTES.TOKEN_TELLER_MAIN,
    mainTab: 'ROUNDS',
    history: ROUTES.TOKEN_TELLER_HISTORY,
  },
};

/** The games against other players, in the order in which they are offered. */
export const allGamesData: readonly Game[] = (Object.keys(games) as GameId[]).map(id => ({ id, ...games[id] }));

export const gameOf = (id: GameId): Game => allGamesData.find(game => game.id === id)!;
