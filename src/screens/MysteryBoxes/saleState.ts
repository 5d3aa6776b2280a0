import type { GET_MYSTERY_BOX_SALE_STATS } from '@/api/documents/market';
import type { ResultOf } from '@/api/graphql';

export type SaleStats = NonNullable<ResultOf<typeof GET_MYSTERY_BOX_SALE_STATS>['lootboxSaleStats']>;

export const isSaleOpen = (stats: SaleStats | null | undefined) => Boolean(stats?.inProgress && stats.startsAt);
