import type { Coin } from '@/utils/coins';
import { chartSymbols } from '@/utils/env';

/** By which the chart's page knows a pair; empty for one that has no chart. */
export const getPair = (from: Coin, to: Coin) => chartSymbols[from + to] ?? chartSymbols[to + from] ?? '';
