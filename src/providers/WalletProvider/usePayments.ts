import { type RefObject, useEffect, useState } from 'react';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import type { Gate } from './chain/gate';
import { noteEndedPayment } from './endedPayments';
import type { Payment } from './payments/payment';
import { openPayments, type Request } from './payments/payments';
import type { PlayerPayments, Purchase, Wallet } from './types';
import type { Connection } from './useConnection';
import { isShowing, onShown, waitFor } from './waiting';
import { WalletError } from './WalletError';

/** The payments of the signed-in player; what an earlier run of the app left open goes on at once. */
export function usePayments(
  playerId: string | undefined,
  wallet: Wallet | undefined,
  connection: Connection | undefined,
  lastMade: RefObject<Purchase>,
) {
  const { sessionToken } = useSession();
  const [opened, setOpened] = useState<{ payments: PlayerPayments; gate: Gate }>();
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
        noteEndedPayment();
        setEndedPayment(payment);
      },
      isShowing,
    });
    /** Whose busy dialog shows how it ends. */
    let payer: { screen?: string; key?: number } | undefined;
    async function payNext(request: Request) {
      // The screen of the last one was left: the player reads how that has ended, and decides anew.
      if (await payments.tellUnseen()) throw new WalletError('CHARGE_TOLD');
      return payments.pay(request).finally(noteEndedPayment);
    }
    async function pay(request: Request, screen?: string) {
      const own: typeof payer = { screen };
      payer = own;
      try {
        const ended = await waitFor(payNext(request), screen);
        own.key = ended.key;
        if (ended.receipt) lastMade.current = { key: ended.key };
        return ended;
      } catch (failure) {
        own.key = (failure as WalletError).key;
        throw failure;
      }
    }
    setOpened({ gate, payments: { ...payments, pay } });
    const shown = onShown(screen => {
      if (!payer || payer.screen !== screen) return;
      void payments.acknowledge(payer);
      payer = undefined;
    });
    return () => {
      shown.unsubscribe();
      payments.stop();
      setOpened(undefined);
      setEndedPayment(undefined);
    };
  }, [playerId, wallet, connection, sessionToken, lastMade]);

  return {
    opened,
    endedPayment,
    async acknowledgePayment(ended: { key?: number }) {
      if (ended.key === endedPayment?.key) setEndedPayment(undefined);
      await opened?.payments.acknowledge(ended);
    },
  };
}
