/*
 * Connects a healing run, which lives outside React, to the screen that shows it. The state comes
 * from the run's subscription, and the two actions pass it the tools of the present render.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState, useSyncExternalStore } from 'react';
import type { Pet } from '@/api/types';
import { usePayment } from '@/hooks/usePayment';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import type { PaymentOption } from '@/utils/prices';
import { openRun } from './healingRun';

/** Feeds pets one after another. The run goes on without its screen, which finds it again. */
export function usePetsHeal(pets: Pet[], prices: PaymentOption[]) {
  // The initializer runs once per mount, so later changes of `pets` or `prices` don't open another
  // run.
  const [run] = useState(() => openRun(pets, prices));
  const { entries, hasFailed, hasRisen } = useSyncExternalStore(run.subscribe, run.getState);
  const { refetchPets } = usePlay();
  const tools = { pay: usePayment(), client: useApolloClient(), refetchPets };
  return {
    transactions: entries,
    healAllPets: () => run.healAll(tools, 'initial'),
    retryFailedTransactions: () => run.healAll(tools, 'error'),
    completed: entries.every(({ state }) => state === 'finished'),
    error: hasFailed,
    hasRisen: hasFailed && hasRisen,
  };
}
