import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { type LoaderOptions, useLoader } from './useLoader';

/** Sends one query; it never gets the answer to an earlier one. */
export async function fetchRecord<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  fetchPolicy: 'network-only' | 'no-cache' | 'cache-first',
): Promise<Data> {
  const options = { query, variables, fetchPolicy, context: { queryDeduplication: false } };
  const { data } = await client.query(options as ApolloClient.QueryOptions<Data, Variables>);
  return data as Data;
}

export type RecordOptions = LoaderOptions & {
  /** The server is asked, unless "cache-first" finds an answer; "cache-and-network" shows an old one until then. */
  fetchPolicy?: 'network-only' | 'no-cache' | 'cache-first' | 'cache-and-network';
};

/** The answer to one query: `const { data, isLoading, refresh } = useRecord(GET_RANK_UP_INFO, { petId })`. */
export function useRecord<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { fetchPolicy = 'network-only', ...options }: RecordOptions = {},
) {
  const client = useApolloClient();
  const isCachedFirst = fetchPolicy === 'cache-and-network';
  const { value, isLoading, isFiltering, isRefreshing, reload, refresh } = useLoader<Data>(
    {
      key: JSON.stringify(variables),
      load: () => fetchRecord(client, query, variables, isCachedFirst ? 'network-only' : fetchPolicy),
      peek: () => (isCachedFirst ? (client.cache.readQuery({ query, variables }) as Data | null) : null),
    },
    options,
  );
  return { data: value, isLoading, isFiltering, isRefreshing, reload, refresh };
}
