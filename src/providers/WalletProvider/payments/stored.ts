import { secureNotes } from '@/platform/secureStore';
import { tellStored } from '@/platform/windows';
import type { Payment } from './payment';

/** The one payment of a player that is open, or whose end they haven't seen; only of this wallet on this chain. */
export const openStored = (name: string, { from, chainId }: Pick<Payment, 'from' | 'chainId'>) => ({
  async read(): Promise<Payment | undefined> {
    const held: Payment | null = JSON.parse((await secureNotes.get(name)) ?? 'null');
    return held?.from === from && held.chainId === chainId ? held : undefined;
  },
  async save(payment: Payment) {
    await secureNotes.set(name, JSON.stringify(payment));
    tellStored(name);
  },
  forget: () => secureNotes.delete(name),
});

export type Stored = ReturnType<typeof openStored>;
