import { secureStore } from '@/platform/secureStore';

type Open<Item> = {
  item: Item;
  /** Whoever sells it has said so; without that, only its arrival tells. */
  isSold: boolean;
};

/**
 * What may be paid for and hasn't arrived yet. It stays on the device, so that it isn't paid twice after a restart. The
 * purpose tells it from every other purchase, also of another player; it's made of letters, digits, "-" and ".".
 */
export function openPurchase<Item>(purpose: string) {
  const name = `purchase.${purpose}`;
  return {
    find: async (): Promise<Open<Item> | undefined> => JSON.parse((await secureStore.get(name)) ?? 'null') ?? undefined,
    keep: (item: Item, isSold = false) => secureStore.set(name, JSON.stringify({ item, isSold } satisfies Open<Item>)),
    forget: () => secureStore.delete(name).catch(failure => Console.error('[Purchase] Not forgotten', failure)),
  };
}
