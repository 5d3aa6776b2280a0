import { MYSTERY_GAMES, type ValueOf } from '../../../src/api/enums';
import { ledgerOf } from '../ledger';
import { recordsOf } from '../records';
import { type Context, signedIn, type State } from '../state';
import type { Resolvers } from '../types';
import type { World } from '../world';

/** The entries by which games take their stakes. */
const STAKES = /GamePayment$|GamePredict$|^QuantumSpin$/;

/** The games that are switched off, and what somebody has won last, in coins. */
export const arcadeOf = recordsOf((_: State): { closed: ValueOf<typeof MYSTERY_GAMES>[]; lastWin: number | null } => ({
  closed: [],
  lastWin: 40,
}));

export const arcade = {
  games: (_, { state }) =>
    Object.values(MYSTERY_GAMES).map((type, index) => ({
      type,
      name: type,
      description: type,
      enabled: !arcadeOf(state).closed.includes(type),
      playersCount: 7 * (index + 1),
    })),
  /** A hundredth of all that the player has staked. */
  estimatedGamesTurnover(_, context) {
    const stakes = ledgerOf(signedIn(context)).gaming.filter(({ type }) => STAKES.test(type));
    const turnover = stakes.reduce((sum, { amount }) => sum - amount, 0n);
    return { zlvAmountWei: String(turnover / 100n), gamesCount: stakes.length };
  },
  latestGamesTurnoverReward: () => undefined,
} satisfies Resolvers<Context>;

export const arcadeControls = {
  /** Switches games off, and tells what was won last. */
  setGames({ state }: World, values: Partial<ReturnType<typeof arcadeOf>>) {
    return Object.assign(arcadeOf(state), values);
  },
};
