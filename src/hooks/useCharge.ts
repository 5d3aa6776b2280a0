import { useContext } from 'react';
import { OuterScreen } from '@/navigation/OuterScreen';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { type Charge, charge } from '@/providers/WalletProvider/charges/charges';
import { callFrom } from '@/providers/WalletProvider/waiting';

/**
 * Buys once what the server takes from a balance, and gives its answer, also when that was lost:
 *
 *     const charge = useCharge();
 *     const prize = await charge({
 *       id: 'spin',
 *       price: { confirmed: { token: Coin.vzlv, amountWei }, ask: fetchSpinPrice },
 *       send: async () => (await mutate(client, QUANTUM_SPIN_GAME_SPIN, {})).quantumSpinGameSpin,
 *       look: fetchLastSpin,
 *       find: (now, before) => (now?.id === before?.id ? undefined : now),
 *     });
 *
 * A payout is ordered in the same way, inside the `prepare` of the payment that fetches it.
 */
export function useCharge() {
  const { user } = useUser();
  const screen = useContext(OuterScreen);
  return async <Answer, Trace>(order: Charge<Answer, Trace>): Promise<Answer> => {
    if (!user) throw new Error('Nobody is signed in');
    return callFrom(screen, () => charge(user.id, order));
  };
}
