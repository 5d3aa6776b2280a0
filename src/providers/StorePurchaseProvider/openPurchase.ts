import { secureStore } from '@/platform/secureStore';

type Open<Item> = {
  item: Item;
  /** When whoever sells it has said so, in ms; without that, only its arrival tells. */
  soldAt?: number;
};

/** What can't be read can't be waited for, and must not stand in the way of the next purchase. */
function read<Item>(text: string | null): Open<Item> | undefined {
  try {
    return JSON.parse(text ?? 'null') ?? undefined;
  } catch (failure) {
    Console.error('[Purchase] Not readable', failure);
    return undefined;
  }
}

/**
 * What may be paid for and hasn't arrived yet. It stays on the device, so that it isn't paid twice after a restart. The
 * purpose tells it from every other purchase, also of another player; it's made of letters, digits, "-" and ".".
 */
export function openPurchase<Item>(purpose: string) {
  const name = `purchase.${purpose}`;
  return {
    find: async () => read<Item>(await secureStore.get(name)),
    keep: (item: Item, soldAt?: number) => secureStore.set(name, JSON.stringify({ item, soldAt } satisfies Open<Item>)),
    forget: () => secureStore.delete(name).catch(failure => Console.error('[Purchase] Not forgotten', failure)),
  };
}
