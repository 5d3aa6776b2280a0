/*
 * Runs a betting game on where a price goes, in five-minute rounds set by the clock. Calls of
 * runTellers drive it: they open rounds, fill them with stakes of others, fix the starting price
 * and settle what has ended. A round can be joined in the five minutes before it starts, and after
 * it the winning side shares the pool. Predictions are charged at once and kept as stakes in the
 * round, from which coefficients, results and history are worked out on request. The outcome is
 * drawn or set by the control, not read from a market.
 */
import { randomInt } from 'node:crypto';
import { prices } from '../../chain/prices';
import { balanceOf, enter, enterGaming } from '../ledger';
import { othersOf, portrait } from '../others';
import { fileUrl } from '../pictures';
import { one, paged, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, now, type Player, signedIn, type State } from '../state';
import type { Api, Resolvers } from '../types';
import type { World } from '../world';
import { endOf, roundAt } from './rounds';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };
type Direction = Api<'TokentellerDirection'>;

const gameDurationMinutes = 5;
const minimalBetZlvAmountWei = wei(10);
const commisionFeePercentage = 5;
const moves: Record<Direction, number> = { Up: 1.02, Down: 0.98, Equal: 1 };

/** Of somebody else, or of a player of the server. */
type Stake = {
  id: string;
  username: string;
  avatarUrl?: string;
  player?: Player;
  direction: Direction;
  amount: bigint;
};
/** Can be joined until it starts; then the price counts. */
type Round = ReturnType<typeof roundAt> & { stakes: Stake[]; beforePrice?: number; won?: Direction };

const tellersOf = recordsOf((_: State) => ({
  /** Newest first. */
  rounds: [] as Round[],
  next: undefined as Direction | undefined,
}));

/**
 * The end is read from the id, so a round whose id holds 12:10 starts at 12:05.
 */
const startOf = ({ id }: Round) => endOf(id) - gameDurationMinutes * 60_000;
const poolOf = ({ stakes }: Round, side?: Direction) =>
  stakes.reduce((sum, { direction, amount }) => (side && direction !== side ? sum : sum + amount), 0n);
/**
 * Cut to two decimals: a pool of 300 with 200 on the side gives 30000 / 200 = 150, so 1.5. The
 * side must not be empty, as dividing a bigint by zero throws; the first four stakes from
 * addOthers cover both Up and Down.
 */
const coefficient = (round: Round, side: Direction) => Number((poolOf(round) * 100n) / poolOf(round, side)) / 100;
const stakeOf = ({ stakes }: Round, player: Player) => stakes.find(({ id }) => id === player.id);

/** Others stake on both sides from the beginning, and go on until the round starts. */
function addOthers(state: State, round: Round, time: number) {
  const opened = startOf(round) - gameDurationMinutes * 60_000;
  // Four stakes at the opening and one more every 20 seconds, up to 4 + 300 / 20 = 19 at the
  // start. The loop counts only stakes without a player, so a repeated call adds just what is
  // missing.
  const expected = 4 + Math.floor((Math.min(time, startOf(round)) - opened) / 20_000);
  for (let index = round.stakes.filter(({ player }) => !player).length; index < expected; index++) {
    round.stakes.push({
      id: `other-${index}`,
      username: `${one(othersOf(state), index).username}${index}`,
      avatarUrl: index % 2 ? undefined : portrait(state, index),
      direction: index % 3 ? 'Up' : 'Down',
      amount: BigInt(wei(20 + ((index * 37) % 90))),
    });
  }
}

/** What the outcome gives back to a player: the winners share the pool. */
function paidTo(round: Round, { direction, amount }: Stake) {
  if (round.won === 'Equal') return amount;
  // Multiplies first, because bigint division drops the remainder. A stake of 20 in a pool of 300,
  // with 200 on the winning side, gets 20 * 300 / 200 = 30, its own 20 included.
  return direction === round.won ? (amount * poolOf(round)) / poolOf(round, direction) : 0n;
}

