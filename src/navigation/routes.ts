import type {
  BreedingPetDraft,
  LootboxSaleOption,
  LuckyStrikeRoundResult,
  MarketplaceNftDetails,
  Pet,
  PetSummary,
  QuantumSpinGame,
  Rank,
  StakingPlan,
  StakingPlanRequirement,
  TaskHistoryItem,
  TaskReward,
  TokentellerGameHistory,
  UserAchievement,
  VerificationTask,
} from '@/api/types';
import type { TransactionResult } from '@/contracts/transactionResult';
import type { Coin, CoinBalance } from '@/utils/coins';
import type { PaymentOption } from '@/utils/prices';

export const ROUTES = {
  // Main tab bar and tabs
  MAIN: 'Main',
  PLAY: 'Play',
  CHARITY: 'Charity',
  COLLECTION: 'Collection',
  MARKETPLACE: 'Marketplace',
  HOME: 'Home',
  // Mystery Likes
  MYSTERY_LIKES_MAIN: 'MysteryLikesMain',
  HOW_MYSTERY_LIKES_WORK: 'HowMysteryLikesWork',
  WELCOME_HOW_MYSTERY_LIKES_WORK: 'WelcomeHowMysteryLikesWork',
  MYSTERY_LIKES_ACTIVE_ORDERS: 'MysteryLikesActiveOrder',
  MYSTERY_LIKES_HISTORY: 'MysteryLikesHistory',
  MYSTERY_LIKES_CREATE_GAME_WELCOME: 'MysteryLikesCreateGameWelcome',
  MYSTERY_LIKES_CREATE_GAME_INPUT: 'MysteryLikesCreateGameInput',
  MYSTERY_LIKES_CREATE_GAME_SUCCESS: 'MysteryLikesCreateGameSuccess',
  MYSTERY_LIKES_SELECT_RANGE: 'MysteryLikesSelectRange',
  MYSTERY_LIKES_SELECT_RANGE_FINISH: 'MysteryLikesSelectRangeFinish',
  // NFT Evolution
  HOW_NFT_EVOLUTION_WELCOME: 'HowNftEvolutionWelcome',
  NFT_EVOLUTION_WELCOME: 'NftEvolutionWelcome',
  NFT_EVOLUTION_SELECT_PETS: 'NftEvolutionSelectPets',
  NFT_EVOLUTION_CHECKOUT: 'NftEvolutionCheckout',
  NFT_EVOLUTION_SUCCESS: 'NftEvolutionSuccess',
  NFT_EVOLUTION_SELECT_PET: 'NftEvolutionSelectPet',
  NFT_EVOLUTION_MINT_PET: 'NftEvolutionMintPet',
  NFT_EVOLUTION_MINT_PET_SUCCESS: 'NftEvolutionMintPetSuccess',
  // NFT Royal
  HOW_NFT_ROYAL_WORK: 'HowNftRoyalWork',
  WELCOME_HOW_NFT_ROYAL_WORK: 'WelcomeNftRoyalWork',
  NFT_ROYAL_MAIN: 'NftRoyalMain',
  NFT_ROYAL_ACTIVE_ORDERS: 'NftRoyalActiveOrder',
  NFT_ROYAL_CREATE_GAME_WELCOME: 'NftRoyalCreateGameWelcome',
  NFT_ROYAL_GAME_CONFIGURATIONS: 'NftRoyalGameConfigurations',
  NFT_ROYAL_ENTER_COINS_AMOUNT: 'NftRoyalEnterCoinsAmount',
  NFT_ROYAL_CREATE_GAME_SUCCESS: 'NftRoyalCreateGameSuccess',
  NFT_ROYAL_HISTORY: 'NftRoyalHistory',
  NFT_ROYAL_PLAY_GAME: 'NftRoyalPlayGame',
  NFT_ROYAL_GAME_HISTORY: 'NftRoyalGameHistory',
  // Lucky Strike
  WELCOME_LUCKY_STRIKE: 'WelcomeLuckyStrike',
  LUCKY_STRIKE: 'LuckyStrike',
  LUCKY_STRIKE_MAIN: 'LuckyStrikeMain',
  LUCKY_STRIKE_HISTORY: 'LuckyStrikeHistory',
  HOW_LUCKY_STRIKE_WORK: 'HowLuckyStrikeWork',
  LUCKY_STRIKE_ALL_PARTICIPANTS: 'LuckyStrikeAllParticipants',
  LUCKY_STRIKE_WAITING_FOR_RESULT: 'LuckyStrikeWaitingForResult',
  LUCKY_STRIKE_USER_TICKETS: 'LuckyStrikeUserTickets',
  LUCKY_STRIKE_USER_TICKETS_WAIT: 'LuckyStrikeUserTicketsWait',
  LUCKY_STRIKE_ALL_WINNERS: 'LuckyStrikeAllWinners',
  LUCKY_STRIKE_GAME_HISTORY: 'LuckyStrikeGameHistory',
  // Quantum Spin
  WELCOME_QUANTUM_SPIN: 'WelcomeQuantumSpin',
  QUANTUM_SPIN: 'QuantumSpin',
  QUANTUM_SPIN_MAIN: 'QuantumSpinMain',
  QUANTUM_SPIN_HISTORY: 'QuantumSpinHistory',
  HOW_QUANTUM_SPIN_WORK: 'HowQuantumSpinWork',
  QUANTUM_SPIN_GAME_HISTORY: 'QuantumSpinGameHistory',
  QUANTUM_SPIN_PROBABLY_FAIR: 'QuantumSpinProbablyFair',
  QUANTUM_SPIN_PROBABLY_FAIR_HISTORY: 'QuantumSpinProbablyFairHistory',
  // Token Teller
  WELCOME_TOKEN_TELLER: 'WelcomeTokenTeller',
  TOKEN_TELLER: 'TokenTeller',
  TOKEN_TELLER_MAIN: 'TokenTellerMain',
  TOKEN_TELLER_HISTORY: 'TokenTellerHistory',
  HOW_TOKEN_TELLER_WORK: 'HowTokenTellerWork',
  TOKEN_TELLER_CHART: 'TokenTellerChart',
  TOKEN_TELLER_ALL_PARTICIPANTS: 'TokenTellerAllParticipants',
  TOKEN_TELLER_WAITING_FOR_RESULT: 'TokenTellerWaitingForResult',
  TOKEN_TELLER_GAME_HISTORY: 'TokenTellerGameHistory',
  // Administration
  ADMIN_ROOT: 'AdminRoot',
  ADMIN_VERIFY: 'AdminVerify',
  ADMIN_SEND_PUSH_NOTIFICATION: 'AdminSendPushNotification',
  ADMIN_REVERIFICATION: 'AdminReverification',
  ADMIN_BLOCK_USER: 'AdminBlockUser',
  ADMIN_MAINTENANCE_MODE: 'AdminMaintenanceMode',
  ADMIN_ASSIGN_WHITE_LIST: 'AdminAssignWhiteList',
  ADMIN_ASSIGN_ROLE: 'AdminAssignRole',
  ADMIN_NFT_ROYAL_REVOKE_BAN: 'AdminNftRoyaleRevokeBan',
  // Pet minting
  MINT_ROOT: 'MintRoot',
  MINT_PET_RANKS: 'MintPetRanks',
  MINT_PET_SELECT_GENERATION: 'MintPetSelectGeneration',
  MINT_GENERATION_INFO: 'MintGenerationInfo',
  MINT_SELECT_GENERATED_NFT: 'MintSelectGeneratedNft',
  MINT_PET_PICK_PHOTO: 'MintPetPickPhoto',
  MINT_PET_EDIT_PHOTO: 'MintPetEditPhoto',
  MINT_PET_NAME: 'MintPetName',
  MINT_PET_CHECKOUT: 'MintPetCheckout',
  MINT_PET_CHECKOUT_SUCCESS: 'MintPetCheckoutSuccess',
  // Wallet creation and import
  ADD_WALLET_INITIAL: 'AddWalletInitial',
  IMPORT_WALLET: 'ImportWallet',
  CREATE_WALLET_FIRST: 'CreateWalletFirst',
  CREATE_WALLET_PASSPHRASE: 'CreateWalletPassphrase',
  CREATE_WALLET_VERIFICATION: 'CreateWalletVerification',
  CREATE_WALLET_SUCCESS: 'CreateWalletSuccess',
  // Sign-in
  LOGIN: 'Login',
  // Wallet, gaming wallet, rewards and trade
  WALLET_ROOT: 'WalletRoot',
  WALLET_COINS_MAIN: 'WalletCoinsMain',
  WALLET_NFTS_MAIN: 'WalletNFTSMain',
  WALLET_REWARDS_TAB: 'WalletRewardsTab',
  WALLET_COINS_BALANCE: 'WalletCoinsBalance',
  WALLET_COINS_WITHDRAW: 'WalletCoinsWithdraw',
  WALLET_COINS_WITHDRAW_SUCCESS: 'WalletCoinsWithdrawSuccess',
  WALLET_COINS_TRANSACTION_DETAILS: 'WalletCoinsTransactionDetails',
  WALLET_NFTS_LIST: 'WalletNFTSList',
  WALLET_NFTS_WITHDRAW: 'WalletNFTSWithdraw',
  WALLET_NFTS_WITHDRAW_SUCCESS: 'WalletNFTSWithdrawSuccess',
  WALLET_NFTS_TRANSACTION_DETAILS: 'WalletNFTSTransactionDetails',
  WALLET_REWARDS_MAIN: 'WalletRewardsMain',
  WALLET_REWARDS_CLAIM_SUCCESS: 'WalletRewardsClaimSuccess',
  WALLET_REWARDS_TRANSACTION_DETAILS: 'WalletRewardsTransactionDetails',
  WALLET_GAMING_TAB: 'WalletGamingTab',
  WALLET_GAMING_MAIN: 'WalletGamingMain',
  TOP_UP_GAMING_WALLET: 'TopUpGamingWallet',
  TOP_UP_CHECKOUT: 'TopUpCheckoutScreen',
  TOP_UP_SUCCESS: 'TopUpSuccessScreen',
  WITHDRAW_ZLV_SUCCESS: 'WithdrawZlvSuccessScreen',
  WITHDRAW_INPUT_AMOUNT: 'WithdrawInputAmount',
  GAMING_WALLET_TRANSACTION_DETAILS: 'GamingWalletTransactionDetails',
  WALLET_TRADE_MAIN: 'WalletTradeMain',
  WALLET_TRADE_CHART: 'WalletTradeChart',
  WALLET_TRADE_SUCCESS: 'WalletTradeSuccess',
  WALLET_SETTINGS: 'WalletSettings',
  WALLET_SETTINGS_BACKUP: 'WalletSettingsBackup',
  // Staking
  STAKING_WELCOME: 'StakingWelcome',
  STAKING_OPTIONS: 'StakingOptions',
  STAKING_PLANS: 'StakingPlans',
  STAKING_DETAILED_INFO: 'StakingDetailedInfo',
  STAKING_COINS_INPUT: 'StakingCoinsInput',
  STAKING_DAILY_BOOST: 'StakingDailyBoost',
  STAKING_SUCCESS: 'StakingSuccess',
  STAKING_ALREADY: 'StakingAlready',
  UN_STAKING_SUCCESS: 'UnStakingSuccess',
  // Daily tasks
  PLAY_TASKS: 'PlayTasks',
  PLAY_TASKS_ACTIVE: 'PlayTasksActive',
  PLAY_TASKS_HISTORY: 'PlayTasksHistory',
  PLAY_EDIT_NFTS: 'PlayEditNFTs',
  PLAY_TASKS_HISTORY_DETAILS: 'PlayTasksHistoryDetails',
  PLAY_COLLECTED_EXPERIENCE: 'PlayCollectedExperience',
  PLAY_TASK_SUCCESS: 'PlaySuccessScreen',
  // Socialize-to-earn
  SOCIALIZE_TO_EARN_WELCOME_SHARE: 'SocializeToEarnWelcomeShare',
  SOCIALIZE_TO_EARN_SHARE_YOUR_PHOTO: 'SocializeToEarnShareYourPhoto',
  SOCIALIZE_TO_EARN_CREATE_SHARE_PHOTO: 'SocializeToEarnCreateSharePhoto',
  SOCIALIZE_TO_EARN_VERIFY_USER: 'SocializeToEarnVerifyUser',
  SOCIALIZE_TO_EARN_CREATE_SHARE_TEMPLATE: 'SocializeToEarnCreateShareTemplate',
  SOCIALIZE_TO_EARN_VERIFY_USER_ERROR: 'SocializeToEarnVerifyUserError',
  SOCIALIZE_TO_EARN_SHARE_YOUR_PHOTO_SUCCESS: 'SocializeToEarnShareYourPhotoSuccess',
  SOCIALIZE_TO_EARN_WELCOME_VERIFY: 'SocializeToEarnWelcomeVerify',
  SOCIALIZE_TO_EARN_VERIFY_USER_MATCH: 'SocializeToEarnVerifyUserMatch',
  SOCIALIZE_TO_EARN_VERIFY_USER_NOT_FOUND: 'SocializeToEarnVerifyUserNotFound',
  SOCIALIZE_TO_EARN_VERIFY_USER_FAILED: 'SocializeToEarnVerifyUserFailed',
  SOCIALIZE_TO_EARN_VERIFY_USER_ALREADY_COMPLETED: 'SocializeToEarnVerifyUserAlreadyCompleted',
  // Walking task
  MOVE_TO_EARN_WELCOME: 'MoveToEarnWelcome',
  MOVE_TO_EARN_PROGRESS: 'MoveToEarnProgress',
  // Runner-game task
  PLAY_TO_EARN: 'PlayToEarn',
  PLAY_TO_EARN_WELCOME: 'PlayToEarnWelcome',
  PLAY_TO_EARN_PROGRESS: 'PlayToEarnProgress',
  // Charity
  CHARITY_ORGANIZATIONS: 'CharityOrganizations',
  CHARITY_DETAILED_ORGANIZATION: 'CharityDetailedOrganization',
  CHARITY_ORGANIZATION_DONATIONS: 'CharityOrganizationDonations',
  CHARITY_EDIT_SELECTED_ORGANIZATION: 'CharityEditSelectedOrganization',
  CHARITY_EDIT_DETAILED_ORGANIZATION: 'CharityEditDetailedOrganization',
  // Collection and pet care
  COLLECTION_MAIN: 'CollectionMain',
  COLLECTION_DETAILED_PET: 'CollectionDetailedPet',
  COLLECTION_PET_LEVEL_UP_CHECKOUT: 'CollectionPetLevelUpCheckout',
  COLLECTION_PET_LEVEL_UP_SUCCESS: 'CollectionPetLevelUpSuccess',
  COLLECTION_PET_RANK_UP_CHECKOUT: 'CollectionPetRankUpCheckout',
  COLLECTION_PET_RANK_UP_SUCCESS: 'CollectionPetRankUpSuccess',
  COLLECTION_PET_HEAL_UP_CHECKOUT: 'CollectionPetHealUpCheckout',
  COLLECTION_PET_HEAL_UP_SUCCESS: 'CollectionPetHealUpSuccess',
  COLLECTION_MULTIPLE_PETS_HEAL_UP_CHECKOUT: 'CollectionMultiplePetsHealUpCheckout',
  COLLECTION_MULTIPLE_PETS_HEAL_UP_PROCEEDING: 'CollectionMultiplePetsHealUpProceeding',
  COLLECTION_MULTIPLE_PETS_HEAL_UP_SUCCESS: 'CollectionMultiplePetsHealUpSuccess',
  COLLECTION_PET_REVIVE_CHECKOUT: 'CollectionPetReviveCheckout',
  COLLECTION_PET_REVIVE_SUCCESS: 'CollectionPetReviveSuccess',
  COLLECTION_PET_AGE_REVIVE_CHECKOUT: 'CollectionPetAgeReviveCheckout',
  COLLECTION_PET_AGE_REVIVE_SUCCESS: 'CollectionPetAgeReviveSuccess',
  // Profile and settings
  PROFILE_ROOT: 'ProfileRoot',
  PROFILE_MAIN: 'ProfileMain',
  PROFILE_LANGUAGES_SETTINGS: 'ProfileLanguagesSettings',
  PROFILE_NOTIFICATIONS_SETTINGS: 'ProfileNotificationsSettings',
  PROFILE_SOCIAL_ACCOUNTS_SETTINGS: 'ProfileSocialAccountsSettings',
  PROFILE_ACCESSIBILITY_SETTINGS: 'ProfileSocialAccessibilitySettings',
  PROFILE_SOCIAL_MEDIA: 'ProfileSocialMedia',
  // Passcode
  PASSCODE_WELCOME: 'PassCodeWelcome',
  PASSCODE_FACEID: 'PassCodeFaceId',
  PASSCODE_NEW: 'PassCodeNew',
  PASSCODE_CHANGE: 'PassCodeChange',
  PASSCODE_CONFIRM: 'PassCodeConfirm',
  PASSCODE_SUCCESS: 'PassCodeSuccess',
  PASSCODE_SETTINGS: 'PassCodeSettings',
  // Developer screen, rank and energy information
  DEV: 'Dev',
  RANKS_DETAILED_INFO: 'RanksDetailedInfo',
  ENERGY_INFO_SCREEN: 'EnergyInfoScreen',
  // Referrals
  REFERRALS: 'Referrals',
  REFERRALS_ALL: 'ReferralsAll',
  REFERRALS_INVITES: 'ReferralsInvites',
  REFERRALS_INVITE: 'ReferralsInvite',
  // Leaderboards
  LEADERBOARD: 'Leaderboard',
  LEADERBOARD_DAILY_TASKS: 'LeaderboardDailyTasks',
  LEADERBOARD_PVP_GAMES: 'LeaderboardPvpGames',
  // Mystery boxes
  MYSTERY_BOX_MAIN: 'MysteryBoxMain',
  MYSTERY_BOX_PURCHASE_WELCOME: 'MysteryBoxPurchaseWelcome',
  MYSTERY_BOX_PURCHASE: 'MysteryBoxPurchase',
  MYSTERY_BOX_PURCHASE_CHECKOUT: 'MysteryBoxPurchaseCheckout',
  MYSTERY_BOX_PURCHASE_SUCCESS: 'MysteryBoxPurchaseSuccess',
  // How-to screens
  HOW_TO_CHARITY: 'HowToCharity',
  HOW_TO_FEE: 'HowToFee',
  HOW_TO_PLAY: 'HowToPlay',
  HOW_TO_REFERRALS: 'HowToReferrals',
  HOW_TO_AVAILABLE_REWARDS: 'HowToAvailableRewards',
  HOW_TO_LOCKED_REWARDS: 'HowToLockedRewards',
  HOW_TO_SOCIALIZE_TO_EARN: 'HowToSocializeToEarn',
  HOW_TO_VERIFY_USER: 'HowToVerifyUser',
  HOW_TO_PURCHASE_BNB: 'HowToPurchaseBNB',
  HOW_TO_GAMING_AVAILABLE_WALLET: 'HowToGamingAvailableWallet',
  HOW_TO_GAMING_PENDING_WALLET: 'HowToGamingPendingWallet',
  HOW_COMMISSION_FEE: 'HowToCommissionFee',
  HOW_TO_PURCHASE_SPACE_ID: 'HowToPurchaseSpadeId',
  HOW_TO_COLLECTIONS: 'HowToCollections',
  // Onboarding
  MAIN_WALLET_ONBOARDING_SCREEN: 'MainWalletOnBoardingScreen',
  LOGIN_ONBOARDING_SCREEN: 'LoginOnBoardingScreen',
  // Bonus mint ranks
  BONUS_MINT_RANKS_INFO: 'BonusMintRanksInfo',
  BONUS_MINT_RANKS_CAROUSEL: 'BonusMintRanksCarousel',
  // First screens of a new account
  INITIAL_MINT: 'InitialMint',
  INITIAL_REFERRAL: 'InitialReferral',
  // Prompt screens
  YOUR_PETS_ARE_HUNGRY: 'YourPetsAreHungry',
  UPDATE_APP: 'UpdateApp',
  // Achievements
  ACHIEVEMENTS: 'Achievements',
  ACHIEVEMENTS_DETAILS: 'AchievementsDetails',
  // Marketplace
  MARKETPLACE_ACTIVE_ORDERS: 'MarketPlaceActiveOrders',
  MARKETPLACE_MY_PROFILE: 'MarketPlaceMyProfile',
  MARKETPLACE_PROFILE: 'MarketPlaceProfile',
  MARKETPLACE_WELCOME_CREATE_ORDER: 'MarketPlaceWelcomeCreateOrder',
  MARKETPLACE_SELECT_NFT: 'MarketPlaceSelectNft',
  MARKETPLACE_SELECT_NFT_PRICE: 'MarketPlaceSelectNftPrice',
  MARKETPLACE_CREATE_ORDER_SUCCESS: 'MarketPlaceCreateOrderSuccess',
  MARKETPLACE_OVERVIEW_GROUP: 'MarketPlaceOverviewGroup',
  MARKETPLACE_OVERVIEW: 'MarketPlaceOverview',
  MARKETPLACE_OVERVIEW_OWNER_HISTORY: 'MarketPlaceOverviewOwnerHistory',
  MARKETPLACE_DELIST_SUCCESS: 'MarketPlaceDelistSuccess',
  MARKETPLACE_BUY_CHECKOUT: 'MarketPlaceBuyCheckout',
  MARKETPLACE_BUY_SUCCESS: 'MarketPlaceBuySuccess',
} as const;

