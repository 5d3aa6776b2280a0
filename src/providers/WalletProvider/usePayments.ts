import { useEffect, useState } from 'react';
import { noteChange } from '@/api/requests';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import type { Gate } from './chain/gate';
import type { Payment } from './payments/payment';
import { openPayments, type Payments } from './payments/payments';
import type { Wallet } from './types';
import type { Connection } from './useConnection';
import { callerOf, isShowing, onShown, waitFor } from './waiting';

/** The payments of the signed-in player; what an earlier run of the app left open goes on at once. */
export function usePayments(
  playerId: string | undefined,
  wallet: Wallet | undefined,
  connection: Connection | undefined,
) {
  const { sessionToken } = useSession();
  const [opened, setOpened] = useState<{ payments: Payments; gate: Gate }>();
  const [endedPayment, setEndedPayment] = useState<Payment>();

  useEffect(() => {
    if (!playerId || !wallet || !connection) return;
    const { library, provider, witnesses, game, openGate } = connection;
    const gate = openGate(wallet, sessionToken);
    const payments = openPayments({
      playerId,
      address: wallet.address,
      chainId: game.chainId,
      chain: library.openChain(gate, provider, witnesses),
      onEnded(payment) {
        noteChange();
        setEndedPayment(payment);
      },
      isShowing,
    });
    /** Whose busy dialog shows how it ends. */
    let payer: { screen?: string } | undefined;
    function pay(request: Parameters<Payments['pay']>[0]) {
      payer = { screen: callerOf() };
      return waitFor(payments.pay(request).finally(noteChange));
    }
    setOpened({ gate, payments: { ...payments, pay } });
    const shown = onShown(screen => {
      if (!payer || payer.screen !== screen) return;
      payer = undefined;
      void payments.acknowledge();
    });
    return () => {
      shown.unsubscribe();
      payments.stop();
      setOpened(undefined);
      setEndedPayment(undefined);
    };
  }, [playerId, wallet, connection, sessionToken]);

  return {
    opened,
    endedPayment,
    async acknowledgePayment() {
      setEndedPayment(undefined);
      await opened?.payments.acknowledge(endedPayment);
    },
  };
}
