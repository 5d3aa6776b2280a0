import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { fetchRecord } from '@/api/requests';
import type { PaginationMeta } from '@/api/types';
import { isDesktop } from '@/utils/env';
import { type LoaderOptions, useLoader } from './useLoader';

/** How many records most lists ask for at a time. */
export const PAGE_SIZE = isDesktop ? 30 : 10;

/** A list without `meta` ends with its first empty page. */
type Page<Item> = { items: Item[]; meta?: Pick<PaginationMeta, 'currentPage' | 'totalPages'> };

type PagedListOptions<Item> = LoaderOptions & {
  /** Tells a record that comes again; by its `id` if absent. */
  identify?: (item: Item) => unknown;
};

const byId = (item: unknown) => (item as { id?: string }).id ?? item;

/** The page's number goes into the one variable that every paged query names like this. */
function turnTo(page: number, variables: OperationVariables): OperationVariables {
  const name = Object.keys(variables).find(key => /paginationInput$/i.test(key));
  return name ? { ...variables, [name]: { ...variables[name], page } } : variables;
}

/**
 * A list that comes page by page, from the first one on:
 *
 *     const filter = { paginationInput: { limit: PAGE_SIZE, order } };
 *     const { items, loadMore } = usePagedList(GET_GAMES, filter, data => data.games);
 */
export function usePagedList<Data, Variables extends OperationVariables, Item>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  select: (data: Data) => Page<Item>,
  { identify = byId, ...options }: PagedListOptions<Item> = {},
) {
  const client = useApolloClient();

  async function load(page?: number, earlier: Item[] = []) {
    const asked = page === undefined ? variables : (turnTo(page, variables) as Variables);
    const data = await fetchRecord(client, query, asked, 'no-cache');
    const { items, meta } = select(data);
    const known = new Set(earlier.map(identify));
    const added = items.filter(item => !known.has(identify(item)) && known.add(identify(item)));
    return {
      data,
      items: [...earlier, ...added],
      page: meta?.currentPage ?? page ?? 1,
      canLoadMore: meta ? meta.totalPages !== 0 && meta.currentPage !== meta.totalPages : items.length > 0,
    };
  }

  const { value, extend, ...loader } = useLoader({ key: JSON.stringify(variables), load: () => load() }, options);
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
