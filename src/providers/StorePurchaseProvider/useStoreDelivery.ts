import { withLock } from '@/platform/locks';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { wait } from '@/utils/delays';
import { openPurchase } from './openPurchase';
import { useStorePurchase } from './StorePurchaseProvider';

const TRIES = 20;
const PAUSE = 3000;

type Delivery<Item> = {
  /** Names the open purchase. */
  purpose: string;
  /** By what the item will be known. */
  prepare: () => Promise<Item>;
  /** Answers whether it was paid. */
  pay: (item: Item) => Promise<boolean>;
  isDelivered: (item: Item) => Promise<boolean>;
};

type Store = Pick<ReturnType<typeof useStorePurchase>, 'setLoading' | 'stopLoading' | 'setError'>;

async function buyAndWait<Item>({ purpose, prepare, pay, isDelivered }: Delivery<Item>, store: Store) {
  const purchase = openPurchase<Item>(purpose);
  const earlier = await purchase.find();
  if (!earlier) store.setLoading('PURCHASE');
  const item = earlier ? earlier.item : await prepare();
  if (!earlier) {
    await purchase.keep(item);
    if (!(await pay(item))) {
      await purchase.forget();
      return undefined;
    }
    await purchase.keep(item, true).catch(failure => errorsHandler(failure));
  }
  store.setLoading('FINALIZE');
  for (let count = 0; count < TRIES; count++) {
    const isHere = await isDelivered(item).catch(errorsHandler);
    await wait(PAUSE);
    if (!isHere) continue;
    await purchase.forget();
    store.stopLoading();
    return item;
  }
  // The app was closed over the store's own question, and nothing was bought.
  if (earlier && !earlier.isSold) await purchase.forget();
  store.setError('FINALIZE');
  return undefined;
}

/**
 * Buys an item in the store and waits until the game server shows it. Whoever buys for the same purpose while it is
 * still missing, also after a restart, goes on waiting for it and doesn't pay twice. Answers the item once it's there.
 */
export function useStoreDelivery() {
  const store = useStorePurchase();
  return <Item>(delivery: Delivery<Item>) =>
    withLock(`purchase.${delivery.purpose}`, () =>
      buyAndWait(delivery, store).catch((failure: unknown) => {
        store.stopLoading();
        throw failure;
      }),
    );
}
