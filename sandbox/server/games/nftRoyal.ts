/*
 * Runs an obstacle game for stakes: a player creates a game or joins an offered one, and the page
 * reports the run as enciphered events. Creating and joining both charge the stake and put the
 * game at the front of the player's list. The events are collected on the game, and score, lives
 * and status are worked out from them on each request instead of being stored. A result needs both
 * a finished run and an opponent, so payOut is called when the run ends and also when somebody
 * joins.
 */
import { createDecipheriv, createHash, randomUUID } from 'node:crypto';
import { enterGaming } from '../ledger';
import { othersOf, portrait } from '../others';
import { fileUrl } from '../pictures';
import { many, one, paged, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, type Player, signedIn, type State, timestamp } from '../state';
import type { Api, Resolvers } from '../types';
import { amountOf, expire, type Offer, offers, ordered, type OrderedPaging, payOut, take, total } from './duels';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };

type Rules = Pick<Api<'NftRoyaleGame'>, 'mode' | 'complexity' | 'livesCount'>;

/** What the page of the game tells, and when. */
type RunEvent = { type: string; date: string; distanceMeters?: number };

type RoyalGame = {
  opponentUsername?: string | null;
  opponentAvatarUrl?: string | null;
  /** The player's run: what has arrived of it, in any order. */
  events: RunEvent[];
  isOver: boolean;
  isRefunded?: boolean;
} & Rules &
  Offer;

const scores = { scorePerFruit: 10, scorePerMeter: 1 };
const difficulties = { Easy: 1, Medium: 3, Hard: 5 };

/** What the page takes for a run: the harder, the closer are the obstacles. */
function gameplayConfig({ complexity, livesCount }: Rules) {
  // Hard gives 5, so at the maximum the pet moves at 15 and obstacles stand 5 to 13 apart; Easy
  // gives 11 and 9 to 17. A difficulty of 10 or more would bring the smallest gap down to zero or
  // below.
  const difficulty = difficulties[complexity];
  return {
    ...scores,
    maxLives: livesCount,
    difficulty,
    petAcceleration: 1,
    petJumpHeight: 3,
    petJumpDuration: 0.6,
    petMoveSpeedAtMinDifficult: 5 + difficulty,
    petMoveSpeedAtMaxDifficult: 10 + difficulty,
    petInvulnerabilityDuration: 2,
    obstacleMinGapDistanceAtMinDifficult: 14 - difficulty,
    obstacleMaxGapDistanceAtMinDifficult: 26 - difficulty,
    obstacleMinGapDistanceAtMaxDifficult: 10 - difficulty,
    obstacleMaxGapDistanceAtMaxDifficult: 18 - difficulty,
    fruitMinGapDistanceAtMinDifficult: 10,
    fruitMaxGapDistanceAtMinDifficult: 30,
    fruitMinGapDistanceAtMaxDifficult: 10,
    fruitMaxGapDistanceAtMaxDifficult: 30,
  };
}

const avatarOf = (state: State, index: number) => (index % 2 ? portrait(state, index) : undefined);

const royalOffers = recordsOf((state: State) =>
  offers(state, 'royal').map((offer, index) => ({
    ...offer,
    creatorUsername: one(othersOf(state), index).username,
    creatorAvatarUrl: avatarOf(state, index),
    mode: one(['Score', 'Fruits'] as const, index),
    complexity: one(['Easy', 'Medium', 'Hard'] as const, index),
    livesCount: (index % 3) + 1,
  })),
);
const royalGames = recordsOf<Player, RoyalGame[]>(() => []);
const bans = recordsOf<Player, { isBanned: boolean }>(() => ({ isBanned: false }));

const pendingRoyal = (game: RoyalGame) => ({ ...game, gameplayConfig: gameplayConfig(game) });

function refuseBanned(context: Context) {
  if (bans(signedIn(context)).isBanned) throw refusal('NFTROYALE_BANNED');
}

