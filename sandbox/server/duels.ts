/*
 * Runs the arcade: two duels played for a stake, and the breeding of pets into drafts that can be
 * minted. Open offers are kept per State, a player's own games and drafts per Player; joining
 * takes an offer off the first list and puts a game on the second. Stakes are paid on entry. A
 * duel's status isn't stored but worked out from its rounds or counters, and after a move it
 * decides whether `payOut` enters a prize. Opponents are made up and their results fixed.
 */
import { createDecipheriv, createHash, randomInt, randomUUID } from 'node:crypto';
import { enterGaming, ledgerOf } from './ledger';
import { othersOf, portrait, summaryOf } from './others';
import { coinOptions, sell } from './payments';
import { addPet, findOwnPet, ownPets, Pet } from './pets';
import { drawPet, findImage } from './pictures';
import { findRank, ranks } from './ranks';
import { many, one, paged, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, type Player, signedIn, type State, timestamp, walletOf } from './state';
import type { Api, Resolvers } from './types';

/** The entries by which games take their stakes. */
const STAKES = /GamePayment$|GamePredict$|^QuantumSpin$/;

type Paging = { paginationInput: Api<'PaginationInput'> };
type OrderedPaging = { paginationInput: Api<'MysteryLikesAvailableGamePaginationInput'> };
type GameId = { gameId: string };
type Pair = { pet1Id: string; pet2Id: string };

type Offer = {
  id: string;
  /**
   * Wei as decimal text: read with BigInt where money moves, and with Number where a rough
   * comparison is enough.
   */
  zlvAmountWei: string;
  createdAt: string;
};

function ordered<Game extends Offer>(games: Game[], order: Api<'ActiveGamesOrder'> | null | undefined) {
  const byAmount = (a: Game, b: Game) => Number(a.zlvAmountWei) - Number(b.zlvAmountWei);
  const byTime = (a: Game, b: Game) => a.createdAt.localeCompare(b.createdAt);
  // `toSorted` copies, so the list that the state keeps stays in its own order.
  const sorted = games.toSorted(order === 'Highest' || order === 'Lowest' ? byAmount : byTime);
  // Both sorts run upwards and are turned round for the rest; without an order the newest come
  // first. Amounts of 10, 30 and 20 give 30, 20, 10 for 'Highest'. Offers of the same time swap
  // places when reversed.
  return order === 'Lowest' || order === 'Oldest' ? sorted : sorted.toReversed();
}

/**
 * Fourteen offers of 10 to 140 coins, with ids such as likes-0, which hold no slash and so can be
 * part of a round's id.
 */
const offers = (state: State, game: string) =>
  many(14, (index): Offer => ({
    id: `${game}-${index}`,
    zlvAmountWei: wei(10 * (index + 1)),
    createdAt: timestamp(state),
  }));

/**
 * Summed as BigInt, so large amounts stay exact; an empty list gives '0'.
 */
const total = (games: Offer[]) => String(games.reduce((sum, { zlvAmountWei }) => sum + BigInt(zlvAmountWei), 0n));

/** Takes an open game off the list: who joins it later comes too late. */
function take<Game extends Offer>(games: Game[], id: string, code: string) {
  const index = games.findIndex(game => game.id === id);
  if (index < 0) throw refusal(code);
  // Splices in place, so it has to be given the array that the state keeps, not a sorted or
  // filtered copy.
  return games.splice(index, 1)[0]!;
}

/** Pays a duel out: twice the stake for a win, the stake for a draw. */
function payOut(context: Context, game: string, { zlvAmountWei }: Offer, status: Api<'DuelStatus'>) {
  // A loss needs no entry, as the stake left the ledger when the game was added; a waiting game
  // has nothing to pay yet.
  if (status !== 'Won' && status !== 'Draw') return;
  // For a stake of 10, a win enters 20, which leaves the player 10 ahead, and a draw enters 10,
  // which leaves them even.
  const amount = BigInt(zlvAmountWei) * (status === 'Won' ? 2n : 1n);
  // Gives names such as MysteryLikesGameWin, which `STAKES` doesn't match, so prizes stay out of
  // the turnover.
  const type = `${game}${status === 'Won' ? 'Win' : 'Draw'}`;
  enterGaming(context, type, amount);
}

// Mystery Likes

