import { createHash, randomInt, randomUUID } from 'node:crypto';
import { prices } from '../chain/prices';
import { enterGaming } from './ledger';
import { othersOf, portrait } from './others';
import { many, one, paged, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, now, type Player, signedIn, type State, timestamp } from './state';
import type { Api, Resolvers } from './types';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };

const minute = 60_000;

/** Rounds follow one another by the clock: the id holds the game and its end. */
function roundAt(state: State, game: string, minutes: number, offset = 0) {
  const end = (Math.floor(now(state) / (minutes * minute)) + 1 + offset) * minutes * minute;
  return {
    id: `${game}-${end}`,
    endDate: new Date(end).toISOString(),
    createdAt: new Date(end - minutes * minute).toISOString(),
  };
}

const endOf = (id: string) => Number(id.split('-')[1]);

// Lucky Strike: the round's first ticket wins its whole pool

const ticketPriceWei = wei(5);
const maxTicketAmount = 10;
const strikes = { FiveMinute: 5, Hourly: 60 };
type Strike = keyof typeof strikes;

type StrikeEntry = {
  id: string;
  duration: Strike;
  tickets: number[];
  isPaid?: boolean;
};

const strikeEntries = recordsOf<Player, StrikeEntry[]>(() => []);
const titleOf = (duration: Strike) => (duration === 'Hourly' ? 'Hourly Round' : 'Five Minute Round');

const entriesOf = ({ players }: State, gameId: string) =>
  [...players.values()].flatMap(player =>
    strikeEntries(player)
      .filter(({ id }) => id === gameId)
      .map(entry => ({ player, entry })),
  );

const pool = (state: State, gameId: string) =>
  BigInt(ticketPriceWei) * BigInt(entriesOf(state, gameId).reduce((sum, { entry }) => sum + entry.tickets.length, 0));

function strikeRound(state: State, duration: Strike): Api<'LuckyStrikeGame'> {
  const round = roundAt(state, duration, strikes[duration]);
  const entries = entriesOf(state, round.id);
  const ticketCount = entries.reduce((sum, { entry }) => sum + entry.tickets.length, 0);
  return {
    ...round,
    duration,
    zlvAmountWei: String(pool(state, round.id)),
    userCount: entries.length,
    ticketCount,
    ticketsLeftCount: 1000 - ticketCount,
    texts: { title: titleOf(duration), text: 'One ticket takes it all' },
    styles: { backgroundColor: duration === 'Hourly' ? '#7c5cff' : '#2bb673', imageUrl: portrait(state, 1) },
  };
}

const openStrikes = (state: State) => (['FiveMinute', 'Hourly'] as const).map(duration => strikeRound(state, duration));

function strikeResult(context: Context, entry: StrikeEntry) {
  if (endOf(entry.id) > now(context.state)) return undefined;
  const isUserWinner = entry.tickets.includes(1);
  const amount = pool(context.state, entry.id);
  if (isUserWinner && !entry.isPaid) enterGaming(context, 'LuckyStrikeGameWin', amount);
  entry.isPaid = true;
  return {
    zlvAmountWei: String(amount),
    title: titleOf(entry.duration),
    duration: entry.duration,
    wonTicketNumber: 1,
    userTicketNumbers: entry.tickets,
    isUserWinner,
  };
}

// Token Teller: the price always goes up

const tellerMinutes = 5;
const commisionFeePercentage = 5;
const coefficients = { upCoefficient: 1.8, downCoefficient: 2.2 };

type Prediction = {
  id: string;
  direction: Api<'TokentellerDirection'>;
  zlvAmountWei: string;
  isPaid?: boolean;
};

const predictions = recordsOf<Player, Prediction[]>(() => []);

/** One round can be joined while the one before it runs. */
function tellerRounds(state: State) {
  return (['Closed', 'Pending'] as const).map((status, index): Api<'TokentellerGame'> => {
    const round = roundAt(state, 'Teller', tellerMinutes, index);
    const made = [...state.players.values()].flatMap(player => predictions(player)).filter(({ id }) => id === round.id);
    return {
      ...round,
      ...coefficients,
      // The countdown of a round that can be joined ends when it starts.
      endDate: roundAt(state, 'Teller', tellerMinutes).endDate,
      status,
      zlvAmountWei: String(made.reduce((sum, { zlvAmountWei }) => sum + BigInt(zlvAmountWei), BigInt(wei(200)))),
      userCount: made.length + 4,
      backgroundColor: index ? '#2bb673' : '#3b82f6',
      imageUrl: portrait(state, index),
      title: 'Up or Down?',
      text: 'Where does the price go?',
      beforePrice: String(prices.ZLV),
    };
  });
}

