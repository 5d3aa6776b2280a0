import type { Result } from 'ethers';
import { newNonce } from '../chain/sign';
import { recordsOf } from './records';
import { type Context, signedIn, type State, walletOf } from './state';

type Order = {
  event: string;
  settle: (values: Result) => void;
};

/** Prepared calls that may still be carried out, by their nonce. */
const ordersOf = recordsOf<State, Map<string, Order>>(() => new Map());

/** Names a call that is about to be prepared. Once the chain tells of its event, `settle` runs. */
export function placeOrder(context: Context, event: string, settle: Order['settle']) {
  const nonce = newNonce();
  ordersOf(context.state).set(nonce, { event, settle });
  return { nonce, player: walletOf(signedIn(context)) };
}

/** Listeners that settle the orders which wait for these events. */
export const settleOrders = (state: State, ...events: string[]) =>
  Object.fromEntries(
    events.map(event => [
      event,
      (values: Result) => {
        const order = ordersOf(state).get(String(values.nonce));
        if (order?.event === event) order.settle(values);
      },
    ]),
  );