const choices = ['0 - 50', '51 - 200', '201 - 1000'];
/**
 * Tied to `opponentPoints`, which is counted for three rounds.
 */
const roundsCount = 3;

/**
 * Without an opponent the game waits for somebody to join. The number of rounds shows how far the
 * player has got, so there is no separate counter.
 */
type LikesGame = {
  opponent?: Api<'UserSummary'>;
  rounds: Api<'MysteryLikesRound'>[];
} & Offer;

const likesOffers = recordsOf((state: State) =>
  offers(state, 'likes').map((offer, index) => ({ ...offer, creator: one(othersOf(state), index) })),
);
/**
 * Newest first, since games are added at the front.
 */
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
 * What `opponentRounds` gives: of the places 0, 1 and 2, the even ones are right. Change the two
 * together.
 */
const opponentPoints = 2;

const points = (rounds: Api<'MysteryLikesRound'>[]) => rounds.filter(({ correctChoice }) => correctChoice).length;

function likesStatus({ rounds, opponent }: LikesGame): Api<'DuelStatus'> {
  // The player's own rounds are checked first, so an unfinished game waits for the player even
  // when nobody has joined.
  if (rounds.length < roundsCount) return 'WaitingForMyself';
  if (!opponent) return 'WaitingForOpponent';
  // Three right answers lead by 1 and win, two draw, one or none loses.
  const lead = points(rounds) - opponentPoints;
  if (!lead) return 'Draw';
  return lead > 0 ? 'Won' : 'Lost';
}

const likesResult = (state: State, game: LikesGame): Api<'MysteryLikesGameResult'> => ({
  ...game,
  status: likesStatus(game),
  opponentRounds: game.opponent && opponentRounds(state),
});

function addLikesGame(context: Context, game: Omit<LikesGame, 'rounds'>) {
  // Paid before the game is listed: if the ledger throws, the player's list stays as it was.
  enterGaming(context, 'MysteryLikesGamePayment', -BigInt(game.zlvAmountWei));
  const added = { ...game, rounds: [] };
  likesGames(signedIn(context)).unshift(added);
  return added;
}

// DOD Edororevu

const draftsOf = recordsOf<Player, Api<'BreedingPetDraft'>[]>(() => []);
const breedingPrice = wei(50);

/** A pair gives the lower of its ranks, or with some luck the next one. */
function chancesOf(rank1: string, rank2: string) {
  // `filter` keeps the order of `ranks`, which runs upwards, so the first match is the lower rank;
  // two parents of one rank give a single match. The second and the fourth rank lead to the second
  // at 70% and the one after it at 30%.
  const [lower] = ranks.filter(({ slug }) => slug === rank1 || slug === rank2);
  const { slug, next } = lower!;
  // Reached when both parents have the last rank, as a lower one would have a next.
  if (!next) return [{ rankId: slug, winChance: 100 }];
  return [
    { rankId: slug, winChance: 70 },
    { rankId: next, winChance: 30 },
  ];
}

function findDraft(context: Context, petDraftId: string) {
  // Searches the player's own drafts, so somebody else's id is refused just like an unknown one.
  const draft = draftsOf(signedIn(context)).find(({ id }) => id === petDraftId);
  if (!draft) throw refusal('NOT_FOUND');
  return draft;
}

// NFT Royal

type Rules = Pick<Api<'NftRoyaleGame'>, 'mode' | 'complexity' | 'livesCount'>;

type RoyalGame = {
  opponentUsername?: string;
  /**
   * Counted up from 0 by the events of the run; with an opponent, it decides the result.
   */
  myFruitsCount: number;
  myLivesCount: number;
  /**
   * Set by the 'end' event or by `endDuels`; it moves the game from the pending ones to those that
   * can be looked up by id.
   */
  isOver: boolean;
} & Rules &
  Offer;

/**
 * Sent along with each pending game for the client to play by. The server itself reads
 * `scorePerFruit` for the score.
 */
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

/**
 * Modes, complexities and lives change at different paces, so the list shows mixed rules: lives go
 * 1, 2, 3, 1. Every other creator has no avatar.
 */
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
  // A run starts with the lives its rules grant and no fruits.
  const added = { ...game, myFruitsCount: 0, myLivesCount: game.livesCount, isOver: false };
  royalGames(signedIn(context)).unshift(added);
  return pendingRoyal(added);
}

