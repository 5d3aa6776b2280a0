/*
 * Picks the picture of an achievement by its slug and by whether it has been achieved. Each slug
 * has a pair of drawings in a fixed order, and the component reads one of them by index.
 */
import FruitSlasherLocked from '@assets/scenes/achievement-fruit-slasher-locked.svg';
import FruitSlasher from '@assets/scenes/achievement-fruit-slasher.svg';
import GhostriderLocked from '@assets/scenes/achievement-ghostrider-locked.svg';
import Ghostrider from '@assets/scenes/achievement-ghostrider.svg';
import LeaderboardMasterLocked from '@assets/scenes/achievement-leaderboard-master-locked.svg';
import LeaderboardMaster from '@assets/scenes/achievement-leaderboard-master.svg';
import LoyalFighterLocked from '@assets/scenes/achievement-loyal-fighter-locked.svg';
import LoyalFighter from '@assets/scenes/achievement-loyal-fighter.svg';
import LuckyStrokeLocked from '@assets/scenes/achievement-lucky-stroke-locked.svg';
import LuckyStroke from '@assets/scenes/achievement-lucky-stroke.svg';
import MoneyBagLocked from '@assets/scenes/achievement-money-bag-locked.svg';
import MoneyBag from '@assets/scenes/achievement-money-bag.svg';
import UndercoverMillionaireLocked from '@assets/scenes/achievement-undercover-millionaire-locked.svg';
import UndercoverMillionaire from '@assets/scenes/achievement-undercover-millionaire.svg';
import type { FC } from 'react';

/** The kinds of achievements that have pictures: unlocked and locked. The server may know more. */
const USER_ACHIEVEMENTS: Partial<Record<string, readonly [unlocked: FC, locked: FC]>> = {
  FruitSlasher: [FruitSlasher, FruitSlasherLocked],
  Ghostrider: [Ghostrider, GhostriderLocked],
  MoneyBag: [MoneyBag, MoneyBagLocked],
  LuckyStroke: [LuckyStroke, LuckyStrokeLocked],
  LoyalFighter: [LoyalFighter, LoyalFighterLocked],
  UndercoverMillionaire: [UndercoverMillionaire, UndercoverMillionaireLocked],
  LeaderboardMaster: [LeaderboardMaster, LeaderboardMasterLocked],
};

/**
 * The slug must match a key exactly, capitals included.
 */
export function UserAchievementsIcon({ slug, achieved }: { slug: string; achieved: boolean }) {
  // Index 0 is the unlocked drawing and 1 the locked one: MoneyBag with achieved false gives
  // MoneyBagLocked. A slug without an entry stops at the optional chaining and draws nothing, so
  // the list still works with kinds that have no picture.
  const Picture = USER_ACHIEVEMENTS[slug]?.[achieved ? 0 : 1];
  // Drawn without a size, so the drawing's own size counts.
  return Picture ? <Picture /> : null;
}