function tellerResult(context: Context, prediction: Prediction): Api<'TokentellerGameResult'> | undefined {
  if (endOf(prediction.id) > now(context.state)) return undefined;
  const isWon = prediction.direction === 'Up';
  const prize = (BigInt(prediction.zlvAmountWei) * 18n) / 10n;
  if (isWon && !prediction.isPaid) enterGaming(context, 'TokentellerGamePredictWin', prize);
  prediction.isPaid = true;
  return {
    ...coefficients,
    beforePrice: String(prices.ZLV),
    afterPrice: String(prices.ZLV * 1.02),
    zlvAmountWei: wei(200),
    userCount: 5,
    userDirection: prediction.direction,
    winDirection: 'Up',
    status: isWon ? 'Won' : 'Lost',
    userPredictZlvAmountWei: prediction.zlvAmountWei,
    userAffectedZlvAmountWei: isWon ? String(prize) : prediction.zlvAmountWei,
  };
}

// Rederiz Eduz

const spinPrice = wei(10);
const prizes = [0, 5, 10, 15, 25, 100].map((amount, index): Api<'QuantumSpinPrize'> => ({
  chance: one([30, 30, 20, 12, 7, 1], index),
  zlvAmountWei: wei(amount),
  backgroundColor: one(['#7c5cff', '#2bb673', '#ff8a3d'], index),
  borderColor: '#ffffff',
}));
const spins = recordsOf<Player, Api<'QuantumSpinGame'>[]>(() => []);

function drawPrize() {
  let rest = randomInt(100);
  return prizes.find(({ chance }) => (rest -= chance) < 0)!;
}

const spinHash = (id: string) => createHash('sha256').update(id).digest('hex');