const hash = (text: string) => createHash('sha512').update(text).digest('hex');

/** Reads an event of a run, which only the player's own client can have written. */
function decipher(player: Player, { gameId, data }: Api<'NftRoyaleGameEventInput'>): string {
  // The client has to derive the same pair. The hex digits are used as text, not decoded: 32
  // characters make the 32 bytes of an AES-256 key, 16 the initialisation vector of one block.
  const [key, vector] = [hash(`${player.id}-${gameId}`).slice(0, 32), hash(gameId).slice(0, 16)];
  // Two layers to undo: base64 around hex digits, and those around the encrypted bytes.
  const text = Buffer.from(Buffer.from(data, 'base64').toString(), 'hex');
  const cipher = createDecipheriv('aes-256-cbc', key, vector);
  // Of the decrypted JSON just the type is used. Text encrypted with another key makes `final` or
  // `JSON.parse` throw, so no event is counted.
  return JSON.parse(Buffer.concat([cipher.update(text), cipher.final()]).toString()).type;
}

/** Every opponent has collected five fruits. */
function royalResult({ isOver, ...game }: RoyalGame): Api<'NftRoyaleGameResult'> {
  const score = (fruits: number) => fruits * gameplayConfig.scorePerFruit;
  const result = { ...game, myScore: score(game.myFruitsCount) };
  // The same order of checks as in `likesStatus`: the player's own run first, then whether there
  // is an opponent to compare with.
  if (!isOver) return { ...result, status: 'WaitingForMyself' };
  if (!game.opponentUsername) return { ...result, status: 'WaitingForOpponent' };
  const opponent = { opponentScore: score(5), opponentFruitsCount: 5, opponentLivesCount: 0 };
  // Fruits alone decide: six win, five draw, four lose. The scores, ten points a fruit, are there
  // to be shown.
  const status = game.myFruitsCount > 5 ? 'Won' : game.myFruitsCount < 5 ? 'Lost' : 'Draw';
  return { ...result, ...opponent, status };
}

const games = ['MysteriousLikes', 'NftRoyale', 'Breeding', 'LuckyStrike', 'QuantumSpin', 'Tokenteller'] as const;
type Game = (typeof games)[number];
export type Duel = Extract<Game, 'MysteriousLikes' | 'NftRoyale'>;

/** The games that are switched off, and what somebody has won last, in coins. */
export const arcadeOf = recordsOf((_: State): { closed: Game[]; lastWin: number | null } => ({
  closed: [],
  lastWin: 40,
}));

/** Begins a duel that waits for the player's turn; of Mystery Likes, the first round is played. */
export function seedDuel(state: State, player: Player, duel: Duel) {
  // No stake is taken from the ledger here, unlike in a game that the player creates. There is no
  // opponent either, so once played it waits for one.
  const offer = { id: randomUUID(), zlvAmountWei: wei(10), createdAt: timestamp(state) };
  if (duel === 'MysteriousLikes') likesGames(player).unshift({ ...offer, rounds: opponentRounds(state).slice(0, 1) });
  else {
    const rules = { mode: 'Score', complexity: 'Easy', livesCount: 3 } as const;
    royalGames(player).unshift({ ...offer, ...rules, myFruitsCount: 0, myLivesCount: 3, isOver: false });
  }
}

/** Ends a player's duels, as playing them to the end does. */
export function endDuels(state: State, player: Player) {
  // Replaces the rounds by the opponent's own, which makes a draw where there is an opponent.
  // Nothing is paid out here: this sets the final state without going through `payOut`.
  for (const game of likesGames(player)) game.rounds = opponentRounds(state);
  for (const game of royalGames(player)) game.isOver = true;
}

