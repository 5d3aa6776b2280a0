import { useEffect, useEffectEvent } from 'react';
import { usePurchases } from './WalletProvider';

/** Acts when a payment has ended whose screen is gone: it may have changed what the caller shows. */
export function useOnEndedPayment(action: () => unknown) {
  const { endedPayment, endedCharge } = usePurchases();
  const ended = endedPayment ?? endedCharge;
  const follow = useEffectEvent(action);
  useEffect(() => {
    if (ended) void follow();
  }, [ended]);
}
