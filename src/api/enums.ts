import type { introspection_types as Types } from './graphql-env';

/** The values of one of the enumerations below: `ValueOf<typeof GAME_DIFFICULTY>`. */
export type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/** The values that the schema gives to an enumeration: what lacks one, or has another, doesn't pass the check. */
type Schema<Name extends 'MysteryGameType' | 'ZlvWalletTransactionType'> = Types[Name]['enumValues'];

// Values travel to the server and back, and are the keys of many texts: compare values, never keys.

export const GAME_ITERATION_STATUS = {
  PENDING: 'PENDING',
  FAILED: 'FAILED',
  COMPLETED: 'COMPLETED',
} as const;

/** Decided on the phone: which rewards arrived since the last visit. */
export const DAILY_REWARD_STATUS = {
  Bonus: 'Bonus',
  Daily: 'Daily',
  Both: 'Both',
  Unknown: 'Unknown',
} as const;

/** The two rows of the gaming balance. */
export const GAMING_WALLET = {
  available: 'AvailableWallet',
  pending: 'PendingWallet',
} as const;

export type GamingEntry = Schema<'ZlvWalletTransactionType'>;

/** What moves the gaming balance, in the order in which its history offers them. */
export const ZLV_WALLET_TRANSACTIONS = {
  /** No filter: the server never sees it. */
  All: 'All',
  Deposit: 'Deposit',
  Withdraw: 'Withdraw',
  DepositBonus: 'DepositBonus',
  MysteryLikesGameWin: 'MysteryLikesGameWin',
  MysteryLikesGamePayment: 'MysteryLikesGamePayment',
  MysteryLikesGameDraw: 'MysteryLikesGameDraw',
  Breeding: 'Breeding',
  NftRoyaleGameWin: 'NftRoyaleGameWin',
  NftRoyaleGamePayment: 'NftRoyaleGamePayment',
  NftRoyaleGameDraw: 'NftRoyaleGameDraw',
  NftRoyaleGameFee: 'NftRoyaleGameFee',
  NftRoyaleGameRefund: 'NftRoyaleGameRefund',
  LuckyStrikeGameWin: 'LuckyStrikeGameWin',
  LuckyStrikeGamePayment: 'LuckyStrikeGamePayment',
  QuantumSpin: 'QuantumSpin',
  QuantumSpinReward: 'QuantumSpinReward',
  TokentellerGamePredictWin: 'TokentellerGamePredictWin',
  TokentellerGamePredict: 'TokentellerGamePredict',
  TokentellerGamePredictFee: 'TokentellerGamePredictFee',
  TokentellerGamePredictRefund: 'TokentellerGamePredictRefund',
  GamesTurnoverReward: 'GamesTurnoverReward',
  MysteryLikesGameRefund: 'MysteryLikesGameRefund',
  MysteryLikesGameFee: 'MysteryLikesGameFee',
  MysteryLikesGameDirectReferralBonus: 'MysteryLikesGameDirectReferralBonus',
  MysteryLikesGameIndirectReferralBonus: 'MysteryLikesGameIndirectReferralBonus',
  DirectReferralDepositBonus: 'DirectReferralDepositBonus',
  IndirectReferralDepositBonus: 'IndirectReferralDepositBonus',
  RevertWithdraw: 'RevertWithdraw',
} as const satisfies { All: 'All' } & { [Type in GamingEntry]: Type };

export const MARKETPLACE_PET_TYPE = {
  AISystem: 'AISystem',
  FromPhoto: 'FromPhoto',
  Alive: 'Alive',
  Dead: 'Dead',
} as const;

export const MARKETPLACE_ORDERS_SORT_OPTION = {
  FromLowestPrice: 'FromLowestPrice',
  FromHighestPrice: 'FromHighestPrice',
  RecentlyListed: 'RecentlyListed',
  EndingSoon: 'EndingSoon',
} as const;

