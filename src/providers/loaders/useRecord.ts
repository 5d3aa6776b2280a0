import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { fetchRecord } from '@/api/requests';
import { type LoaderOptions, useLoader } from './useLoader';

export type RecordOptions = LoaderOptions & {
  /**
   * The server is asked, unless "cache-first" finds an answer; "cache-and-network" shows an old one until then. Whoever
   * looks for the answer in the cache needs "network-only".
   */
  fetchPolicy?: 'no-cache' | 'network-only' | 'cache-first' | 'cache-and-network';
};

/**
 * The answer to one query: `const { data, isLoading, refresh } = useRecord(GET_RANK_UP_INFO, { petId })`. All who ask for
 * the same see the same: a reload reaches every one of them.
 */
export function useRecord<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { fetchPolicy = 'no-cache', ...options }: RecordOptions = {},
) {
  const client = useApolloClient();
  const isCachedFirst = fetchPolicy === 'cache-and-network';
  const { value, isLoading, isFiltering, isFailed, isRefreshing, reload, visit, refresh } = useLoader<Data>(
    {
      key: JSON.stringify(variables),
      sharedBy: query,
      showsOld: isCachedFirst,
      load: () => fetchRecord(client, query, variables, isCachedFirst ? 'network-only' : fetchPolicy),
      peek: () => (isCachedFirst ? (client.cache.readQuery({ query, variables }) as Data | null) : null),
    },
    options,
  );
  return { data: value, isLoading, isFiltering, isFailed, isRefreshing, reload, visit, refresh };
}
