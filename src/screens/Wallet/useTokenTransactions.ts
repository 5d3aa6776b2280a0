import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { GET_TOKEN_TRANSACTIONS } from '@/api/documents/wallet';
import type { TokenTransaction } from '@/api/types';
import { usePagedList } from '@/providers/loaders/usePagedList';

const OFFSET = 10;
/** How often the wallet reads its balances. */
const POLL_INTERVAL = 15_000;

/** One transaction may move several coins or pets. */
const withId = (transfer: TokenTransaction) => ({
  ...transfer,
  id: [transfer.hash, transfer.from, transfer.to, transfer.value, transfer.tokenID].join(' '),
});
export type Transfer = ReturnType<typeof withId>;

/**
 * The wallet's transfers of one contract, or of the chain's own coin. They are read anew when `holding` changes, which
 * is what the wallet has of it, and while one of them isn't confirmed yet.
 */
export function useTokenTransactions(contractAddress: string | null | undefined, holding: string | undefined) {
  const [isPending, setIsPending] = useState(false);
  const history = usePagedList(
    GET_TOKEN_TRANSACTIONS,
    { contractAddress, bscscanPaginationInput: { page: 1, offset: OFFSET } },
    ({ tokenTransactions }) => ({ items: tokenTransactions.map(withId) }),
    {
      // Without an address, the server would answer with the transfers of another coin.
      isActive: contractAddress !== undefined && holding !== undefined,
      pollInterval: isPending ? POLL_INTERVAL : undefined,
    },
  );
  const hasPending = history.items?.some(({ status }) => status === 'PENDING') ?? false;
  if (hasPending !== isPending) setIsPending(hasPending);

  const reload = useEffectEvent(() => void history.reload());
  const known = useRef(holding);
  useEffect(() => {
    if (known.current !== undefined && known.current !== holding) reload();
    known.current = holding;
  }, [holding]);
  return history;
}