type RouteKey = keyof typeof ROUTES;
export type RouteName = (typeof ROUTES)[RouteKey];

type Tree = { readonly [Name in RouteKey]?: readonly RouteKey[] };

/** Which screens stand inside another screen's navigator, its first screen first. */
const INSIDE = {
  MAIN: ['HOME', 'PLAY', 'COLLECTION', 'CHARITY', 'LEADERBOARD', 'REFERRALS', 'MARKETPLACE'],
  COLLECTION: ['COLLECTION_MAIN', 'MYSTERY_BOX_MAIN'],
  LEADERBOARD: ['LEADERBOARD_DAILY_TASKS', 'LEADERBOARD_PVP_GAMES'],
  REFERRALS: ['REFERRALS_INVITES', 'REFERRALS_ALL'],
  MARKETPLACE: ['MARKETPLACE_ACTIVE_ORDERS', 'MARKETPLACE_MY_PROFILE'],
  MARKETPLACE_OVERVIEW_GROUP: ['MARKETPLACE_OVERVIEW', 'MARKETPLACE_OVERVIEW_OWNER_HISTORY'],

  WALLET_ROOT: ['WALLET_COINS_MAIN', 'WALLET_NFTS_MAIN', 'WALLET_REWARDS_TAB', 'WALLET_GAMING_TAB'],
  WALLET_REWARDS_TAB: [
    'WALLET_REWARDS_MAIN',
    'HOW_TO_AVAILABLE_REWARDS',
    'HOW_TO_LOCKED_REWARDS',
    'STAKING_WELCOME',
    'STAKING_OPTIONS',
    'STAKING_PLANS',
    'STAKING_DETAILED_INFO',
    'STAKING_COINS_INPUT',
    'STAKING_DAILY_BOOST',
    'STAKING_SUCCESS',
    'UN_STAKING_SUCCESS',
    'STAKING_ALREADY',
    'WALLET_REWARDS_CLAIM_SUCCESS',
    'WALLET_REWARDS_TRANSACTION_DETAILS',
  ],
  WALLET_GAMING_TAB: [
    'WALLET_GAMING_MAIN',
    'TOP_UP_GAMING_WALLET',
    'TOP_UP_CHECKOUT',
    'TOP_UP_SUCCESS',
    'WITHDRAW_ZLV_SUCCESS',
    'WITHDRAW_INPUT_AMOUNT',
    'HOW_TO_GAMING_PENDING_WALLET',
    'GAMING_WALLET_TRANSACTION_DETAILS',
  ],

  MINT_ROOT: [
    'MINT_PET_RANKS',
    'MINT_PET_SELECT_GENERATION',
    'MINT_SELECT_GENERATED_NFT',
    'MINT_GENERATION_INFO',
    'MINT_PET_PICK_PHOTO',
    'MINT_PET_EDIT_PHOTO',
    'MINT_PET_NAME',
    'MINT_PET_CHECKOUT_SUCCESS',
    'MINT_PET_CHECKOUT',
  ],

  PROFILE_ROOT: [
    'PROFILE_MAIN',
    'PROFILE_LANGUAGES_SETTINGS',
    'PROFILE_NOTIFICATIONS_SETTINGS',
    'PROFILE_SOCIAL_ACCOUNTS_SETTINGS',
    'PROFILE_ACCESSIBILITY_SETTINGS',
    'PROFILE_SOCIAL_MEDIA',
    'ADMIN_SEND_PUSH_NOTIFICATION',
    'ADMIN_REVERIFICATION',
    'ADMIN_BLOCK_USER',
    'ADMIN_MAINTENANCE_MODE',
    'ADMIN_ASSIGN_WHITE_LIST',
    'ADMIN_ASSIGN_ROLE',
    'ADMIN_NFT_ROYAL_REVOKE_BAN',
  ],
  ADMIN_ROOT: ['ADMIN_VERIFY'],

  PLAY_TASKS: ['PLAY_TASKS_ACTIVE', 'PLAY_TASKS_HISTORY'],
  PLAY_TO_EARN: ['PLAY_TO_EARN_WELCOME', 'PLAY_TO_EARN_PROGRESS'],

  MYSTERY_LIKES_MAIN: ['MYSTERY_LIKES_ACTIVE_ORDERS', 'MYSTERY_LIKES_HISTORY'],
  NFT_ROYAL_MAIN: ['NFT_ROYAL_ACTIVE_ORDERS', 'NFT_ROYAL_HISTORY'],
  LUCKY_STRIKE: ['LUCKY_STRIKE_MAIN', 'LUCKY_STRIKE_HISTORY'],
  QUANTUM_SPIN: ['QUANTUM_SPIN_MAIN', 'QUANTUM_SPIN_HISTORY'],
  TOKEN_TELLER: ['TOKEN_TELLER_MAIN', 'TOKEN_TELLER_HISTORY'],
} as const satisfies Tree;

