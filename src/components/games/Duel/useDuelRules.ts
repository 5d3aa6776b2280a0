import { type RecordOptions, useRecord } from '@/providers/loaders/useRecord';
import type { Duel } from './duel';

/** What the server says of a duel as a whole; an old answer does until the new one comes. */
export function useDuelRules({ rules: { query, read } }: Duel, options?: RecordOptions) {
  const record = useRecord(query, {}, { fetchPolicy: 'cache-and-network', ...options });
  return { ...record, rules: record.data ? read(record.data) : null };
}
