/*
 * Adds up a player's purchases and sales into formatted totals for display.
 */
import type { MarketplaceTradeStats } from '@/api/types';
import { balanceShortFormatterFromWei, toFixedDecimals } from '@/utils/amounts';
import { statisticsFormatter } from '@/utils/numbers';

/** What a player has bought and sold on the marketplace. */
export type TradeStats = { boughtStats: MarketplaceTradeStats; soldStats: MarketplaceTradeStats };

/**
 * Sums in wei as BigInt, because amounts of that size exceed what a number holds exactly. A
 * missing or empty volume counts as zero: "1500" and "" give 1500 wei.
 */
export const calculateTotalSummary = ({ boughtStats, soldStats }: TradeStats): string =>
  balanceShortFormatterFromWei(
    String(BigInt(boughtStats.volumeZlvAmountWei || 0) + BigInt(soldStats.volumeZlvAmountWei || 0)),
  );

export const calculateTotalSummaryUSD = ({ boughtStats, soldStats }: TradeStats): string =>
  toFixedDecimals(boughtStats.volumeUsd + soldStats.volumeUsd, 2);

export const calculateTotalOrders = ({ boughtStats, soldStats }: TradeStats): string =>
  statisticsFormatter(boughtStats.transactionCount + soldStats.transactionCount);

export const toStringUSD = (dollars: number | string): string => `≈ ${toFixedDecimals(dollars, 2)} $`;