function settle(state: State, round: Round, won: Direction) {
  // Has to be set before paidTo reads it. It also makes runTellers skip the round from now on, so
  // nobody is paid twice.
  round.won = won;
  const type = won === 'Equal' ? 'TokentellerGamePredictRefund' : 'TokentellerGamePredictWin';
  for (const stake of round.stakes) {
    const paid = paidTo(round, stake);
    // Stakes of others only feed the pool, and a losing stake is paid 0 and gets no entry.
    if (stake.player && paid) enter(state, stake.player, 'gaming', type, paid);
  }
}

/** Starts and settles the rounds whose time has come, and opens the next: one can be joined while another runs. */
export function runTellers(state: State) {
  const tellers = tellersOf(state);
  // A copy whose clock offset is delays.rounds seconds less, which makes rounds open, start and
  // end later. It serves for the time only; payments go to the real state.
  const slow = { ...state, clockOffset: state.clockOffset - state.delays.rounds * 1000 };
  const time = now(slow);
  for (const offset of [0, 1]) {
    // Offset 0 is the round now running and 1 the one open for joining; adding them in this order
    // keeps the newest first.
    const round = { ...roundAt(slow, 'Teller', gameDurationMinutes, offset), stakes: [] };
    if (!tellers.rounds.some(({ id }) => id === round.id)) tellers.rounds.unshift(round);
  }
  for (const round of tellers.rounds) {
    if (round.won) continue;
    addOthers(state, round, time);
    // The price is taken once, by the first call after the start. If calls are far apart, a single
    // pass can fill a round, fix its price and settle it.
    if (startOf(round) <= time) round.beforePrice ??= prices.ZLV;
    // Chance brings only Up or Down; Equal comes solely from the control.
    if (endOf(round.id) <= time) settle(state, round, tellers.next ?? (randomInt(2) ? 'Up' : 'Down'));
  }
}

function statusOf({ beforePrice, won }: Round): Api<'TokentellerGameStatus'> {
  if (won) return won === 'Equal' ? 'Refund' : 'Completed';
  return beforePrice === undefined ? 'Pending' : 'Closed';
}

const figuresOf = (round: Round) => ({
  upCoefficient: coefficient(round, 'Up'),
  downCoefficient: coefficient(round, 'Down'),
  userCount: round.stakes.length,
  zlvAmountWei: String(poolOf(round)),
});

function describe(state: State, round: Round): Api<'TokentellerGame'> {
  const status = statusOf(round);
  // While a round is open, the endDate given below is its start, the last moment to join.
  const isOpen = status === 'Pending';
  return {
    id: round.id,
    createdAt: round.createdAt,
    ...figuresOf(round),
    status,
    endDate: new Date(isOpen ? startOf(round) : endOf(round.id)).toISOString(),
    backgroundColor: isOpen ? '#2bb673' : '#3b82f6',
    imageUrl: fileUrl(state, 'token-teller'),
    title: isOpen ? 'Next Round' : 'Live Round',
    text: isOpen ? 'Where does the price go?' : 'The price is moving',
    beforePrice: round.beforePrice === undefined ? null : String(round.beforePrice),
  };
}

function resultFor(round: Round, stake: Stake): Api<'TokentellerGameResult'> | undefined {
  const { won, beforePrice = 0 } = round;
  if (!won) return undefined;
  // A losing stake gives 0n, which is falsy, so the amount shown is what was lost. A winner sees
  // the whole payout, not just the gain.
  const paid = paidTo(round, stake);
  return {
    ...figuresOf(round),
    beforePrice: String(beforePrice),
    afterPrice: (beforePrice * moves[won]).toFixed(6),
    userDirection: stake.direction,
    winDirection: won,
    status: won === 'Equal' ? 'Refund' : paid ? 'Won' : 'Lost',
    userPredictZlvAmountWei: String(stake.amount),
    userAffectedZlvAmountWei: String(paid || stake.amount),
  };
}

const roundsOf = (state: State) => tellersOf(state).rounds;
/** The one that can be joined first. */
const running = (state: State) => roundsOf(state).filter(({ won }) => !won);

function findRound(state: State, gameId: string) {
  const round = roundsOf(state).find(({ id }) => id === gameId);
  if (!round) throw refusal('NOT_FOUND');
  return round;
}

