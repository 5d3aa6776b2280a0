/*
 * Sells numbered tickets in timed rounds and lets one ticket of a round take all its stakes. The
 * rounds and the wanted winner live in one record of the state, shared by the resolvers, the
 * controls and drawStrikes. Current rounds are opened and finished ones drawn in drawStrikes
 * alone, so it has to run before requests are answered; the resolvers then read the rounds, or
 * take a stake and sell into one. A round goes from open, through a wait after its end, to drawn,
 * which its won ticket marks.
 */
import { randomInt } from 'node:crypto';
import { enter, enterGaming } from '../ledger';
import { othersOf, portrait } from '../others';
import { fileUrl } from '../pictures';
import { many, one, paged, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, now, type Player, signedIn, type State } from '../state';
import type { Api, Resolvers } from '../types';
import type { World } from '../world';
import { endOf, roundAt } from './rounds';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };
type Duration = Api<'LuckyStrikeGameDuration'>;

const ticketPriceWei = wei(5);
const maxTicketAmount = 10;
const kinds = {
  FiveMinute: { minutes: 5, maxUsers: 50, title: 'Five Minute Round', color: '#2bb673' },
  Hourly: { minutes: 60, maxUsers: 500, title: 'Hourly Round', color: '#7c5cff' },
};
const durations = ['FiveMinute', 'Hourly'] as const;

/** Somebody else, or a player of the server. */
type Buyer = Pick<Player, 'id'> & { username: string; avatarUrl?: string; player?: Player };
type Ticket = { number: number; buyer: Buyer };
type Round = ReturnType<typeof roundAt> & { duration: Duration; tickets: Ticket[]; won?: Ticket };

/**
 * Multiplied as BigInt, so that a large pool loses no digits. Ten tickets at 5 coins are worth 50
 * coins.
 */
const worth = (tickets: Ticket[]) => String(BigInt(ticketPriceWei) * BigInt(tickets.length));
const ticketsOf = ({ tickets }: Round, { id }: { id: string }) => tickets.filter(({ buyer }) => buyer.id === id);
const buyersOf = ({ tickets }: Round) => [...new Map(tickets.map(({ buyer }) => [buyer.id, buyer])).values()];

/**
 * The id depends on the index alone, so the same index is the same buyer in whatever round it
 * turns up, and buyersOf counts it once.
 */
const other = (state: State, index: number): Buyer => ({
  id: `other-${index}`,
  username: `${one(othersOf(state), index).username}${index}`,
  avatarUrl: index % 2 ? undefined : portrait(state, index),
});

/** All rounds, newest first. */
const strikesOf = recordsOf((state: State) => {
  // Filled with offsets -24 to -1, the oldest first, because open puts each round in front. The
  // record is handed to open directly, as strikesOf has not returned it yet. The rounds get no
  // winner here; drawStrikes draws those that are due.
  const strikes = { rounds: [] as Round[], winner: undefined as string | null | undefined };
  for (const ago of many(24, index => index - 24)) open(state, strikes, 'FiveMinute', ago);
  return strikes;
});
type Strikes = ReturnType<typeof strikesOf>;

function sell({ tickets }: Round, buyer: Buyer, amount: number) {
  // The length is read anew for each ticket, so numbers start at 1 and have no gaps: after ten
  // tickets, the next two are 11 and 12.
  for (let count = 0; count < amount; count++) tickets.push({ number: tickets.length + 1, buyer });
}

/** So many others play again and again. */
const REGULARS = 7;

/** They are always the first to buy. */
function open(state: State, strikes: Strikes, duration: Duration, offset = 0) {
  const round = { ...roundAt(state, duration, kinds[duration].minutes, offset), duration, tickets: [] };
  // drawStrikes asks for the current round at every run, so one that is already listed has to be
  // left as it is.
  if (strikes.rounds.some(({ id }) => id === round.id)) return;
  strikes.rounds.unshift(round);
  // Counted with the new round included, it shifts who buys: 1 gives the others 1, 2, 3 and 4,
  // while 5 gives 5, 6, 0 and 1. They take one to four tickets, so a round begins with ten and a
  // draw has something to choose from.
  const first = strikes.rounds.length;
  for (const index of many(4, place => place)) sell(round, other(state, (first + index) % REGULARS), index + 1);
}

