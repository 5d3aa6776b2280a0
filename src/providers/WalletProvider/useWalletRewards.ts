/*
 * Joins the player's balance and a paged, filtered transaction history into one object for the
 * screens. The chosen filter and the shown one are kept apart: choosing alone loads nothing, while
 * a change of the shown one changes the query's input and so starts a load. Both lists of loading
 * flags meet in the result, where a refresh of either counts as pull-to-refresh.
 */
import { useState } from 'react';
import { GET_TRANSACTION_HISTORY, GET_USER_BALANCE } from '@/api/documents/wallet';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { usePagedList } from '@/providers/loaders/usePagedList';
import { useRecord } from '@/providers/loaders/useRecord';

export const rewardsConfig = {
  defaultFilter: 'ALL',
  filters: ['ALL', 'GameIterationReward', 'ReferralReward', 'Claim', 'MintBonus', 'GameRewardStakeBonus'],
} as const;

export type RewardsFilter = (typeof rewardsConfig.filters)[number];

/** The rewards that the game server keeps for the player, and their history. Nothing is loaded before it is asked for. */
export function useWalletRewards(initialFilter: RewardsFilter = rewardsConfig.defaultFilter) {
  const [filter, setFilter] = useState(initialFilter);
  /** The filter of the history that is shown; none until somebody wants to see it. */
  const [shownFilter, setShownFilter] = useState<RewardsFilter>();
  const [userBalanceLoading, setUserBalanceLoading] = useState(false);

  const balance = useRecord(GET_USER_BALANCE, {}, { isActive: false });
  // 'ALL' is no type of its own and goes out as null, while 'Claim' becomes ['Claim'].
  const types = !shownFilter || shownFilter === 'ALL' ? null : [shownFilter];
  const history = usePagedList(
    GET_TRANSACTION_HISTORY,
    { paginationInput: { types } },
    data => data.transactionHistory,
    { isActive: shownFilter !== undefined, onError: failure => errorsHandler(failure, true) },
  );

  // Only a first load raises the flag here; a refresh shows through `pullToRefreshLoading`. The
  // flag falls after a failed request too, which relies on `reload` not throwing then.
  async function getUserBalance(isFirstLoad: boolean) {
    if (!isFirstLoad) return balance.refresh();
    setUserBalanceLoading(true);
    await balance.reload();
    setUserBalanceLoading(false);
  }

  /** A history with another filter loads by itself. */
  async function getTransactionHistory(isFirstLoad: boolean) {
    // True on the first call, when no filter is shown yet, and after a bare `setFilter`.
    if (filter !== shownFilter) setShownFilter(filter);
    else if (isFirstLoad) await history.reload();
    else await history.refresh();
  }

  async function getTransactionHistoryFilter(next: RewardsFilter, isForced = false) {
    if (next === filter && !isForced) return;
    setFilter(next);
    setShownFilter(next);
    // Setting the same filter again changes no state and would load nothing, so a reload is asked
    // for. `shownFilter` is still the value from before the two setters.
    if (next === shownFilter) await history.reload();
  }

  return {
    getUserBalance,
    userBalance: balance.data,
    userBalanceLoading,
    filterLoading: history.isFiltering,
    loadMore: history.isLoadingMore,
    setFilter,
    filter,
    getTransactionHistory,
    getTransactionHistoryFilter,
    getTransactionHistoryLoadMore: history.loadMore,
    transactionHistory: history.items,
    transactionHistoryLoading: history.isLoading,
    pullToRefreshLoading: balance.isRefreshing || history.isRefreshing,
  };
}
