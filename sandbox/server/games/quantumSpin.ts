/*
 * Runs a prize wheel on which each spin costs a fixed price and brings one of the listed prizes. A
 * spin charges the price, settles on a prize, credits it and then takes the next round number,
 * which serves as the spin's id and as the input of its hash. Spins are kept per player, newest
 * first, while the round number and a prize set by the control are shared by the whole state.
 */
import { createHash, randomInt } from 'node:crypto';
import { enterGaming } from '../ledger';
import { paged, recordsOf, wei } from '../records';
import { type Context, type Player, signedIn, type State, timestamp } from '../state';
import type { Api, Resolvers } from '../types';
import type { World } from '../world';

type Paging = { paginationInput: Api<'PaginationInput'> };

const spinPrice = wei(10);
/** Each with its chance and the two colours of its place on the wheel. */
const prizes = (
  [
    [5, 40, '#8FB4E8', '#4A62C8'],
    [10, 30, '#7EDDBB', '#237A61'],
    [15, 16, '#F5D54A', '#96690A'],
    [25, 9, '#EE9F7F', '#A84A3B'],
    [50, 4, '#DDAF86', '#85562F'],
    [100, 1, '#D9B3F0', '#8146B0'],
  ] as const
).map(([amount, chance, backgroundColor, borderColor]): Api<'QuantumSpinPrize'> => ({
  chance,
  zlvAmountWei: wei(amount),
  backgroundColor,
  borderColor,
}));
const spins = recordsOf<Player, Api<'QuantumSpinGame'>[]>(() => []);
/** The last round, and what the next ones bring in wei; chance if absent. */
const drawn = recordsOf((_: State): { round: number; next?: string } => ({ round: 369_861 }));

function drawPrize(state: State) {
  const { next } = drawn(state);
  // A set prize isn't used up: it comes with each spin until it is changed.
  if (next) return next;
  // The chances must add up to 100, or some draws would find no prize. A draw of 75 goes down to
  // 35, 5 and then -11, which picks the prize of 15.
  let rest = randomInt(100);
  return prizes.find(({ chance }) => (rest -= chance) < 0)!.zlvAmountWei;
}

const spinHash = (id: string) => createHash('sha256').update(id).digest('hex');

export const quantumSpin = {
  quantumSpinGameConfig: () => ({
    spinPriceZlvAmountWei: spinPrice,
    pregeneratedHashesCount: 10_000_000,
    globalSeed: spinHash('seed'),
    twitterBlockPostUrl: 'https://social.example/post',
  }),
  quantumSpinGamePrizes: () => prizes,
  quantumSpinGameSpin(_, context) {
    enterGaming(context, 'QuantumSpin', -BigInt(spinPrice));
    const zlvAmountWei = drawPrize(context.state);
    enterGaming(context, 'QuantumSpinReward', BigInt(zlvAmountWei));
    const id = String(++drawn(context.state).round);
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

export const spinControls = {
  /** What the wheel brings from now on, in coins; also what it doesn't show. Chance if absent. */
  setSpinPrize({ state }: World, { amount }: { amount?: number }) {
    // Only undefined returns to chance; an amount of 0 is a set prize like the others.
    drawn(state).next = amount === undefined ? undefined : wei(amount);
  },
};