/** The rounds in which a player has staked, each with the stake. */
const joinedBy = (player: Player, rounds: Round[]) =>
  rounds.flatMap(round => {
    const stake = stakeOf(round, player);
    return stake ? { round, stake } : [];
  });

export const tokenTeller = {
  tokentellerGameConfig: () => ({ minimalBetZlvAmountWei, commisionFeePercentage, gameDurationMinutes }),
  tokentellerAvailableGames: (_, { state }) => running(state).map(round => describe(state, round)),
  tokentellerAvailableGame: ({ gameId }: GameId, { state }) => describe(state, findRound(state, gameId)),
  tokentellerGameCoefficients(_, { state }) {
    const round = running(state).find(each => statusOf(each) === 'Pending');
    return round && { ...figuresOf(round), gameId: round.id };
  },
  tokentellerGamePredict({ input }: { input: Api<'TokentellerGamePredictInput'> }, context) {
    const { gameId, direction, zlvAmountWeiArg } = input;
    const player = signedIn(context);
    const round = findRound(context.state, gameId);
    if (statusOf(round) !== 'Pending') throw refusal('NOT_FOUND');
    const held = stakeOf(round, player);
    const amount = BigInt(zlvAmountWeiArg);
    // A player has one stake per round, on one side, and a further prediction adds to it. The
    // minimum applies to each prediction, even to such an addition.
    if (direction === 'Equal' || (held && held.direction !== direction) || amount < BigInt(minimalBetZlvAmountWei)) {
      throw refusal('BAD_USER_INPUT');
    }
    const fee = (amount * BigInt(commisionFeePercentage)) / 100n;
    // The fee comes on top, so staking 100 needs 105 available. Checking the sum before either
    // entry avoids charging a stake whose fee can't be paid. The fee stays out of the pool and
    // isn't part of a refund.
    if (BigInt(balanceOf(player, 'gaming').available) < amount + fee) {
      throw refusal('VIRTUAL_WALLET_INSUFFICIENT_FUNDS');
    }
    enterGaming(context, 'TokentellerGamePredict', -amount);
    enterGaming(context, 'TokentellerGamePredictFee', -fee);
    const username = player.username || player.walletAddress || '';
    if (held) held.amount += amount;
    else round.stakes.push({ id: player.id, username, player, direction, amount });
    return true;
  },
  tokentellerMyPendingGames: (_, context) =>
    joinedBy(signedIn(context), running(context.state)).map(({ round, stake }) => ({
      ...describe(context.state, round),
      prediction: { direction: stake.direction, zlvAmountWei: String(stake.amount) },
    })),
  tokentellerGameParticipants({ gameId }: GameId, { state }) {
    const round = findRound(state, gameId);
    const participants = round.stakes.map(({ amount, ...stake }) => ({ ...stake, zlvAmountWei: String(amount) }));
    return { ...figuresOf(round), participants };
  },
  tokentellerGameHistory({ gameId }: GameId, context) {
    const round = findRound(context.state, gameId);
    const stake = stakeOf(round, signedIn(context));
    // Gives undefined both for a round without the player's stake and for one not settled yet.
    return stake && resultFor(round, stake);
  },
  tokentellerGamesHistory: ({ paginationInput }: Paging, context) =>
    paged(
      joinedBy(signedIn(context), roundsOf(context.state)).map(({ round, stake }) => {
        const result = resultFor(round, stake);
        return {
          id: round.id,
          zlvAmountWei: result?.userAffectedZlvAmountWei ?? String(stake.amount),
          status: result?.status ?? ('WaitingForResults' as const),
          createdAt: round.createdAt,
        };
      }),
      paginationInput,
    ),
  paymentsTokensPriceHistory: () => ({ zlvusdt: { percent_change_24h: 2.4, price: prices.ZLV } }),
} satisfies Resolvers<Context>;

export const tellerControls = {
  /** Where the price goes in the rounds that end from now on; chance if absent. */
  setTellerPrice({ state }: World, { direction }: { direction?: Direction }) {
    // Holds for round after round until changed, while settled rounds keep their outcome.
    tellersOf(state).next = direction;
  },
};