const inner = new Map<RouteName, RouteName[]>();
const parents = new Map<RouteName, RouteName>();
for (const [key, keys] of Object.entries(INSIDE)) {
  const parent = ROUTES[key as RouteKey];
  const names = keys.map(name => ROUTES[name]);
  inner.set(parent, names);
  for (const name of names) parents.set(name, parent);
}

/** Names of the screens in a route's own navigator, its first screen first. */
export const screensInside = (name: RouteName): readonly RouteName[] => inner.get(name) ?? [];

/** Names of the screens around a route, outermost first. */
export function parentsOf(name: RouteName): RouteName[] {
  const parent = parents.get(name);
  return parent ? [...parentsOf(parent), parent] : [];
}

type CareCheckout = {
  pet: Pet;
  payments: PaymentOption[];
  /** Where the success screen leads. */
  navigateBackOnUpgrade?: RouteName;
  /** Where the checkout's back button leads. */
  navigateBackFromCheckout?: RouteName;
};
type CareSuccess = {
  pet: Pet;
  /** None when the payment ran nothing on the chain. */
  transactionResult: TransactionResult | null;
  payment: PaymentOption;
  navigateBackOnUpgrade?: RouteName;
};
type HealthPoints = { healthPoints: number };
type RoundId = { id: string };
export type LuckyStrikeTab = typeof ROUTES.LUCKY_STRIKE_MAIN | typeof ROUTES.LUCKY_STRIKE_HISTORY;