export const rounds = {
  luckyStrikeGameConfig: () => ({
    maxTicketAmount,
    minTicketAmount: 1,
    ticketPriceWei,
    commisionFeePercentage: 0,
    gameTypes: [
      { type: 'FiveMinute', maxUsers: 50 },
      { type: 'Hourly', maxUsers: 500 },
    ],
  }),
  luckyStrikeAvailableGames: (_, { state }) => openStrikes(state),
  luckyStrikeAvailableGame({ gameId }: GameId, { state }) {
    const game = openStrikes(state).find(({ id }) => id === gameId);
    if (!game) throw refusal('NOT_FOUND');
    return game;
  },
  luckyStrikeGameBuyTicket({ input }: { input: Api<'LuckyStrikeGameBuyTicketInput'> }, context) {
    const { gameId, amount } = input;
    const own = strikeEntries(signedIn(context));
    const game = openStrikes(context.state).find(({ id }) => id === gameId);
    if (!game) throw refusal('NOT_FOUND');
    const entry = own.find(({ id }) => id === gameId) ?? { id: gameId, duration: game.duration, tickets: [] };
    if (entry.tickets.length + amount > maxTicketAmount) throw refusal('LUCKYSTRIKE_MAX_TICKETS');
    enterGaming(context, 'LuckyStrikeGamePayment', -BigInt(ticketPriceWei) * BigInt(amount));
    entry.tickets.push(...many(amount, index => game.ticketCount + index + 1));
    if (!own.includes(entry)) own.unshift(entry);
    return true;
  },
  luckyStrikeGameParticipants({ gameId }: GameId, { state }) {
    const participants = entriesOf(state, gameId).map(({ player, entry }) => ({
      id: player.id,
      username: player.username ?? player.walletAddress ?? '',
      zlvAmountWei: String(BigInt(ticketPriceWei) * BigInt(entry.tickets.length)),
      ticketsCount: entry.tickets.length,
      isWinner: endOf(gameId) <= now(state) && entry.tickets.includes(1),
    }));
    return { zlvAmountWei: String(pool(state, gameId)), userCount: participants.length, maxUsers: 50, participants };
  },
  luckyStrikeMyPendingGames(_, context) {
    const own = strikeEntries(signedIn(context)).map(({ id }) => id);
    return openStrikes(context.state).filter(({ id }) => own.includes(id));
  },
  luckyStrikeUserTickets({ gameId }: GameId, context) {
    const entry = strikeEntries(signedIn(context)).find(({ id }) => id === gameId);
    const isOver = endOf(gameId) <= now(context.state);
    return (entry?.tickets ?? []).map(number => ({ number, isWon: isOver && number === 1 }));
  },
  luckyStrikeGameHistory({ gameId }: GameId, context) {
    const entry = strikeEntries(signedIn(context)).find(({ id }) => id === gameId);
    return entry && strikeResult(context, entry);
  },
  luckyStrikeGamesWinner: ({ paginationInput }: Paging, { state }) =>
    paged(
      many(24, index => ({
        number: 900 - index,
        duration: 'FiveMinute' as const,
        username: one(othersOf(state), index).username,
        zlvAmountWei: wei(50 + index * 5),
        title: titleOf('FiveMinute'),
      })),
      paginationInput,
    ),
  luckyStrikeGamesStatistic: () => ({ totalZlvAmountWei: wei(84_000), totalGamesCount: 900 }),
  luckyStrikeGamesHistory: ({ paginationInput }: Paging, context) =>
    paged(
      strikeEntries(signedIn(context)).map((entry): Api<'LuckyStrikeGameHistoryItem'> => {
        const result = strikeResult(context, entry);
        return {
          id: entry.id,
          zlvAmountWei: String(pool(context.state, entry.id)),
          status: result ? (result.isUserWinner ? 'Won' : 'Lost') : 'WaitingForResults',
          title: titleOf(entry.duration),
          createdAt: new Date(endOf(entry.id)).toISOString(),
        };
      }),
      paginationInput,
    ),

  tokentellerGameConfig: () => ({
    minimalBetZlvAmountWei: wei(10),
    commisionFeePercentage,
    gameDurationMinutes: tellerMinutes,
  }),
  tokentellerAvailableGames: (_, { state }) => tellerRounds(state),
  tokentellerAvailableGame({ gameId }: GameId, { state }) {
    const game = tellerRounds(state).find(({ id }) => id === gameId);
    if (!game) throw refusal('NOT_FOUND');
    return game;
  },
  tokentellerGameCoefficients(_, { state }) {
    const game = tellerRounds(state).find(({ status }) => status === 'Pending');
    return game && { ...game, gameId: game.id };
  },
  tokentellerGamePredict({ input }: { input: Api<'TokentellerGamePredictInput'> }, context) {
    const { gameId, direction, zlvAmountWeiArg } = input;
    const game = tellerRounds(context.state).find(({ id, status }) => id === gameId && status === 'Pending');
    if (!game) throw refusal('NOT_FOUND');
    const amount = BigInt(zlvAmountWeiArg);
    enterGaming(context, 'TokentellerGamePredict', -amount - (amount * BigInt(commisionFeePercentage)) / 100n);
    const own = predictions(signedIn(context));
    const held = own.find(({ id }) => id === gameId);
    if (held) held.zlvAmountWei = String(BigInt(held.zlvAmountWei) + amount);
    else own.unshift({ id: gameId, direction, zlvAmountWei: zlvAmountWeiArg });
    return true;
  },
  tokentellerMyPendingGames(_, context) {
    const own = predictions(signedIn(context));
    return tellerRounds(context.state).flatMap(game => {
      const prediction = own.find(({ id }) => id === game.id);
      return prediction ? { ...game, prediction } : [];
    });
  },
  tokentellerGameParticipants: ({ gameId }: GameId, { state }) => {
    const participants = [...state.players.values()].flatMap(player =>
      predictions(player)
        .filter(({ id }) => id === gameId)
        .map(prediction => ({ ...prediction, id: player.id, username: player.username ?? player.walletAddress ?? '' })),
    );
    return { zlvAmountWei: wei(200), userCount: participants.length, participants };
  },
  tokentellerGameHistory({ gameId }: GameId, context) {
    const prediction = predictions(signedIn(context)).find(({ id }) => id === gameId);
    return prediction && tellerResult(context, prediction);
  },
  tokentellerGamesHistory: ({ paginationInput }: Paging, context) =>
    paged(
      predictions(signedIn(context)).map(prediction => ({
        ...prediction,
        status: tellerResult(context, prediction)?.status ?? ('WaitingForResults' as const),
        createdAt: new Date(endOf(prediction.id)).toISOString(),
      })),
      paginationInput,
    ),
  paymentsTokensPriceHistory: () => ({ zlvusdt: { percent_change_24h: 2.4, price: prices.ZLV } }),

  quantumSpinGameConfig: () => ({
    spinPriceZlvAmountWei: spinPrice,
    pregeneratedHashesCount: 10_000_000,
    globalSeed: spinHash('seed'),
    twitterBlockPostUrl: 'https://social.example/post',
  }),
  quantumSpinGamePrizes: () => prizes,
  quantumSpinGameSpin(_, context) {
    enterGaming(context, 'QuantumSpin', -BigInt(spinPrice));
    const { zlvAmountWei } = drawPrize();
    if (zlvAmountWei !== '0') enterGaming(context, 'QuantumSpinReward', BigInt(zlvAmountWei));
    const id = randomUUID();
    const spin = { id, zlvAmountWei, hash: spinHash(id), date: timestamp(context.state) };
    spins(signedIn(context)).unshift(spin);
    return spin;
  },
  quantumSpinGamesLastGames: (_, { state }) =>
    [...state.players.values()]
      .flatMap(player => spins(player))
      .toSorted((a, b) => b.date.localeCompare(a.date))
      .slice(0, 10),
  quantumSpinGameHistory: ({ paginationInput }: Paging, context) => paged(spins(signedIn(context)), paginationInput),
} satisfies Resolvers<Context>;
