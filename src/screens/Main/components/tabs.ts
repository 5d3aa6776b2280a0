import CharityActive from '@assets/icons/tab-charity-active.svg';
import Charity from '@assets/icons/tab-charity.svg';
import CollectionActive from '@assets/icons/tab-collection-active.svg';
import Collection from '@assets/icons/tab-collection.svg';
import HomeActive from '@assets/icons/tab-home-active.svg';
import Home from '@assets/icons/tab-home.svg';
import LeaderboardActive from '@assets/icons/tab-leaderboard-active.svg';
import Leaderboard from '@assets/icons/tab-leaderboard.svg';
import MarketplaceActive from '@assets/icons/tab-marketplace-active.svg';
import Marketplace from '@assets/icons/tab-marketplace.svg';
import PlayActive from '@assets/icons/tab-play-active.svg';
import Play from '@assets/icons/tab-play.svg';
import ReferralsActive from '@assets/icons/tab-referrals-active.svg';
import Referrals from '@assets/icons/tab-referrals.svg';
import type { FC } from 'react';
import type { TextKey } from '@/i18n/i18n';
import { ROUTES } from '@/navigation/routes';

type Drawing = FC<{ width: number; height: number; color: string }>;

export const iconsData = {
  [ROUTES.PLAY]: { icon: Play, iconActive: PlayActive },
  [ROUTES.COLLECTION]: { icon: Collection, iconActive: CollectionActive },
  [ROUTES.CHARITY]: { icon: Charity, iconActive: CharityActive },
  [ROUTES.HOME]: { icon: Home, iconActive: HomeActive },
  [ROUTES.LEADERBOARD]: { icon: Leaderboard, iconActive: LeaderboardActive },
  [ROUTES.REFERRALS]: { icon: Referrals, iconActive: ReferralsActive },
  [ROUTES.MARKETPLACE]: { icon: Marketplace, iconActive: MarketplaceActive },
} satisfies Record<string, { icon: Drawing; iconActive: Drawing }>;

export type TabName = keyof typeof iconsData;

/** What a screen reader says of a tab. */
export const tabLabels: Record<TabName, TextKey> = {
  [ROUTES.PLAY]: 'bottomNavigation.play',
  [ROUTES.COLLECTION]: 'bottomNavigation.collection',
  [ROUTES.CHARITY]: 'bottomNavigation.charity',
  [ROUTES.HOME]: 'navigationBar.wallet.MAIN',
  [ROUTES.LEADERBOARD]: 'bottomNavigation.statistics',
  [ROUTES.REFERRALS]: 'navigationBar.referrals.all',
  [ROUTES.MARKETPLACE]: 'bottomNavigation.marketplace',
};

export const leftTabs: TabName[] = [ROUTES.PLAY, ROUTES.COLLECTION, ROUTES.CHARITY];
export const rightTabs: TabName[] = [ROUTES.LEADERBOARD, ROUTES.REFERRALS, ROUTES.MARKETPLACE];
