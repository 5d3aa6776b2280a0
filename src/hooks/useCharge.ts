import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { OuterScreen } from '@/navigation/OuterScreen';
import type { RouteName } from '@/navigation/routes';
import type { Charge } from '@/providers/WalletProvider/charges/charge';
import { usePurchases } from '@/providers/WalletProvider/WalletProvider';

/**
 * Buys once what the server takes from a balance, and gives its answer, also when that was lost:
 *
 *     const charge = useCharge();
 *     const pet = await charge({
 *       holdings: petsOf(fileId), // see `defineHoldings`
 *       title: t('mint.checkout.transaction', { name }),
 *       since: [], // nobody wants it twice
 *       price: { confirmed: { token: Coin.vzlvp, amountWei }, ask: fetchPrice },
 *       send: async () => (await mutate(client, CREATE_PET, { … })).createPet,
 *       answerWith: pet => pet,
 *     });
 *
 * A payout is ordered in the same way, inside the `prepare` of the payment that fetches it. Games have `useGameStake`.
 */
export function useCharge() {
  const { charges } = usePurchases();
  const screen = useContext(OuterScreen);
  const route = useContext(NavigationRouteContext);
  return async <Answer, Item>(order: Charge<Answer, Item>): Promise<Answer> => {
    if (!charges) throw new Error('Nobody is signed in');
    return charges.buy(order, route?.name as RouteName | undefined, screen);
  };
}