/** One of all tickets takes the whole pool. */
function draw(state: State, { winner }: Strikes, round: Round) {
  const { tickets } = round;
  // A buyer without a player counts as null, so null picks the tickets of others and an email
  // those of that player. If nothing matches, as with undefined, all tickets take part.
  const chosen = tickets.filter(({ buyer }) => winner !== undefined && (buyer.player?.email ?? null) === winner);
  const from = chosen.length ? chosen : tickets;
  // This also marks the round as drawn. drawStrikes skips it from then on, so the pool is paid
  // once.
  round.won = one(from, randomInt(from.length));
  const { player } = round.won.buyer;
  if (player) enter(state, player, 'gaming', 'LuckyStrikeGameWin', BigInt(worth(tickets)));
}

const isOpen = (state: State, { id }: Round) => endOf(id) > now(state);

/** Draws the rounds whose time is over, and opens those that follow. */
export function drawStrikes(state: State) {
  const strikes = strikesOf(state);
  // Sales stop at the end of a round, but the draw waits for the delay, given in seconds. With a
  // delay of 30, a round that ended 20 seconds ago is neither open nor won.
  const due = now(state) - state.delays.rounds * 1000;
  for (const round of strikes.rounds) if (!round.won && endOf(round.id) <= due) draw(state, strikes, round);
  for (const duration of durations) open(state, strikes, duration);
}

const describe = (state: State, round: Round): Api<'LuckyStrikeGame'> => ({
  ...round,
  zlvAmountWei: worth(round.tickets),
  userCount: buyersOf(round).length,
  ticketCount: round.tickets.length,
  ticketsLeftCount: kinds[round.duration].maxUsers * maxTicketAmount - round.tickets.length,
  texts: { title: kinds[round.duration].title, text: 'One ticket takes it all' },
  styles: { backgroundColor: kinds[round.duration].color, imageUrl: fileUrl(state, 'lucky-strike') },
});

/**
 * The newest rounds come first, so the search stops at the current one. The empty array makes
 * flatMap leave out a duration without an open round.
 */
const openRounds = (state: State) =>
  durations.flatMap(
    duration => strikesOf(state).rounds.find(round => round.duration === duration && isOpen(state, round)) ?? [],
  );

function findRound(state: State, gameId: string, isToBeOpen = false) {
  const round = strikesOf(state).rounds.find(({ id }) => id === gameId);
  if (!round || (isToBeOpen && !isOpen(state, round))) throw refusal('NOT_FOUND');
  return round;
}

/**
 * Gives undefined both before the draw and for a player without tickets, so callers that must tell
 * these apart have to check the tickets themselves.
 */
function resultFor(player: Player, { duration, tickets, won }: Round) {
  const own = tickets.filter(({ buyer }) => buyer.id === player.id);
  if (!won || !own.length) return undefined;
  return {
    zlvAmountWei: worth(tickets),
    title: kinds[duration].title,
    duration,
    wonTicketNumber: won.number,
    userTicketNumbers: own.map(({ number }) => number),
    isUserWinner: own.includes(won),
  };
}

