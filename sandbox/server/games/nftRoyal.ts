import { createDecipheriv, createHash, randomUUID } from 'node:crypto';
import { enterGaming } from '../ledger';
import { othersOf, portrait } from '../others';
import { many, one, paged, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, type Player, signedIn, type State, timestamp } from '../state';
import type { Api, Resolvers } from '../types';
import { type Offer, offers, ordered, type OrderedPaging, payOut, take, total } from './duels';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };

type Rules = Pick<Api<'NftRoyaleGame'>, 'mode' | 'complexity' | 'livesCount'>;

type RoyalGame = {
  opponentUsername?: string;
  myFruitsCount: number;
  myLivesCount: number;
  isOver: boolean;
} & Rules &
  Offer;

const gameplayConfig = {
  scorePerFruit: 10,
  scorePerMeter: 1,
  maxLives: 3,
  difficulty: 1,
  petAcceleration: 1,
  petJumpHeight: 3,
  petJumpDuration: 0.6,
  petMoveSpeedAtMinDifficult: 6,
  petMoveSpeedAtMaxDifficult: 12,
  petInvulnerabilityDuration: 2,
  obstacleMinGapDistanceAtMinDifficult: 12,
  obstacleMaxGapDistanceAtMinDifficult: 24,
  obstacleMinGapDistanceAtMaxDifficult: 8,
  obstacleMaxGapDistanceAtMaxDifficult: 16,
  fruitMinGapDistanceAtMinDifficult: 10,
  fruitMaxGapDistanceAtMinDifficult: 30,
  fruitMinGapDistanceAtMaxDifficult: 10,
  fruitMaxGapDistanceAtMaxDifficult: 30,
};

const royalOffers = recordsOf((state: State) =>
  offers(state, 'royal').map((offer, index) => ({
    ...offer,
    creatorUsername: one(othersOf(state), index).username,
    creatorAvatarUrl: index % 2 ? portrait(state, index) : undefined,
    mode: one(['Score', 'Fruits'] as const, index),
    complexity: one(['Easy', 'Medium', 'Hard'] as const, index),
    livesCount: (index % 3) + 1,
  })),
);
const royalGames = recordsOf<Player, RoyalGame[]>(() => []);

const pendingRoyal = (game: RoyalGame) => ({ ...game, gameplayConfig });

function addRoyalGame(context: Context, game: Rules & Offer & { opponentUsername?: string }) {
  enterGaming(context, 'NftRoyaleGamePayment', -BigInt(game.zlvAmountWei));
  const added = { ...game, myFruitsCount: 0, myLivesCount: game.livesCount, isOver: false };
  royalGames(signedIn(context)).unshift(added);
  return pendingRoyal(added);
}

const hash = (text: string) => createHash('sha512').update(text).digest('hex');

/** Reads an event of a run, which only the player's own client can have written. */
function decipher(player: Player, { gameId, data }: Api<'NftRoyaleGameEventInput'>): string {
  const [key, vector] = [hash(`${player.id}-${gameId}`).slice(0, 32), hash(gameId).slice(0, 16)];
  const text = Buffer.from(Buffer.from(data, 'base64').toString(), 'hex');
  const cipher = createDecipheriv('aes-256-cbc', key, vector);
  return JSON.parse(Buffer.concat([cipher.update(text), cipher.final()]).toString()).type;
}

/** Every opponent has collected five fruits. */
function royalResult({ isOver, ...game }: RoyalGame): Api<'NftRoyaleGameResult'> {
  const score = (fruits: number) => fruits * gameplayConfig.scorePerFruit;
  const result = { ...game, myScore: score(game.myFruitsCount) };
  if (!isOver) return { ...result, status: 'WaitingForMyself' };
  if (!game.opponentUsername) return { ...result, status: 'WaitingForOpponent' };
  const opponent = { opponentScore: score(5), opponentFruitsCount: 5, opponentLivesCount: 0 };
  const status = game.myFruitsCount > 5 ? 'Won' : game.myFruitsCount < 5 ? 'Lost' : 'Draw';
  return { ...result, ...opponent, status };
}

/** Begins a game that the player has yet to run. */
export function seedRoyalGame(state: State, player: Player) {
  const offer = { id: randomUUID(), zlvAmountWei: wei(10), createdAt: timestamp(state) };
  const rules = { mode: 'Score', complexity: 'Easy', livesCount: 3 } as const;
  royalGames(player).unshift({ ...offer, ...rules, myFruitsCount: 0, myLivesCount: 3, isOver: false });
}

/** Ends a player's games, as playing them to the end does. */
export function endRoyalGames(player: Player) {
  for (const game of royalGames(player)) game.isOver = true;
}

export const nftRoyal = {
  nftRoyaleGameConfig: (_, { state }) => ({
    minBetZlvAmountWei: wei(10),
    maxBetZlvAmountWei: wei(500),
    inactiveGameTerminationDays: 7,
    rewardUnlockDaysCount: 3,
    gameModes: ['Score', 'Fruits'],
    gameComplexities: ['Easy', 'Medium', 'Hard'],
    gameLives: many(3, index => ({ count: index + 1, imageUrl: portrait(state, index) })),
    activeGamesCount: royalOffers(state).length,
    totalPricePoolZlvAmountWei: total(royalOffers(state)),
  }),
  nftRoyaleAvailableGames: ({ paginationInput }: OrderedPaging, { state }) =>
    paged(ordered(royalOffers(state), paginationInput.order), paginationInput),
  nftRoyaleGameCreate({ input }: { input: Api<'NftRoyaleCreateGameInput'> }, context) {
    const { gameMode, gameComplexity, gameLiveCount, zlvAmountWei } = input;
    const rules = { mode: gameMode, complexity: gameComplexity, livesCount: gameLiveCount };
    return addRoyalGame(context, { ...rules, id: randomUUID(), zlvAmountWei, createdAt: timestamp(context.state) });
  },
  nftRoyaleJoinGame({ gameId }: GameId, context) {
    const { creatorUsername, ...game } = take(royalOffers(context.state), gameId, 'NFTROYALE_GAME_UNJOINABLE');
    return addRoyalGame(context, { ...game, opponentUsername: creatorUsername });
  },
  nftRoyaleMyPendingGames: (_, context) =>
    royalGames(signedIn(context))
      .filter(({ isOver }) => !isOver)
      .map(pendingRoyal),
  nftRoyaleRegisterGameEvent({ input }: { input: Api<'NftRoyaleGameEventInput'> }, context) {
    const player = signedIn(context);
    const game = royalGames(player).find(({ id, isOver }) => id === input.gameId && !isOver);
    if (!game) throw refusal('NOT_FOUND');
    const type = decipher(player, input);
    if (type === 'fruit-collected') game.myFruitsCount++;
    if (type === 'obstacle-collided') game.myLivesCount--;
    game.isOver = type === 'end';
    payOut(context, 'NftRoyaleGame', game, royalResult(game).status);
    return true;
  },
  nftRoyaleGameHistory({ gameId }: GameId, context) {
    const game = royalGames(signedIn(context)).find(({ id, isOver }) => id === gameId && isOver);
    return game && royalResult(game);
  },
  nftRoyaleGamesHistory: ({ paginationInput }: Paging, context) =>
    paged(royalGames(signedIn(context)).map(royalResult), paginationInput),
} satisfies Resolvers<Context>;
