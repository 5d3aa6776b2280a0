import { prices } from '../../chain/prices';
import { enterGaming } from '../ledger';
import { portrait } from '../others';
import { paged, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, now, type Player, signedIn, type State } from '../state';
import type { Api, Resolvers } from '../types';
import { endOf, roundAt } from './rounds';

type Paging = { paginationInput: Api<'PaginationInput'> };
type GameId = { gameId: string };

// The price always goes up.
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

export const tokenTeller = {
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
} satisfies Resolvers<Context>;