export const luckyStrike = {
  luckyStrikeGameConfig: () => ({
    maxTicketAmount,
    minTicketAmount: 1,
    ticketPriceWei,
    commisionFeePercentage: 0,
    gameTypes: durations.map(type => ({ type, maxUsers: kinds[type].maxUsers })),
  }),
  luckyStrikeAvailableGames: (_, { state }) => openRounds(state).map(round => describe(state, round)),
  luckyStrikeAvailableGame: ({ gameId }: GameId, { state }) => describe(state, findRound(state, gameId, true)),
  luckyStrikeGameBuyTicket({ input }: { input: Api<'LuckyStrikeGameBuyTicketInput'> }, context) {
    const { gameId, amount } = input;
    const player = signedIn(context);
    const round = findRound(context.state, gameId, true);
    const held = ticketsOf(round, player).length;
    if (amount < 1) throw refusal('BAD_USER_INPUT');
    // The limit counts buyers, not tickets: whoever holds a ticket may buy more in a full round,
    // up to ten. Holding 8 and asking for 3 is refused by the next check.
    if (!held && buyersOf(round).length >= kinds[round.duration].maxUsers) throw refusal('LUCKYSTRIKE_MAX_USERS');
    if (held + amount > maxTicketAmount) throw refusal('LUCKYSTRIKE_MAX_TICKETS');
    // The stake is entered after all checks and before the sale, so a refusal costs nothing and a
    // failing entry leaves no unpaid tickets.
    enterGaming(context, 'LuckyStrikeGamePayment', -BigInt(ticketPriceWei) * BigInt(amount));
    const username = player.username || player.walletAddress || '';
    sell(round, { id: player.id, username, player }, amount);
    return true;
  },
  luckyStrikeGameParticipants({ gameId }: GameId, { state }) {
    const round = findRound(state, gameId);
    const participants = buyersOf(round).map(buyer => {
      const own = ticketsOf(round, buyer);
      return {
        ...buyer,
        zlvAmountWei: worth(own),
        ticketsCount: own.length,
        isWinner: round.won?.buyer.id === buyer.id,
      };
    });
    const { maxUsers } = kinds[round.duration];
    return { zlvAmountWei: worth(round.tickets), userCount: participants.length, maxUsers, participants };
  },
  // Takes in rounds that are still open as well as those that have ended and wait for their draw.
  luckyStrikeMyPendingGames: (_, context) =>
    strikesOf(context.state)
      .rounds.filter(round => !round.won && ticketsOf(round, signedIn(context)).length)
      .map(round => describe(context.state, round)),
  luckyStrikeUserTickets({ gameId }: GameId, context) {
    const round = findRound(context.state, gameId);
    return ticketsOf(round, signedIn(context)).map(ticket => ({ ...ticket, isWon: ticket === round.won }));
  },
  luckyStrikeGameHistory: ({ gameId }: GameId, context) =>
    resultFor(signedIn(context), findRound(context.state, gameId)),
  luckyStrikeGamesWinner: ({ paginationInput }: Paging, { state }) =>
    paged(
      strikesOf(state).rounds.flatMap(({ duration, tickets, won }) =>
        won
          ? { ...won.buyer, number: won.number, duration, zlvAmountWei: worth(tickets), title: kinds[duration].title }
          : [],
      ),
      paginationInput,
    ),
  luckyStrikeGamesStatistic(_, { state }) {
    const { rounds } = strikesOf(state);
    return { totalZlvAmountWei: worth(rounds.flatMap(({ tickets }) => tickets)), totalGamesCount: rounds.length };
  },
  luckyStrikeGamesHistory({ paginationInput }: Paging, context) {
    const player = signedIn(context);
    const played = strikesOf(context.state).rounds.filter(round => ticketsOf(round, player).length);
    return paged(
      played.map((round): Api<'LuckyStrikeGameHistoryItem'> => {
        // The rounds were filtered to those with own tickets, so a missing result can only mean
        // that the draw is still to come.
        const result = resultFor(player, round);
        return {
          id: round.id,
          zlvAmountWei: worth(round.tickets),
          status: result ? (result.isUserWinner ? 'Won' : 'Lost') : 'WaitingForResults',
          title: kinds[round.duration].title,
          createdAt: round.createdAt,
        };
      }),
      paginationInput,
    );
  },
} satisfies Resolvers<Context>;

export const luckyStrikeControls = {
  /** Who wins the rounds that end from now on: a player with tickets in them, with null somebody else; chance if absent. */
  setStrikeWinner({ state }: World, { email }: { email?: string | null }) {
    // Stays in force for all later draws until it is set again; rounds already drawn keep their
    // winner.
    strikesOf(state).winner = email;
  },
  /** Others take all places that are left in the open rounds. */
  fillStrikes({ state }: World) {
    for (const round of openRounds(state)) {
      // A new five-minute round has 4 buyers, so 46 places are left. The indexes start after the
      // regulars, so each ticket brings a new buyer and the round is exactly full.
      const places = kinds[round.duration].maxUsers - buyersOf(round).length;
      for (const index of many(places, place => place)) sell(round, other(state, REGULARS + index), 1);
    }
  },
};
