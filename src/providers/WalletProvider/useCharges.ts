import { useApolloClient } from '@apollo/client/react';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { fetchCode } from '@/navigation/screenGroup';
import { openCharges } from './charges/charges';
import type { LookTools } from './charges/holdings';
import type { EndedCharge } from './charges/news';
import { noteEndedPayment } from './endedPayments';
import type { PlayerCharges, Purchase } from './types';
import { isShowing, waitFor } from './waiting';

/** What the signed-in player buys from balances; an earlier run of the app may have left something open. */
export function useCharges(playerId: string | undefined, wallet: LookTools['wallet'], lastMade: RefObject<Purchase>) {
  const client = useApolloClient();
  const tools = useRef<LookTools>({ client, wallet });
  useEffect(() => {
    tools.current = { client, wallet };
  });
  const [charges, setCharges] = useState<PlayerCharges>();
  const [ended, setEnded] = useState<EndedCharge[]>([]);

  useEffect(() => {
    if (!playerId) return;
    const opened = openCharges({
      playerId,
      tools: () => tools.current,
      loadScreen: fetchCode,
      onEnded(charge) {
        noteEndedPayment();
        setEnded(others => [...others.filter(({ id }) => id !== charge.id), charge]);
      },
      isShowing,
    });
    setCharges({
      ...opened,
      async buy(order, route, screen) {
        const answer = await waitFor(opened.buy(order, route), screen);
        lastMade.current = { charge: order.holdings.id };
        return answer;
      },
    });
    return () => {
      opened.stop();
      setCharges(undefined);
      setEnded([]);
    };
  }, [playerId, lastMade]);

  return {
    charges,
    /** The first of those that the player doesn't know of. */
    endedCharge: ended[0],
    async acknowledgeCharge() {
      const [charge] = ended;
      setEnded(others => others.slice(1));
      await charges?.acknowledge(({ id }) => id === charge?.id);
    },
  };
}
