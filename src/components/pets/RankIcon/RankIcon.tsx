/*
 * Maps a rank's slug to its badge and draws it as a square of the asked size. The list of priced
 * ranks stands apart from that map, so a new priced rank has to be added to both.
 */
import Common from '@assets/ranks/common.svg';
import Diamond from '@assets/ranks/diamond.svg';
import Epic from '@assets/ranks/epic.svg';
import Exotic from '@assets/ranks/exotic.svg';
import Free from '@assets/ranks/free.svg';
import Legendary from '@assets/ranks/legendary.svg';
import Mystical from '@assets/ranks/mystical.svg';
import Rare from '@assets/ranks/rare.svg';
import Royal from '@assets/ranks/royal.svg';
import Starter from '@assets/ranks/starter.svg';
import Uncommon from '@assets/ranks/uncommon.svg';
import Unusual from '@assets/ranks/unusual.svg';
import type { FC } from 'react';

/**
 * Also holds free and starter, which aren't in RanksSlugs. Partial makes the type admit that a
 * slug may have no badge.
 */
const badges: Partial<Record<string, FC<{ width: number; height: number }>>> = {
  free: Free,
  starter: Starter,
  common: Common,
  uncommon: Uncommon,
  unusual: Unusual,
  rare: Rare,
  mystical: Mystical,
  legendary: Legendary,
  epic: Epic,
  exotic: Exotic,
  royal: Royal,
  diamond: Diamond,
};

/** The ranks that have a price, rising. */
export const RanksSlugs = [
  'common',
  'uncommon',
  'unusual',
  'rare',
  'mystical',
  'legendary',
  'epic',
  'exotic',
  'royal',
  'diamond',
] as const;

type Props = { slug: string | null | undefined; size?: number };

export function RankIcon({ slug, size = 72 }: Props) {
  // A slug without a badge draws nothing and takes no space.
  const Badge = badges[slug ?? ''];
  return Badge ? <Badge width={size} height={size} /> : null;
}
