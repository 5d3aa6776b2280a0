import { GET_ZLV_AVAILABLE_BALANCE } from '@/api/documents/wallet';
import { useRecord } from '@/providers/loaders/useRecord';

/** Answers what to call when the prize of a secret stake shows: only then is the balance told anew. */
export function useReveal() {
  const { reload } = useRecord(GET_ZLV_AVAILABLE_BALANCE, {}, { isActive: false });
  return () => void reload();
}
