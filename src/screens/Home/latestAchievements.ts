import type { UserAchievement } from '@/api/types';

const COUNT = 3;

/** The recent ones first, each kind once. Whoever has none at all sees none. */
export function latestAchievements(recent: readonly UserAchievement[], all: readonly UserAchievement[]) {
  if (!all.length) return [];
  const kinds = new Map<string, UserAchievement>();
  for (const achievement of [...recent, ...all]) {
    if (!kinds.has(achievement.type)) kinds.set(achievement.type, achievement);
  }
  return [...kinds.values()].slice(0, COUNT);
}
