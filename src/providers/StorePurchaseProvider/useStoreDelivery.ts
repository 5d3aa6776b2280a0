import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { wait } from '@/utils/delays';
import { useStorePurchase } from './StorePurchaseProvider';

const TRIES = 20;
const PAUSE = 3000;

/** What players have paid for and the game server hasn't shown yet, by what it was bought for. */
const undelivered = new Map<string, unknown>();

/**
 * Buys an item in the store and waits until the game server shows it. Whoever buys the same again while it is still
 * missing goes on waiting for it and doesn't pay twice. Answers whether the item is there.
 */
export function useStoreDelivery() {
  const { user } = useUser();
  const { setLoading, stopLoading, setError } = useStorePurchase();

  return async function buyAndWait<Item>(
    /** Tells this purchase from every other of the player. */
    purpose: string,
    /** Pays, and answers by what the item will be known; nothing when it wasn't paid. */
    buy: () => Promise<Item | undefined>,
    isDelivered: (item: Item) => Promise<boolean>,
  ) {
    const key = `${user?.id}/${purpose}`;
    const item = (undelivered.get(key) as Item | undefined) ?? (await buy());
    if (item === undefined) return false;
    undelivered.set(key, item);
    setLoading('FINALIZE');
    for (let count = 0; count < TRIES; count++) {
      const isHere = await isDelivered(item).catch(errorsHandler);
      await wait(PAUSE);
      if (!isHere) continue;
      undelivered.delete(key);
      stopLoading();
      return true;
    }
    setError('FINALIZE');
    return false;
  };
}