/** One of several pets that are fed one after another. */
export type PetHealEntry = {
  pet: Pet;
  /** What was missing when the feeding began. */
  healthToRestore: number;
  state: 'initial' | 'loading' | 'finished' | 'error';
  /** With the price of this pet alone. */
  paymentOption?: PaymentOption;
  /** None when a balance paid. */
  transactionResult?: TransactionResult | null;
};

export type RanksScreenConfig = {
  slug?: string;
  showAll?: boolean;
  selectRank?: boolean;
  paginated?: boolean;
  single?: boolean;
  fromLootBox?: boolean;
};

export type PlayTaskSuccessParams = {
  game: 'MOVE' | 'PLAY' | 'VERIFY' | 'SOCIAL';
  maxEnergy: number;
  /** Nothing when the task failed. */
  earnedEnergy?: number;
  /** None when they aren't known. */
  petExperienceRewards?: readonly TaskReward[] | null;
  walkGame?: { stepsWalked: number; distanceTraveled: string; averageSpeed: string | 0 };
  playGame?: { score: number; savedLives: number; fruitsCollected: number; livesCount: number };
};

/** What a row of a history shows, and its details repeat. */
type HistoryEntry = { type: string; status: string; date: string };

/** One transfer of the player's own wallet: of a coin, or of a pet, which has a `tokenID`. */
export type TransactionDetailsParams = HistoryEntry & {
  addressFrom: string;
  addressTo: string;
  /** In BNB. */
  fee: string;
  explorerUrl: string | null;
} & (
    | { value: string; color: string; coinName: Coin; tokenID?: undefined }
    /** Without `pet` when it has left the player. */
    | { tokenID: string; pet?: Pet }
  );

