import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { PaginationMeta } from '@/api/types';
import { isDesktop } from '@/utils/env';
import { type LoaderOptions, useLoader } from './useLoader';
import { fetchRecord } from './useRecord';

/** How many records most lists ask for at a time. */
export const PAGE_SIZE = isDesktop ? 30 : 10;

/** A list without `meta` ends with its first empty page. */
type Page<Item> = { items: Item[]; meta?: Pick<PaginationMeta, 'currentPage' | 'totalPages'> };

type PagedListOptions<Data, Variables, Item> = LoaderOptions & {
  /** What is sent for a page; the first one has no number. */
  variables: (page?: number) => Variables;
  select: (data: Data) => Page<Item>;
  /** Tells a record that comes again; by its `id` if absent. */
  identify?: (item: Item) => unknown;
};

const byId = (item: unknown) => (item as { id?: string }).id ?? item;

/**
 * A list that comes page by page:
 *
 *     const { items, loadMore } = usePagedList(GET_TASK_HISTORY, {
 *       variables: page => ({ paginationInput: { page, statuses } }),
 *       select: data => data.tasksHistory,
 *     });
 */
export function usePagedList<Data, Variables extends OperationVariables, Item>(
  query: TypedDocumentNode<Data, Variables>,
  { variables, select, identify = byId, ...options }: PagedListOptions<Data, Variables, Item>,
) {
  const client = useApolloClient();

  async function load(number?: number, earlier: Item[] = []) {
    const data = await fetchRecord(client, query, variables(number), 'no-cache');
    const { items, meta } = select(data);
    const known = new Set(earlier.map(identify));
    const added = items.filter(item => !known.has(identify(item)) && known.add(identify(item)));
    return {
      data,
      items: [...earlier, ...added],
      page: meta?.currentPage ?? number ?? 1,
      canLoadMore: meta ? meta.totalPages !== 0 && meta.currentPage !== meta.totalPages : items.length > 0,
    };
  }

  const { value, extend, ...loader } = useLoader({ key: JSON.stringify(variables()), load: () => load() }, options);
  return {
    ...loader,
    /** The last page's whole answer. */
    data: value?.data,
    items: value?.items,
    canLoadMore: value?.canLoadMore ?? false,
    async loadMore() {
      if (value?.canLoadMore) await extend(({ page, items }) => load(page + 1, items));
    },
  };
}
