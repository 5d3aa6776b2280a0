import { useEffect, useEffectEvent } from 'react';
import { onStored } from '@/platform/windows';
import { useLoader } from '@/providers/loaders/useLoader';
import { usePoll } from '@/providers/loaders/usePoll';
import { useOperations, usePurchases } from '@/providers/WalletProvider/WalletProvider';
import { useReading } from './HeldBalanceProvider';
import { describePayout, type HeldBalanceKind, isDone, type Payout, PAYOUTS, payouts } from './payouts';

const kinds: HeldBalanceKind[] = ['gaming', 'rewards'];

type Forgotten = Required<Payout> & { kind: HeldBalanceKind };

const onError = (failure: unknown) => Console.log('[Payout] Not looked for', failure);

/**
 * What has left a balance while nobody fetches it: its window was closed over it, or the chain has refused it. Looks at
 * the start, and whenever a window has ended what it was paying out.
 */
export function useForgottenPayouts(): Forgotten[] {
  const { charges } = usePurchases();
  const operations = useOperations();
  const { fee, waitForPayments } = operations;
  const idle = { isActive: false, onError };
  const readings = { gaming: useReading('gaming', idle), rewards: useReading('rewards', idle) };

  async function find(kind: HeldBalanceKind): Promise<Forgotten[]> {
    const reading = await readings[kind].reload();
    if (!reading) throw new Error('No answer');
    const { payout } = reading;
    return payout && !(await isDone(kind, payout, operations)) ? [{ ...describePayout(kind, payout), kind }] : [];
  }
  const { value, isFailed, reload } = useLoader(
    {
      key: 'forgotten payouts',
      async load() {
        let found: Forgotten[];
        do {
          found = (await Promise.all(kinds.map(find))).flat();
        } while (await waitForPayments()); // which may have fetched it
        return { found, isMoreExpected: await charges?.mayCome(...kinds.map(kind => payouts[kind].id)) };
      },
    },
    { isActive: !!fee && !!charges, onError },
  );
  usePoll(isFailed || !!value?.isMoreExpected, reload, false);
  const lookAgain = useEffectEvent(() => void reload());
  useEffect(() => onStored(PAYOUTS, () => lookAgain()), []);

  return value?.found ?? [];
}
