import { useEffect, useEffectEvent, useState } from 'react';
import { GET_TOKEN_TRANSACTIONS } from '@/api/documents/wallet';
import type { TokenTransaction } from '@/api/types';
import { usePagedList } from '@/providers/loaders/usePagedList';

const OFFSET = 10;
/** How often the wallet reads its balances. */
const POLL_INTERVAL = 15_000;
/** How long the server's history may lag behind the chain. */
const LAG = 240_000;

/** One transaction may move several coins or pets. */
const withId = (transfer: TokenTransaction) => ({
  ...transfer,
  id: [transfer.hash, transfer.from, transfer.to, transfer.value, transfer.tokenID].join(' '),
});
export type Transfer = ReturnType<typeof withId>;

/**
 * The wallet's transfers of one contract, or of the chain's own coin. They are read anew when `holding` changes, which
 * is what the wallet has of it, until the transfer behind it is there, and while one of them isn't confirmed yet.
 */
export function useTokenTransactions(contractAddress: string | null | undefined, holding: string | undefined) {
  const [isPolling, setIsPolling] = useState(false);
  const [known, setKnown] = useState(holding);
  /** What stood first in the history when the holding changed. */
  const [before, setBefore] = useState<{ newest?: string }>();
  const history = usePagedList(
    GET_TOKEN_TRANSACTIONS,
    { contractAddress, bscscanPaginationInput: { page: 1, offset: OFFSET } },
    ({ tokenTransactions }) => ({ items: tokenTransactions.map(withId) }),
    {
      // Without an address, the server would answer with the transfers of another coin.
      isActive: contractAddress !== undefined && holding !== undefined,
      pollInterval: isPolling ? POLL_INTERVAL : undefined,
    },
  );
  const newest = history.items?.[0]?.id;
  if (known !== holding) {
    setKnown(holding);
    if (known !== undefined) setBefore({ newest });
  }
  const isUnsettled =
    (before && before.newest === newest) || (history.items?.some(({ status }) => status === 'PENDING') ?? false);
  if (isUnsettled !== isPolling) setIsPolling(isUnsettled);

  const reload = useEffectEvent(() => void history.reload());
  useEffect(() => {
    if (!before) return;
    reload();
    const timer = setTimeout(() => setBefore(undefined), LAG);
    return () => clearTimeout(timer);
  }, [before]);
  return history;
}