function addRoyalGame(context: Context, game: Omit<RoyalGame, 'events' | 'isOver'>) {
  // The stake is entered before the game is listed, so if the entry throws, no unpaid game
  // appears.
  enterGaming(context, 'NftRoyaleGamePayment', -BigInt(game.zlvAmountWei));
  const added = { ...game, events: [], isOver: false };
  royalGames(signedIn(context)).unshift(added);
  return pendingRoyal(added);
}

const hash = (text: string) => createHash('sha512').update(text).digest('hex');

/** Reads an event of a run, which only the player's own client can have written. */
function decipher(player: Player, { gameId, data }: Api<'NftRoyaleGameEventInput'>): RunEvent {
  // Both are hex digits used as text: 32 characters make the 32-byte key of AES-256, and 16 make
  // its 16-byte vector. The key depends on player and game, so data enciphered for another game
  // normally fails to decipher.
  const [key, vector] = [hash(`${player.id}-${gameId}`).slice(0, 32), hash(gameId).slice(0, 16)];
  // The data is base64 around hex digits, hence the two decodings. Wrong padding throws in final
  // and malformed text in JSON.parse, and then no event is added to the game.
  const text = Buffer.from(Buffer.from(data, 'base64').toString(), 'hex');
  const cipher = createDecipheriv('aes-256-cbc', key, vector);
  return JSON.parse(Buffer.concat([cipher.update(text), cipher.final()]).toString());
}

const scoreOf = (distance: number, fruits: number) =>
  Math.floor(distance * scores.scorePerMeter) + fruits * scores.scorePerFruit;

/** What the last run has come to: each "start" begins it anew. */
function runOf({ events, livesCount }: RoyalGame) {
  const begun = events.filter(({ type }) => type === 'start').map(({ date }) => date);
  // Dates are compared as text, which follows time only while they all share one sortable format
  // such as ISO.
  const start = begun.toSorted().at(-1) ?? '';
  const run = events.filter(({ date }) => date >= start);
  const count = (name: string) => run.filter(({ type }) => type === name).length;
  const myFruitsCount = count('fruit-collected');
  // Takes the farthest distance reported, not the sum, so the order of arrival doesn't matter and
  // an event without a distance changes nothing.
  const distance = Math.max(0, ...run.map(({ distanceMeters = 0 }) => distanceMeters));
  return {
    myFruitsCount,
    myLivesCount: Math.max(0, livesCount - count('obstacle-collided')),
    myScore: scoreOf(distance, myFruitsCount),
  };
}

/** Every opponent runs as far, and collects as many fruits. */
const opponentRun = { opponentScore: scoreOf(100, 5), opponentFruitsCount: 5, opponentLivesCount: 0 };

function royalResult({ events, isOver, isRefunded, ...game }: RoyalGame): Api<'NftRoyaleGameResult'> {
  const run = runOf({ ...game, events, isOver });
  const result = { ...game, ...run };
  // The order of these checks matters: a refund overrides everything else, and only a finished
  // game with an opponent gets as far as the comparison. Until then the amount stays the stake.
  if (isRefunded) return { ...result, status: 'Refund' };
  if (!isOver) return { ...result, status: 'WaitingForMyself' };
  if (!game.opponentUsername) return { ...result, status: 'WaitingForOpponent' };
  const { opponentScore, opponentFruitsCount } = opponentRun;
  // A run of 120 metres with 4 fruits wins by Score, 160 - 150 = 10, but loses by Fruits, 4 - 5 =
  // -1.
  const lead = game.mode === 'Fruits' ? run.myFruitsCount - opponentFruitsCount : run.myScore - opponentScore;
  const status = lead > 0 ? 'Won' : lead < 0 ? 'Lost' : 'Draw';
  return { ...result, ...opponentRun, status, zlvAmountWei: amountOf(game, status) };
}

/** Ends what nobody has joined in time. */
export function expireRoyal(state: State) {
  for (const player of state.players.values()) {
    // A joined game is left alone, however long the player takes to run it.
    for (const game of royalGames(player)) if (!game.opponentUsername) expire(state, player, 'NftRoyaleGame', game);
  }
}

