import { useEffect, useRef, useState } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { waitForModal, waitForNavigation } from '@/utils/delays';
import type { CareOperation, CareSheetProps } from './care';
import { useCareCheckout } from './useCareCheckout';

/** Another object each time that the sheet opens or closes. */
function useOpening({ isVisible }: CareSheetProps) {
  const [opening, setOpening] = useState({ isVisible });
  if (opening.isVisible !== isVisible) setOpening({ isVisible });
  return opening;
}

/**
 * Asks for the price while the sheet stays open and busy, then closes it and opens the checkout. Whoever has closed the
 * sheet meanwhile, or for whom `subject` has become another, is led nowhere.
 */
export function useCareOrder(operation: CareOperation, props: CareSheetProps, subject?: object) {
  const { closeModal, fromScreenModal } = props;
  const { pop, isFocused } = useNavigation();
  const { fetchPayments, openCheckout, explain } = useCareCheckout(operation, props);
  const own = useOpening(props);
  const opening = subject ?? own;

  /** The opening that waits for a price. */
  const [asking, setAsking] = useState<object>();
  const current = useRef<object>(undefined);
  useEffect(() => {
    current.current = opening;
    return () => {
      current.current = undefined;
    };
  }, [opening]);

  return {
    isAsking: asking === opening,
    async ask(healthPoints?: number) {
      setAsking(opening);
      const payments = await fetchPayments(healthPoints).catch(failure => {
        if (current.current === opening) explain(failure);
      });
      setAsking(held => (held === opening ? undefined : held));
      if (!payments || current.current !== opening) return;
      closeModal();
      await waitForModal();
      if (!isFocused()) return;
      if (fromScreenModal) {
        pop();
        await waitForNavigation();
      }
      openCheckout(payments, healthPoints);
    },
  };
}
