/*
 * Runs duels of three guessing rounds against an opponent whose score is fixed. Open offers are
 * kept per state and a player's own games per player; joining moves an offer from the first list
 * to the second, while creating adds a game without an opponent. Both take the stake at once. A
 * game's status is derived from its rounds, opponent and refund mark, and the payout follows
 * whichever comes last, the player's third vote or the opponent.
 */
import { randomUUID } from 'node:crypto';
import { enterGaming } from '../ledger';
import { othersOf, portrait } from '../others';
import { many, one, paged, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, type Player, signedIn, type State, timestamp } from '../state';
import type { Api, Resolvers } from '../types';
import { arcadeOf } from './arcade';
import { amountOf, expire, type Offer, offers, ordered, type OrderedPaging, payOut, take, total } from './duels';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };

const choices = ['0 - 50', '51 - 200', '201 - 1000'];
const roundsCount = 3;

type LikesGame = {
  opponent?: Api<'UserSummary'>;
  rounds: Api<'MysteryLikesRound'>[];
  isRefunded?: boolean;
} & Offer;

/** Some creators have no pet, and some no name. */
const likesOffers = recordsOf((state: State) =>
  offers(state, 'likes').map((offer, index) => {
    // Of the 14 offers, those at 2 and 8 lose the name and those at 1, 6 and 11 the pet. The
    // changes go into a copy, so the shared list of others stays whole.
    const creator = one(othersOf(state), index);
    const { username, mainPet } = creator;
    return {
      ...offer,
      creator: { ...creator, username: index % 6 === 2 ? null : username, mainPet: index % 5 === 1 ? null : mainPet },
    };
  }),
);
const likesGames = recordsOf<Player, LikesGame[]>(() => []);

const pendingLikes = ({ id, zlvAmountWei, rounds }: LikesGame) => ({
  id,
  zlvAmountWei,
  roundsCompletedCount: rounds.length,
  roundsCount,
});

/** The opponent is right in every other round. */
const opponentRounds = (state: State) =>
  many(roundsCount, index => ({
    index: index + 1,
    petImageUrl: portrait(state, index),
    choice: one(choices, index),
    correctChoice: index % 2 === 0,
  }));
/**
 * Has to agree with opponentRounds, where the rounds at index 0 and 2 are right. A change to the
 * number of rounds or to that pattern changes this too.
 */
const opponentPoints = 2;

const points = (rounds: Api<'MysteryLikesRound'>[]) => rounds.filter(({ correctChoice }) => correctChoice).length;

/**
 * The order matters: a refunded game may have unplayed rounds and has no opponent, so the refund
 * is told first. Once both sides are there, 3 points against 2 win, 2 draw, and fewer lose.
 */
function likesStatus({ rounds, opponent, isRefunded }: LikesGame): Api<'DuelStatus'> {
  if (isRefunded) return 'Refund';
  if (rounds.length < roundsCount) return 'WaitingForMyself';
  if (!opponent) return 'WaitingForOpponent';
  const lead = points(rounds) - opponentPoints;
  if (!lead) return 'Draw';
  return lead > 0 ? 'Won' : 'Lost';
}

/**
 * The amount is doubled for a win, so a stake of 10 coins shows as 20. The opponent's rounds are
 * left out while there is no opponent.
 */
function likesResult(state: State, game: LikesGame): Api<'MysteryLikesGameResult'> {
  const status = likesStatus(game);
  return {
    ...game,
    status,
    zlvAmountWei: amountOf(game, status),
    opponentRounds: game.opponent && opponentRounds(state),
  };
}

/** Ends what nobody has joined in time. */
export function expireLikes(state: State) {
  // A game with an opponent is never refunded, however old it is. The mark that expire sets keeps
  // repeated runs from giving a stake back twice.
  for (const player of state.players.values()) {
    for (const game of likesGames(player)) if (!game.opponent) expire(state, player, 'MysteryLikesGame', game);
  }
}

function addLikesGame(context: Context, game: Omit<LikesGame, 'rounds'>) {
  enterGaming(context, 'MysteryLikesGamePayment', -BigInt(game.zlvAmountWei));
  const added = { ...game, rounds: [] };
  likesGames(signedIn(context)).unshift(added);
  return added;
}

/** Begins a game whose first round is played. */
export function seedLikesGame(state: State, player: Player) {
  const offer = { id: randomUUID(), zlvAmountWei: wei(10), createdAt: timestamp(state) };
  // The one round given here is a right one, so the player starts with a point and goes on at
  // index 1.
  likesGames(player).unshift({ ...offer, rounds: opponentRounds(state).slice(0, 1) });
}