export const duels = {
  games: (_, { state }) =>
    games.map((type, index) => ({
      type,
      name: type,
      description: type,
      enabled: !arcadeOf(state).closed.includes(type),
      playersCount: 7 * (index + 1),
    })),
  /** A hundredth of all that the player has staked. */
  estimatedGamesTurnover(_, context) {
    // Picks stakes by the name of their entry, so a new game counts once its entry's name fits
    // `STAKES`.
    const stakes = ledgerOf(signedIn(context)).gaming.filter(({ type }) => STAKES.test(type));
    // Stakes are negative in the ledger, and subtracting turns them round: -10 and -30 make 40.
    const turnover = stakes.reduce((sum, { amount }) => sum - amount, 0n);
    // BigInt division drops the remainder: 250 wei give 2.
    return { zlvAmountWei: String(turnover / 100n), gamesCount: stakes.length };
  },
  latestGamesTurnoverReward: () => undefined,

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
    // The offer's creator becomes the opponent; its id and stake carry over into the player's
    // game.
    const { creator, ...game } = take(likesOffers(context.state), gameId, 'MYSTERYLIKES_GAME_UNJOINABLE');
    addLikesGame(context, { ...game, opponent: creator });
    return true;
  },
  // A game with all its rounds played leaves this list even if no opponent has come yet.
  mysteryLikesMyPendingGames: (_, context) =>
    likesGames(signedIn(context))
      .filter(({ rounds }) => rounds.length < roundsCount)
      .map(pendingLikes),
  mysteryLikesGameRound({ gameId }: GameId, context) {
    const game = likesGames(signedIn(context)).find(({ id }) => id === gameId);
    if (!game || game.rounds.length === roundsCount) throw refusal('NOT_FOUND');
    // The id joins the game and the number of rounds played, such as likes-3/1 for the second
    // round. Asking again before a vote gives the same round, and the vote takes the id apart.
    return {
      id: `${gameId}/${game.rounds.length}`,
      petImageUrl: portrait(context.state, game.rounds.length),
      predefinedChoices: choices,
    };
  },
  mysteryLikesVoteGameRound({ input }: { input: Api<'VoteMysteryLikesGameRoundInput'> }, context) {
    const player = signedIn(context);
    const [gameId, round] = input.gameRoundId.split('/');
    const game = likesGames(player).find(({ id }) => id === gameId);
    // The number must equal the rounds played so far, so a vote sent twice for one round is
    // refused the second time.
    if (!game || game.rounds.length !== Number(round)) throw refusal('MYSTERYLIKES_ROUND_NON_VOTABLE');
    const index = game.rounds.length;
    // The right answer depends on the round's place alone, and is the one that the opponent's list
    // shows for it.
    const correctChoice = input.choice === one(choices, index);
    game.rounds.push({
      index: index + 1,
      petImageUrl: portrait(context.state, index),
      choice: input.choice,
      correctChoice,
    });
    // Called after each vote; before the last round, or without an opponent, the status is a
    // waiting one and nothing is entered.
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
    // Tested against null, so a last win of 0 would still be shown.
    return lastWin === null
      ? undefined
      : { petImageUrl: portrait(state, 0), zlvAmountWei: wei(lastWin), status: 'Won' };
  },

  // Lists pairs of equal rank. The last rank has no next one and is left out; the chance repeats
  // the 30 in `chancesOf` and must change with it.
  breedingRanksStats: () =>
    ranks.flatMap(({ slug, next }) =>
      next
        ? {
            rank1Id: slug,
            rank2Id: slug,
            winRankId: next,
            winChance: 30,
            payment: { token: 'VZLV', amountWei: breedingPrice },
          }
        : [],
    ),
  breedingPets: (_, context) =>
    ownPets(context.state, signedIn(context))
      .filter(pet => !pet.dead && !pet.ageDead)
      .map(summaryOf),
  breedingPetsPairStats({ pet1Id, pet2Id }: Pair, context) {
    const [rank1, rank2] = [findOwnPet(context, pet1Id).rank, findOwnPet(context, pet2Id).rank];
    return { vzlvAmountWei: breedingPrice, chances: chancesOf(rank1, rank2) };
  },
  breedingBreedPets({ pet1Id, pet2Id }: Pair, context) {
    const [parent1, parent2] = [findOwnPet(context, pet1Id), findOwnPet(context, pet2Id)];
    // Compares the objects themselves, and does so before the price is taken.
    if (parent1 === parent2) throw refusal('PET_WRONG_STATE');
    enterGaming(context, 'Breeding', -BigInt(breedingPrice));
    // `lucky` is missing when both parents have the last rank, and the usual rank is then certain.
    // Otherwise `randomInt(100)` gives 0 to 99, and the 30 values below 30 win the next rank.
    const [usual, lucky] = chancesOf(parent1.rank, parent2.rank);
    // Four numbers in a row from a random start: 17 leads to 17, 18, 19 and 20.
    const images = many(4, index => drawPet(context.state, randomInt(100) + index));
    const draft: Api<'BreedingPetDraft'> = {
      id: randomUUID(),
      rank: (lucky && randomInt(100) < lucky.winChance ? lucky : usual!).rankId,
      parent1: summaryOf(parent1),
      parent2: summaryOf(parent2),
      selectableImages: images.map(({ id, url }) => ({ id, url: url ?? '' })),
      editable: true,
      mintable: true,
    };
    draftsOf(signedIn(context)).push(draft);
    return draft;
  },
  breedingPetDrafts: (_, context) => draftsOf(signedIn(context)),
  breedingPetDraftDetails: ({ petDraftId }: { petDraftId: string }, context) => findDraft(context, petDraftId),
  breedingPetDraftUpdate(
    { petDraftId, name, imageId }: { petDraftId: string; name: string; imageId: string },
    context,
  ) {
    const draft = findDraft(context, petDraftId);
    // The picture has to be one of those drawn for this draft.
    const image = draft.selectableImages.find(({ id }) => id === imageId);
    if (!image) throw refusal('NOT_FOUND');
    Object.assign(draft, { name, selectedImageId: imageId, imageUrl: image.url });
    return true;
  },

  async breedingMintPetDraft({ petDraftId }: { petDraftId: string }, context) {
    const { state } = context;
    const player = signedIn(context);
    const draft = findDraft(context, petDraftId);
    // Both are set by `breedingPetDraftUpdate`, so that has to come before minting.
    if (!draft.name || !draft.selectedImageId) throw refusal('PET_WRONG_STATE');
    const image = findImage(state, draft.selectedImageId);
    const pet = new Pet(state, { name: draft.name, image, rank: draft.rank, creatorAddress: walletOf(player) });
    // A tenth of the rank's price and a dollar: 6 for a rank of 50. The first coin option is
    // taken, without asking the player.
    const [payment] = coinOptions(state, findRank(draft.rank).dollars / 10 + 1);
    // Handed to `sell` to complete the mint: the pet joins the state and the draft goes. Until it
    // runs, the draft stays on the list.
    const give = (tokenId?: string) => {
      pet.tokenId = tokenId;
      addPet(state, pet);
      draftsOf(player).splice(draftsOf(player).indexOf(draft), 1);
    };
    // The pet already has its id, so the client can be told it together with the payment, before
    // `give` needs to have run.
    return { ...(await sell(context, payment!, { type: 'PetMintPayment', petsToMint: 1, give })), petId: pet.id };
  },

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
    // The creator's name is kept as the opponent's, which marks the game as one that can be
    // decided; the rules and the stake carry over.
    const { creatorUsername, ...game } = take(royalOffers(context.state), gameId, 'NFTROYALE_GAME_UNJOINABLE');
    return addRoyalGame(context, { ...game, opponentUsername: creatorUsername });
  },
  nftRoyaleMyPendingGames: (_, context) =>
    royalGames(signedIn(context))
      .filter(({ isOver }) => !isOver)
      .map(pendingRoyal),
  nftRoyaleRegisterGameEvent({ input }: { input: Api<'NftRoyaleGameEventInput'> }, context) {
    const player = signedIn(context);
    // A finished run isn't found any more, so a second 'end' is refused and can't pay again.
    const game = royalGames(player).find(({ id, isOver }) => id === input.gameId && !isOver);
    if (!game) throw refusal('NOT_FOUND');
    const type = decipher(player, input);
    if (type === 'fruit-collected') game.myFruitsCount++;
    if (type === 'obstacle-collided') game.myLivesCount--;
    // The run ends by this event, not by running out of lives. Other types leave the counters
    // alone.
    game.isOver = type === 'end';
    // Until the end the status is a waiting one, so the earlier events of a run enter nothing.
    payOut(context, 'NftRoyaleGame', game, royalResult(game).status);
    return true;
  },
  nftRoyaleGameHistory({ gameId }: GameId, context) {
    // A run still going gives undefined here, though the list below shows it as waiting for the
    // player.
    const game = royalGames(signedIn(context)).find(({ id, isOver }) => id === gameId && isOver);
    return game && royalResult(game);
  },
  nftRoyaleGamesHistory: ({ paginationInput }: Paging, context) =>
    paged(royalGames(signedIn(context)).map(royalResult), paginationInput),
} satisfies Resolvers<Context>;
