/*
 * Makes up a list of achievements that is the same for whoever asks.
 */
import { portrait } from './others';
import { one } from './records';
import type { Context, State } from './state';
import type { Api, Resolvers } from './types';

/**
 * The place in the list decides the state: the first two are achieved, the first four show a
 * progress of 10, 8, 6 and 4, the others none. The title puts a space before each capital but the
 * first: FruitSlasher becomes Fruit Slasher.
 */
const achievementsOf = (state: State) =>
  (
    [
      'FruitSlasher',
      'MoneyBag',
      'LoyalFighter',
      'Ghostrider',
      'LuckyStroke',
      'UndercoverMillionaire',
      'LeaderboardMaster',
    ] as const
  ).map((type, index): Api<'UserAchievement'> => ({
    type,
    achievedAt: index < 2 ? '2026-01-05T10:00:00.000Z' : undefined,
    progress: index < 4 ? 10 - index * 2 : undefined,
    targetProgress: 10,
    title: type.replace(/(?!^)[A-Z]/g, ' $&'),
    description: 'Play and win ten times.',
    templateUrl: portrait(state, index),
    backgroundColor: one(['#7c5cff', '#2bb673'], index),
    shadowColor: one(['#5a3fd6', '#1e8a56'], index),
  }));

export const community = {
  userAchievements: (_, { state }) => achievementsOf(state),
  recentlyUserAchievements: (_, { state }) => achievementsOf(state).slice(0, 3),
} satisfies Resolvers<Context>;