/** Ends a player's games, as playing them to the end does. */
export function endLikesGames(state: State, player: Player) {
  // These rounds hold 2 points, the same as the opponent's, so a game with an opponent becomes a
  // draw and one without waits for its opponent.
  for (const game of likesGames(player)) game.rounds = opponentRounds(state);
}

/** Somebody joins what the player has created, and plays at once. */
export function joinLikesGames(context: Context) {
  for (const game of likesGames(signedIn(context))) {
    // Skipping joined games keeps them from being paid again. The opponent has to be set before
    // the status is read; if rounds are still unplayed, nothing is paid here and the last vote
    // does it.
    if (game.opponent || game.isRefunded) continue;
    game.opponent = one(othersOf(context.state), 0);
    payOut(context, 'MysteryLikesGame', game, likesStatus(game));
  }
}

export const mysteryLikes = {
  mysteryLikesGameStats: (_, { state }) => ({
    activeGamesCount: likesOffers(state).length,
    minimalBetZlvAmountWei: wei(10),
    totalPricePoolZlvAmountWei: total(likesOffers(state)),
    maxRoundsCount: roundsCount,
    gameMaxLifetimeDays: 7,
  }),
  mysteryLikesAvailableGames: ({ paginationInput }: OrderedPaging, { state }) =>
    paged(ordered(likesOffers(state), paginationInput.order), paginationInput),
  mysteryLikesCreateGame: ({ zlvAmountWei }: { zlvAmountWei: string }, context) =>
    pendingLikes(addLikesGame(context, { id: randomUUID(), zlvAmountWei, createdAt: timestamp(context.state) })),
  mysteryLikesJoinGame({ gameId }: GameId, context) {
    // The creator becomes the opponent, and the rest, with the offer's id and creation time,
    // becomes the player's game. Taking it from the list means that a second attempt to join is
    // refused.
    const { creator, ...game } = take(likesOffers(context.state), gameId, 'MYSTERYLIKES_GAME_UNJOINABLE');
    addLikesGame(context, { ...game, opponent: creator });
    return true;
  },
  mysteryLikesMyPendingGames: (_, context) =>
    likesGames(signedIn(context))
      .filter(game => likesStatus(game) === 'WaitingForMyself')
      .map(pendingLikes),
  mysteryLikesGameRound({ gameId }: GameId, context) {
    const game = likesGames(signedIn(context)).find(({ id }) => id === gameId);
    if (!game || game.rounds.length === roundsCount) throw refusal('NOT_FOUND');
    // The count of played rounds is the index of the next one, so asking again before voting gives
    // the same round.
    return {
      id: `${gameId}/${game.rounds.length}`,
      petImageUrl: portrait(context.state, game.rounds.length),
      predefinedChoices: choices,
    };
  },
  mysteryLikesVoteGameRound({ input }: { input: Api<'VoteMysteryLikesGameRoundInput'> }, context) {
    const [gameId, round] = input.gameRoundId.split('/');
    const game = likesGames(signedIn(context)).find(({ id }) => id === gameId);
    // A vote counts only for the round that is next: once "abc/0" is voted, the count is 1 and the
    // same id is refused.
    if (!game || game.isRefunded || game.rounds.length !== Number(round)) {
      throw refusal('MYSTERYLIKES_ROUND_NON_VOTABLE');
    }
    const index = game.rounds.length;
    const correctChoice = input.choice === one(choices, index);
    game.rounds.push({
      index: index + 1,
      petImageUrl: portrait(context.state, index),
      choice: input.choice,
      correctChoice,
    });
    // Called after each vote, but it pays only for a win or a draw, which need all rounds and an
    // opponent.
    payOut(context, 'MysteryLikesGame', game, likesStatus(game));
    return true;
  },
  mysteryLikesGameHistory({ gameId }: GameId, context) {
    const game = likesGames(signedIn(context)).find(({ id }) => id === gameId);
    return game && likesResult(context.state, game);
  },
  mysteryLikesGamesHistory: ({ paginationInput }: Paging, context) =>
    paged(
      likesGames(signedIn(context)).map(game => likesResult(context.state, game)),
      paginationInput,
    ),
  mysteryLikesGameLastGame(_, { state }) {
    const { lastWin } = arcadeOf(state);
    // Only null means that there was no win; 0 is still shown as one.
    return lastWin === null
      ? undefined
      : { petImageUrl: portrait(state, 0), zlvAmountWei: wei(lastWin), status: 'Won' };
  },
} satisfies Resolvers<Context>;
