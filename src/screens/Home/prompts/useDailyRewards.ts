import AsyncStorage from '@react-native-async-storage/async-storage';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { GET_TRANSACTION_HISTORY, GET_ZLV_TRANSACTION_HISTORY } from '@/api/documents/wallet';
import { DAILY_REWARD_STATUS, type ValueOf, ZLV_WALLET_TRANSACTIONS } from '@/api/enums';
import type { User, VirtualWalletTransaction, ZlvWalletTransaction } from '@/api/types';
import { usePromptTurn } from '@/hooks/useShowOnce';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useOnReturn } from '@/providers/loaders/useOnReturn';
import { PAGE_SIZE } from '@/providers/loaders/usePagedList';
import { useRecord } from '@/providers/loaders/useRecord';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { now } from '@/utils/clock';
import { dateDiffInDays } from '@/utils/dates';

/** In days: what is older is no news. */
const FRESH = 4;

const isFresh = (credit: { createdAt: string } | undefined) =>
  credit !== undefined && dateDiffInDays(new Date(now()), credit.createdAt) < FRESH;

/** What has come last for the day's tasks, and for games against others. */
export type RewardsNews = {
  status: ValueOf<typeof DAILY_REWARD_STATUS>;
  reward?: VirtualWalletTransaction;
  bonus?: ZlvWalletTransaction;
};

export function sumUpNews(reward?: VirtualWalletTransaction, bonus?: ZlvWalletTransaction): RewardsNews {
  const { Both, Daily, Bonus, Unknown } = DAILY_REWARD_STATUS;
  if (isFresh(reward)) return { status: isFresh(bonus) ? Both : Daily, reward, bonus };
  return { status: isFresh(bonus) ? Bonus : Unknown, reward, bonus };
}

const keyOf = (player: User, credit: { id: string }) => `useDailyRewardsModalAndBonus-${player.id}-${credit.id}`;

/** A credit that was announced is none, also when another one comes. */
async function unlessAnnounced<Credit extends { id: string }>(player: User, credit: Credit | undefined) {
  const mark = credit && (await AsyncStorage.getItem(keyOf(player, credit)).catch(failure => errorsHandler(failure)));
  return mark ? undefined : credit;
}

/** Tells each reward once, when Home is in front and both histories have answered. */
export function useDailyRewards() {
  const { user } = useUser();
  const isFocused = useIsFocused();
  const rewards = useRecord(
    GET_TRANSACTION_HISTORY,
    { paginationInput: { types: ['GameIterationReward'] } },
    { isActive: false },
  );
  const bonuses = useRecord(
    GET_ZLV_TRANSACTION_HISTORY,
    { paginationInput: { types: [ZLV_WALLET_TRANSACTIONS.GamesTurnoverReward], limit: PAGE_SIZE } },
    { isActive: false },
  );

  /** Found out when the player's record was this; without news after a failure. */
  const [found, setFound] = useState<{ user: User; news?: RewardsNews }>();
  const latest = found?.user === user ? found : undefined;
  const news = latest?.news;

  const load = useEffectEvent(async () => {
    const [reward, bonus] = await Promise.all([rewards.reload(), bonuses.reload()]);
    if (!user || !reward || !bonus) return undefined;
    return sumUpNews(
      ...(await Promise.all([
        unlessAnnounced(user, reward.transactionHistory.items[0]),
        unlessAnnounced(user, bonus.zlvTransactionHistory.items[0]),
      ])),
    );
  });
  const isKnown = useEffectEvent(() => news !== undefined);
  const [returns, setReturns] = useState(0);
  useOnReturn(rewards.isFailed || bonuses.isFailed, () => setReturns(returns + 1));
  useEffect(() => {
    if (!user || !isFocused || isKnown()) return;
    let isCurrent = true;
    void load().then(answer => isCurrent && setFound({ user, news: answer }));
    return () => {
      isCurrent = false;
    };
  }, [user, isFocused, returns]);

  const isNews = news !== undefined && news.status !== DAILY_REWARD_STATUS.Unknown;
  const [announced, setAnnounced] = useState<RewardsNews>();
  const isDue = usePromptTurn(isFocused && isNews && news !== announced);
  const [isVisible, setIsVisible] = useState(false);
  const announce = useEffectEvent(() => {
    setAnnounced(news);
    setIsVisible(true);
    for (const credit of [news?.reward, news?.bonus]) {
      if (user && credit) {
        AsyncStorage.setItem(keyOf(user, credit), 'shown').catch(failure => errorsHandler(failure));
      }
    }
  });
  useEffect(() => {
    if (isDue) announce();
  }, [isDue]);

  return {
    news: announced,
    isVisible,
    close: () => setIsVisible(false),
    /** There is nothing to tell, or it was told. */
    isOver: latest !== undefined && (!isNews || news === announced),
  };
}
