import { enterGaming } from '../ledger';
import { othersOf, portrait } from '../others';
import { many, one, paged, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, now, type Player, signedIn, type State } from '../state';
import type { Api, Resolvers } from '../types';
import { endOf, roundAt } from './rounds';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };

// The round's first ticket wins its whole pool.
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

export const luckyStrike = {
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
} satisfies Resolvers<Context>;
