import { useEffect, useState } from 'react';
import { noteChange } from '@/api/requests';
import type { Payment } from './payments/payment';
import { openPayments, type Payments } from './payments/payments';
import type { Wallet } from './types';
import type { Connection } from './useConnection';
import { isShowing, onShown, waitFor } from './waiting';

/** The payments of the signed-in player; what an earlier run of the app left open goes on at once. */
export function usePayments(
  playerId: string | undefined,
  wallet: Wallet | undefined,
  connection: Connection | undefined,
) {
  const [payments, setPayments] = useState<Payments>();
  const [endedPayment, setEndedPayment] = useState<Payment>();

  useEffect(() => {
    if (!playerId || !wallet || !connection) return;
    const { library, provider, chainId } = connection;
    const opened = openPayments({
      playerId,
      address: wallet.address,
      chainId,
      chain: library.openChain(wallet, provider, chainId),
      onEnded(payment) {
        noteChange();
        setEndedPayment(payment);
      },
      isShowing,
    });
    setPayments({ ...opened, pay: request => waitFor(opened.pay(request).finally(noteChange)) });
    const shown = onShown(() => void opened.acknowledge());
    return () => {
      shown.unsubscribe();
      opened.stop();
      setPayments(undefined);
      setEndedPayment(undefined);
    };
  }, [playerId, wallet, connection]);

  return {
    payments,
    endedPayment,
    async acknowledgePayment() {
      setEndedPayment(undefined);
      await payments?.acknowledge(endedPayment);
    },
  };
}