/** What moved a balance that the server holds. */
export type BalanceEntry = {
  id: string;
  /** As the server names it. */
  type: string;
  /** Below zero if it has left the balance. */
  amountWei: string;
  createdAt: string;
  /** Of a locked reward that becomes free in steps: how much of it is. */
  unlockedWei?: string;
};
/** `isPending` while the wallet hasn't fetched it. */
type BalanceEntryDetails = { entry: BalanceEntry; isPending: boolean };

/** What has reached the wallet from such a balance. */
type PaidOut = { amountWei: string; commissionWei: string; transactionResult: TransactionResult };

/** An offer, or one of the player's own pets. */
type MarketplaceDetails = Pick<MarketplaceNftDetails, 'pet' | 'order' | 'owner'>;
/** The arguments that withdraw the player's own offer. */
type OwnOffer = { cancelTransactionValuesStringified?: string | null };

type BoxChoice = { selectedOption: LootboxSaleOption; allAvailableOptions: LootboxSaleOption[] };

export type WayBack = { navigateBack?: RouteName; params?: object } | undefined;

/** A stake that the player makes: as they have confirmed it. */
export type Staked = {
  plan: Pick<StakingPlan, 'name' | 'color' | 'durationDays'>;
  /** In whole coins, as it was typed; "0" where only the plan changes. */
  amount: string;
  /** By how many percent it raises the rewards, by the server's estimate. */
  boost: number;
  /** What was staked before. */
  beforeWei?: string;
};

