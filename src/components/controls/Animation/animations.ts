type Load = () => Promise<{ default: object }>;

/** The prepared animations: each is fetched when it first shows, and plays at its own speed. */
export const animations = {
  start: { load: () => import('@assets/animations/start.json'), speed: 0.25 },
  dancing: { load: () => import('@assets/animations/dancing.json'), speed: 0.25 },
  running: { load: () => import('@assets/animations/running.json'), speed: 0.9 },
  cry: { load: () => import('@assets/animations/cry.json'), speed: 0.3 },
  maintenance: { load: () => import('@assets/animations/maintenance.json'), speed: 0.5 },
  money: { load: () => import('@assets/animations/money.json'), speed: 0.5 },
  joinGame: { load: () => import('@assets/animations/joinGame.json'), speed: 0.99 },
  nftRoyalLoading: { load: () => import('@assets/animations/nftRoyalLoading.json'), speed: 0.99 },
  MysteriousLikes: { load: () => import('@assets/animations/pvpGames/mysteryLikes.json'), speed: 0.99 },
  Breeding: { load: () => import('@assets/animations/pvpGames/nftEvolution.json'), speed: 0.99 },
  NftRoyale: { load: () => import('@assets/animations/pvpGames/nftRoyal.json'), speed: 0.99 },
  LuckyStrike: { load: () => import('@assets/animations/pvpGames/luckyStrike.json'), speed: 0.99 },
  QuantumSpin: { load: () => import('@assets/animations/pvpGames/quantumSpin.json'), speed: 0.99 },
  Tokenteller: { load: () => import('@assets/animations/pvpGames/tokenteller.json'), speed: 0.99 },
  Won: { load: () => import('@assets/animations/won.json'), speed: 0.99 },
  Lost: { load: () => import('@assets/animations/lost.json'), speed: 0.99 },
  Draw: { load: () => import('@assets/animations/draw.json'), speed: 0.99 },
  Refund: { load: () => import('@assets/animations/refundTokenTeller.json'), speed: 0.99 },
  WaitingForOpponent: { load: () => import('@assets/animations/waitingForOpponent.json'), speed: 0.99 },
  bottleBreed: { load: () => import('@assets/animations/bottleBreed.json'), speed: 0.99 },
  dnaBreed: { load: () => import('@assets/animations/dnaBreed.json'), speed: 0.99 },
  penBreed: { load: () => import('@assets/animations/penBreed.json'), speed: 0.99 },
  FruitSlasher: { load: () => import('@assets/animations/FruitSlasher.json'), speed: 0.99 },
  Ghostrider: { load: () => import('@assets/animations/Ghostrider.json'), speed: 0.99 },
  MoneyBag: { load: () => import('@assets/animations/MoneyBag.json'), speed: 0.99 },
  LuckyStroke: { load: () => import('@assets/animations/LuckyStroke.json'), speed: 0.99 },
  LoyalFighter: { load: () => import('@assets/animations/LoyalFighter.json'), speed: 0.99 },
  UndercoverMillionaire: { load: () => import('@assets/animations/UndercoverMillionaire.json'), speed: 0.99 },
  LeaderboardMaster: { load: () => import('@assets/animations/LeaderboardMaster.json'), speed: 0.99 },
  WaitingForOpponentLuckyStrike: {
    load: () => import('@assets/animations/waitingForOpponentLuckyStrike.json'),
    speed: 0.99,
  },
  TokenTellerRoundComing: { load: () => import('@assets/animations/tokenTellerRoundComing.json'), speed: 0.99 },
  TokenTellerRoundLive: { load: () => import('@assets/animations/tokenTellerRoundLive.json'), speed: 0.99 },
} satisfies Record<string, { load: Load; speed: number }>;

export type AnimationName = keyof typeof animations;