/** The filter that a chip above the search results stands for. */
export const MARKETPLACE_TAGS_TYPES = {
  MARKETPLACE_PET_TYPE: 'MARKETPLACE_PET_TYPE',
  MARKETPLACE_ORDERS_SORT_OPTION: 'MARKETPLACE_ORDERS_SORT_OPTION',
  MARKETPLACE_RANKS: 'MARKETPLACE_RANKS',
} as const;

export const MYSTERY_GAMES = {
  mysteryLikes: 'MysteriousLikes',
  nftRoyal: 'NftRoyale',
  nftEvolution: 'Breeding',
  luckyStrike: 'LuckyStrike',
  quantumSpin: 'QuantumSpin',
  tokenteller: 'Tokenteller',
} as const satisfies Record<string, Schema<'MysteryGameType'>>;

export const ACTIVE_ORDER_LIST = {
  Newest: 'Newest',
  Oldest: 'Oldest',
  Highest: 'Highest',
  Lowest: 'Lowest',
} as const;

export const activeOrderFilterConfig = {
  defaultFilter: ACTIVE_ORDER_LIST.Newest,
  filters: Object.values(ACTIVE_ORDER_LIST),
};

export const MYSTERY_LIKES_STATUS = {
  Lost: 'Lost',
  Won: 'Won',
  Draw: 'Draw',
  /** Nobody joined: the stake went back. */
  Refund: 'Refund',
  WaitingForMyself: 'WaitingForMyself',
  WaitingForOpponent: 'WaitingForOpponent',
} as const;

export const MysteryGamesStatus = { Won: 'Won', Lost: 'Lost' } as const;

export const GAME_DIFFICULTY = { Hard: 'Hard', Medium: 'Medium', Easy: 'Easy' } as const;

/** What the two players compete for. */
export const NFT_ROYAL_GAME_MODE = { Score: 'Score', Fruit: 'Fruits' } as const;

export const NFT_ROYAL_GAME_HISTORY_STATUS = MYSTERY_LIKES_STATUS;

/** Also the titles of the messages by which the runner page tells them. */
export const NFT_ROYAL_GAME_EVENT = {
  Start: 'start',
  CactusCollided: 'obstacle-collided',
  CactusAvoided: 'obstacle-avoided',
  FruitCollided: 'fruit-collected',
  FruitAvoided: 'fruit-avoided',
  Finish: 'end',
} as const;

/** Which unfinished games the Home tab offers to continue. */
export const MYSTERY_GAMES_CONTINUE_BANNER_RENDER_TYPE = { MLG: 'MLG', ROYAL: 'ROYAL', BOTH: 'BOTH' } as const;

export const LUCKY_STRIKE_GAME_DURATION = { FiveMinute: 'FiveMinute', Hourly: 'Hourly' } as const;

export const LUCKY_STRIKE_GAMES_STATUS = { Lost: 'Lost', Won: 'Won', WaitingForResults: 'WaitingForResults' } as const;

export const TOKEN_TELLER_GAME_STATUS = {
  /** Open to join. */
  Pending: 'Pending',
  /** Running. */
  Closed: 'Closed',
  Completed: 'Completed',
  Refund: 'Refund',
} as const;

export const TOKEN_TELLER_GAME_PREDICTION_DIRECTION = { Up: 'Up', Down: 'Down', Equal: 'Equal' } as const;

export const TOKEN_TELLER_HISTORY_GAMES_STATUS = {
  Lost: 'Lost',
  Won: 'Won',
  WaitingForResults: 'WaitingForResults',
  Refund: 'Refund',
} as const;

/** Why a moderator has rejected a post; the keys are the ends of text keys. */
export const moderationRejectReasonsStatuses = {
  notEnoughFollowers: 'NOT_ENOUGH_FOLLOWERS',
  petIdNotFound: 'PET_ID_NOT_FOUND',
  petIdIncorrectPosition: 'PET_ID_INCORRECT_POSITION',
  userNotFound: 'USER_NOT_FOUND',
} as const;
