import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import type { PullToRefreshProps } from '@/components/lists/PullToRefresh/types';

/** What `usePagedList` gives, or `useRecord` for a list that comes whole. */
type Source<Item> = {
  items?: readonly Item[];
  isFiltering?: boolean;
  isFailed: boolean;
  isRefreshing: boolean;
  reload: () => unknown;
  refresh: () => unknown;
  isLoadingMore?: boolean;
  isMoreFailed?: boolean;
  canLoadMore?: boolean;
  loadMore?: () => unknown;
};

type Props<Item> = Omit<
  PullToRefreshProps<Item>,
  'renderItem' | 'renderData' | 'contentLoading' | 'loadMore' | 'canLoadMore' | 'onReachEnd'
> & {
  source: Source<Item>;
  /** The rows, where the source doesn't name them. */
  items?: readonly Item[];
  renderItem: NonNullable<PullToRefreshProps<Item>['renderItem']>;
  /** Reloads what else the screen shows, when the player pulls. */
  onRefresh?: () => unknown;
};

/** A list from the server, in all its states: awaited, failed, empty, with rows, and at the end of a page. */
export function List<Item>({
  source,
  items: named,
  onRefresh,
  refreshing = false,
  EmptyComponent,
  FooterComponent,
  ...list
}: Props<Item>) {
  const { isFailed, isMoreFailed = false } = source;
  const items = named ?? source.items;
  const isAwaited = !isFailed && (!items || source.isFiltering);
  return (
    <PullToRefresh
      {...list}
      renderData={isFailed || isAwaited || !items ? [] : items}
      // Those that a screen has chosen from may come and go at the player's wish.
      isSteady={!named}
      contentLoading={isAwaited}
      refreshing={source.isRefreshing || refreshing}
      onRefresh={() => {
        void source.refresh();
        onRefresh?.();
      }}
      loadMore={source.isLoadingMore}
      canLoadMore={source.canLoadMore && !isMoreFailed}
      onReachEnd={isMoreFailed ? undefined : source.loadMore}
      EmptyComponent={isFailed ? <LoadFailed onRetry={source.reload} /> : EmptyComponent}
      FooterComponent={
        <>
          {isMoreFailed && <LoadFailed isSmall onRetry={source.loadMore} />}
          {FooterComponent}
        </>
      }
    />
  );
}
