import { GET_ZLV_AVAILABLE_BALANCE } from '@/api/documents/wallet';
import { useRecord } from '@/providers/loaders/useRecord';
import { usePurchases } from '@/providers/WalletProvider/WalletProvider';

/**
 * Answers what to call when the prize of a secret stake shows: only now the balance may, and no notice tells of it. The
 * stake is named by its holdings.
 */
export function useReveal(stake: string | undefined) {
  const { charges } = usePurchases();
  const { reload } = useRecord(GET_ZLV_AVAILABLE_BALANCE, {}, { isActive: false });
  return () => {
    void charges?.acknowledge(({ id }) => id === stake);
    void reload();
  };
}