type CreatedDuel = { amountWei: string };
/** Whoever plays first has no result to wait for. */
type DuelRound = { isNewCreated?: boolean } | undefined;
type EndedDuel = { fromHistory?: boolean } | undefined;

/** What a screen is opened with; a screen that isn't named here takes nothing. */
type Parameters = {
  [ROUTES.CREATE_WALLET_SUCCESS]: { type?: 'create' | 'import' } | undefined;
  [ROUTES.PASSCODE_CONFIRM]: { change: boolean };

  [ROUTES.MINT_PET_RANKS]: { rank?: Rank | null; skip?: boolean; goNext?: boolean } | undefined;
  [ROUTES.MINT_PET_CHECKOUT_SUCCESS]: {
    transactionResult: TransactionResult | null;
    payment: PaymentOption;
    isFree: boolean;
  };
  [ROUTES.RANKS_DETAILED_INFO]: { screenConfig: RanksScreenConfig };
  [ROUTES.BONUS_MINT_RANKS_INFO]: {
    screenInfo: { mintBonus: NonNullable<Rank['mintBonus']>; slug?: string; withBtn?: boolean };
  };
  [ROUTES.BONUS_MINT_RANKS_CAROUSEL]: { ranks: Rank[] };

  [ROUTES.COLLECTION_DETAILED_PET]: { pet: Pet; navigateBack?: RouteName };
  [ROUTES.COLLECTION_PET_HEAL_UP_CHECKOUT]: CareCheckout & HealthPoints;
  [ROUTES.COLLECTION_PET_HEAL_UP_SUCCESS]: CareSuccess & HealthPoints;
  [ROUTES.COLLECTION_PET_LEVEL_UP_CHECKOUT]: CareCheckout;
  [ROUTES.COLLECTION_PET_LEVEL_UP_SUCCESS]: CareSuccess;
  [ROUTES.COLLECTION_PET_RANK_UP_CHECKOUT]: CareCheckout;
  [ROUTES.COLLECTION_PET_RANK_UP_SUCCESS]: CareSuccess;
  [ROUTES.COLLECTION_PET_REVIVE_CHECKOUT]: CareCheckout;
  [ROUTES.COLLECTION_PET_REVIVE_SUCCESS]: CareSuccess;
  [ROUTES.COLLECTION_PET_AGE_REVIVE_CHECKOUT]: CareCheckout;
  [ROUTES.COLLECTION_PET_AGE_REVIVE_SUCCESS]: CareSuccess;
  [ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_PROCEEDING]: {
    pets: Pet[];
    /** What the player has confirmed for each of the pets, in their order. */
    prices: PaymentOption[];
  };
  [ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_SUCCESS]: { results: PetHealEntry[]; payment: PaymentOption };

  [ROUTES.WALLET_COINS_BALANCE]: { balance: CoinBalance };
  [ROUTES.WALLET_COINS_TRANSACTION_DETAILS]: { transaction: TransactionDetailsParams };
  [ROUTES.WALLET_COINS_WITHDRAW]: { balance: CoinBalance };
  [ROUTES.WALLET_COINS_WITHDRAW_SUCCESS]: {
    transactionValue: string;
    transactionCoin: Coin;
    balance: CoinBalance;
    addressTo: string;
    transactionResult: TransactionResult;
  };
  /** The pet, or the name of one. */
  [ROUTES.WALLET_NFTS_WITHDRAW]: { pet: Pet | string };
  [ROUTES.WALLET_NFTS_WITHDRAW_SUCCESS]: {
    pet: Pet;
    addressFrom: string;
    addressTo: string;
    transactionResult: TransactionResult;
  };
  [ROUTES.WALLET_NFTS_TRANSACTION_DETAILS]: { transaction: TransactionDetailsParams };
  /** The coin to give. */
  [ROUTES.WALLET_TRADE_MAIN]: { balance?: CoinBalance } | undefined;
  [ROUTES.WALLET_TRADE_CHART]: { from: Coin; to: Coin };
  [ROUTES.WALLET_TRADE_SUCCESS]: {
    /** The side whose amount was an estimate. */
    estimate: 'from' | 'to';
    from: string;
    to: string;
    fee: string;
    totalSummary: string;
    explorerUrl: string;
  };

  [ROUTES.WALLET_REWARDS_MAIN]: { filter?: string } | undefined;
  [ROUTES.WALLET_REWARDS_CLAIM_SUCCESS]: PaidOut;
  [ROUTES.WALLET_REWARDS_TRANSACTION_DETAILS]: BalanceEntryDetails;
  [ROUTES.HOW_TO_AVAILABLE_REWARDS]: { slide?: number } | undefined;
  /** Opened by a game that waits for the money. */
  [ROUTES.TOP_UP_GAMING_WALLET]: { isForGame?: boolean } | undefined;
  [ROUTES.TOP_UP_CHECKOUT]: { amount: string; isForGame?: boolean };
  [ROUTES.TOP_UP_SUCCESS]: { amount: string; transactionResult: TransactionResult; isForGame?: boolean };
  [ROUTES.WITHDRAW_ZLV_SUCCESS]: PaidOut;
  [ROUTES.GAMING_WALLET_TRANSACTION_DETAILS]: BalanceEntryDetails;

  [ROUTES.MARKETPLACE_PROFILE]: { walletAddress: string };
  [ROUTES.MARKETPLACE_SELECT_NFT_PRICE]: { pet: PetSummary };
  [ROUTES.MARKETPLACE_CREATE_ORDER_SUCCESS]: {
    pet: PetSummary;
    price: string;
    commission: string;
    transactionResult: TransactionResult | null;
    /** In ZLV, when the pet was offered before for another price. */
    earlierPrice?: string;
  };
  /** Names its page: one that is pushed isn't told from those that are open. */
  [ROUTES.MARKETPLACE_OVERVIEW_GROUP]: {
    screen: typeof ROUTES.MARKETPLACE_OVERVIEW;
    params: OwnOffer & { petId: string };
  };
  [ROUTES.MARKETPLACE_OVERVIEW]: OwnOffer & { petId: string };
  [ROUTES.MARKETPLACE_OVERVIEW_OWNER_HISTORY]: OwnOffer & MarketplaceDetails & { isOwner: boolean };
  [ROUTES.MARKETPLACE_DELIST_SUCCESS]: { petName: string; petImg: string; transactionResult: TransactionResult | null };
  [ROUTES.MARKETPLACE_BUY_CHECKOUT]: MarketplaceDetails;
  [ROUTES.MARKETPLACE_BUY_SUCCESS]: Pick<MarketplaceDetails, 'pet' | 'owner'> & {
    total: string;
    transactionResult: TransactionResult;
  };

  [ROUTES.MYSTERY_BOX_PURCHASE]: Partial<BoxChoice> | undefined;
  [ROUTES.MYSTERY_BOX_PURCHASE_CHECKOUT]: BoxChoice;
  [ROUTES.MYSTERY_BOX_PURCHASE_SUCCESS]: {
    /** None when the store or a balance was charged. */
    transactionResult: TransactionResult | null;
    payment: PaymentOption;
    amount: number;
  };

  [ROUTES.MYSTERY_LIKES_CREATE_GAME_SUCCESS]: CreatedDuel;
  [ROUTES.MYSTERY_LIKES_SELECT_RANGE]: DuelRound;
  [ROUTES.MYSTERY_LIKES_SELECT_RANGE_FINISH]: EndedDuel;
  [ROUTES.NFT_ROYAL_CREATE_GAME_SUCCESS]: CreatedDuel;
  [ROUTES.NFT_ROYAL_PLAY_GAME]: DuelRound;
  [ROUTES.NFT_ROYAL_GAME_HISTORY]: EndedDuel;

  /** A round to grab tickets for. */
  [ROUTES.LUCKY_STRIKE_MAIN]: { game?: string } | undefined;
  [ROUTES.LUCKY_STRIKE_HISTORY]: { game?: string } | undefined;
  [ROUTES.LUCKY_STRIKE_ALL_PARTICIPANTS]: RoundId;
  /** With the tab that sells more tickets. */
  [ROUTES.LUCKY_STRIKE_WAITING_FOR_RESULT]: RoundId & { routeBack: LuckyStrikeTab };
  [ROUTES.LUCKY_STRIKE_USER_TICKETS]: RoundId;
  [ROUTES.LUCKY_STRIKE_USER_TICKETS_WAIT]: RoundId & { endDate: string };
  /** Opened on the details for who looks back. */
  [ROUTES.LUCKY_STRIKE_GAME_HISTORY]: RoundId & { game: LuckyStrikeRoundResult; force?: boolean };

  /** A round to stake in. */
  [ROUTES.TOKEN_TELLER_MAIN]: { game?: string } | undefined;
  [ROUTES.TOKEN_TELLER_CHART]: { coin1: Coin; coin2: Coin };
  [ROUTES.TOKEN_TELLER_ALL_PARTICIPANTS]: RoundId;
  [ROUTES.TOKEN_TELLER_WAITING_FOR_RESULT]: RoundId;
  /** Opened on the details for who looks back. */
  [ROUTES.TOKEN_TELLER_GAME_HISTORY]: RoundId & { game: TokentellerGameHistory; force?: boolean };

  [ROUTES.QUANTUM_SPIN_GAME_HISTORY]: { data: QuantumSpinGame };
  [ROUTES.QUANTUM_SPIN_PROBABLY_FAIR_HISTORY]: { history: readonly Pick<QuantumSpinGame, 'id' | 'hash' | 'date'>[] };

  /** Of a pet that was bred and not yet minted; `isNew` when that was only now. */
  [ROUTES.NFT_EVOLUTION_SUCCESS]: { id: string; isNew?: boolean };
  [ROUTES.NFT_EVOLUTION_MINT_PET]: { id: string };
  [ROUTES.NFT_EVOLUTION_MINT_PET_SUCCESS]: {
    pet: Pick<BreedingPetDraft, 'name' | 'rank' | 'imageUrl'>;
    payment: PaymentOption;
    transactionResult: TransactionResult | null;
  };

  [ROUTES.HOW_TO_PLAY]: { canStart: boolean };
  [ROUTES.HOW_TO_REFERRALS]: { direct: number; inDirect: number };
  [ROUTES.HOW_TO_GAMING_AVAILABLE_WALLET]: { withButton?: boolean } | undefined;
  [ROUTES.UPDATE_APP]: { reset?: boolean } | undefined;

  [ROUTES.PLAY_TASKS_ACTIVE]: { success?: boolean | null } | undefined;
  [ROUTES.PLAY_TASK_SUCCESS]: PlayTaskSuccessParams;
  [ROUTES.PLAY_TASKS_HISTORY_DETAILS]: { item: TaskHistoryItem };
  [ROUTES.PLAY_COLLECTED_EXPERIENCE]: { pets: Pet[] };
  [ROUTES.PLAY_TO_EARN_WELCOME]: { status?: boolean } | undefined;
  [ROUTES.MOVE_TO_EARN_PROGRESS]: { permissions: { pedometer: boolean } };
  [ROUTES.SOCIALIZE_TO_EARN_CREATE_SHARE_PHOTO]: { uri: string; type: string | null };
  [ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER]: { petId?: string } | undefined;
  [ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER_MATCH]: { currentSubtask: VerificationTask | null };

  [ROUTES.STAKING_WELCOME]: WayBack;
  [ROUTES.STAKING_ALREADY]: WayBack;
  /** With both a coin and a plan, the player is led on to the amount. */
  [ROUTES.STAKING_OPTIONS]: (NonNullable<WayBack> & { type?: string; plan?: StakingPlanRequirement }) | undefined;
  [ROUTES.STAKING_PLANS]: { plan?: StakingPlanRequirement } | undefined;
  [ROUTES.STAKING_SUCCESS]: { transactionResult: TransactionResult; staked: Staked };
  [ROUTES.UN_STAKING_SUCCESS]: { transactionResult: TransactionResult };

  [ROUTES.ACHIEVEMENTS_DETAILS]: { achievement: UserAchievement };
  [ROUTES.REFERRALS_INVITES]: { refId?: string | null } | undefined;
  [ROUTES.CHARITY_DETAILED_ORGANIZATION]: { charity: string };
  [ROUTES.CHARITY_ORGANIZATION_DONATIONS]: { charity: string };
  [ROUTES.CHARITY_EDIT_DETAILED_ORGANIZATION]: { charity: string };
};

export type RouteParams = { [Name in RouteName]: Name extends keyof Parameters ? Parameters[Name] : undefined };
