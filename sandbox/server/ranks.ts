import { wei } from './records';

/** Slug, price of a mint in dollars, highest level. */
const table: [string, number, number][] = [
  ['free', 0, 3],
  ['starter', 5, 5],
  ['common', 10, 10],
  ['uncommon', 20, 15],
  ['unusual', 40, 20],
  ['rare', 75, 30],
  ['mystical', 120, 35],
  ['legendary', 200, 40],
  ['epic', 350, 50],
  ['exotic', 600, 60],
  ['royal', 1000, 80],
  ['diamond', 2000, 100],
];

/** All ranks with what they give a pet, the cheapest first. */
export const ranks = table.map(([slug, dollars, maxPetLevel], index) => ({
  slug,
  dollars,
  maxPetLevel,
  next: table[index + 1]?.[0],
  baseZlvpRewardWei: wei(5 + dollars),
  dailyUnlockRate: 1 + index / 2,
  rewardConsumptionPercentage: 12 - index / 2,
  maxAgeDays: 60 + 30 * index,
  levelRewardModifier: 2.5,
  rewardUnlockDaysPeriod: Math.round(100 / (1 + index / 2)),
}));

export const findRank = (slug: string) => ranks.find(rank => rank.slug === slug)!;