/** Begins a game that the player has yet to run. */
export function seedRoyalGame(state: State, player: Player) {
  // No ledger entry is made, so this game costs the player nothing. Having no opponent, it waits
  // for one after the run.
  const offer = { id: randomUUID(), zlvAmountWei: wei(10), createdAt: timestamp(state) };
  const rules = { mode: 'Score', complexity: 'Easy', livesCount: 3 } as const;
  royalGames(player).unshift({ ...offer, ...rules, events: [], isOver: false });
}

/** Ends a player's games, as playing them to the end does. */
export function endRoyalGames(player: Player) {
  for (const game of royalGames(player)) game.isOver = true;
}

/** Somebody joins what the player has created, and runs at once. */
export function joinRoyalGames(context: Context) {
  for (const game of royalGames(signedIn(context))) {
    if (game.opponentUsername || game.isRefunded) continue;
    // The opponent must be set before royalResult is asked, or a finished game would still be
    // WaitingForOpponent. If the run isn't over, the status is WaitingForMyself, and the later
    // "end" event brings the result.
    game.opponentUsername = one(othersOf(context.state), 1).username;
    game.opponentAvatarUrl = avatarOf(context.state, 1);
    payOut(context, 'NftRoyaleGame', game, royalResult(game).status);
  }
}

/** Bans a player from the game, or lets them in again. */
export function banFromRoyal(player: Player, isBanned: boolean) {
  bans(player).isBanned = isBanned;
}

export const nftRoyal = {
  nftRoyaleGameConfig: (_, { state }) => ({
    minBetZlvAmountWei: wei(10),
    maxBetZlvAmountWei: wei(500),
    inactiveGameTerminationDays: 7,
    rewardUnlockDaysCount: 3,
    gameModes: ['Score', 'Fruits'],
    gameComplexities: ['Easy', 'Medium', 'Hard'],
    gameLives: many(3, index => ({ count: index + 1, imageUrl: fileUrl(state, 'heart') })),
    activeGamesCount: royalOffers(state).length,
    totalPricePoolZlvAmountWei: total(royalOffers(state)),
  }),
  nftRoyaleAvailableGames: ({ paginationInput }: OrderedPaging, { state }) =>
    paged(ordered(royalOffers(state), paginationInput.order), paginationInput),
  nftRoyaleGameCreate({ input }: { input: Api<'NftRoyaleCreateGameInput'> }, context) {
    refuseBanned(context);
    const { gameMode, gameComplexity, gameLiveCount, zlvAmountWei } = input;
    const rules = { mode: gameMode, complexity: gameComplexity, livesCount: gameLiveCount };
    return addRoyalGame(context, { ...rules, id: randomUUID(), zlvAmountWei, createdAt: timestamp(context.state) });
  },
  nftRoyaleJoinGame({ gameId }: GameId, context) {
    // Comes before take, so a banned player's attempt leaves the offers untouched.
    refuseBanned(context);
    const offer = take(royalOffers(context.state), gameId, 'NFTROYALE_GAME_UNJOINABLE');
    // The offer's creator becomes the opponent, while the game keeps the offer's id, stake and
    // rules.
    const { creatorUsername: opponentUsername, creatorAvatarUrl: opponentAvatarUrl, ...game } = offer;
    return addRoyalGame(context, { ...game, opponentUsername, opponentAvatarUrl });
  },
  nftRoyaleMyPendingGames: (_, context) =>
    royalGames(signedIn(context))
      .filter(game => royalResult(game).status === 'WaitingForMyself')
      .map(pendingRoyal),
  nftRoyaleRegisterGameEvent({ input }: { input: Api<'NftRoyaleGameEventInput'> }, context) {
    const player = signedIn(context);
    // Finished games are left out, so a second "end" is refused and can't reach payOut again.
    const game = royalGames(player).find(({ id, isOver }) => id === input.gameId && !isOver);
    if (!game) throw refusal('NOT_FOUND');
    const event = decipher(player, input);
    game.events.push(event);
    if (event.type !== 'end') return true;
    // Must come before royalResult, which answers WaitingForMyself as long as this is false.
    game.isOver = true;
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
