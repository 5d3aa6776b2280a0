import { useEffect, useState } from 'react';
import { withLock } from '@/platform/locks';
import { secureStore } from '@/platform/secureStore';
import { errorsHandler } from '@/providers/errors/errorsHandler';

const keyOf = (walletAddress: string) => `MysteryBoxes.opened.${walletAddress}`;

/** The boxes whose opening the chain may have carried out, and whose rewards the server hasn't shown yet. */
export function useOpenedBoxes(walletAddress: string | undefined) {
  const [held, setHeld] = useState<{ owner?: string; boxes: string[] }>({ boxes: [] });
  const boxes = held.owner === walletAddress ? held.boxes : [];

  useEffect(() => {
    if (!walletAddress) return;
    secureStore
      .get(keyOf(walletAddress))
      .then(stored => setHeld({ owner: walletAddress, boxes: stored ? JSON.parse(stored) : [] }))
      .catch(failure => errorsHandler(failure));
  }, [walletAddress]);

  /** Each change begins with what is stored: another box, or another window, may have changed that. */
  async function keep(change: (boxes: string[]) => string[]) {
    if (!walletAddress) return;
    const key = keyOf(walletAddress);
    const write = async () => {
      const changed = change(JSON.parse((await secureStore.get(key)) ?? '[]'));
      await (changed.length ? secureStore.set(key, JSON.stringify(changed)) : secureStore.delete(key));
      setHeld({ owner: walletAddress, boxes: changed });
    };
    await withLock(key, write, () => {});
  }
  return {
    openedBoxes: boxes,
    /** Ends when it is stored: a box is opened only then. */
    remember: (box: string) => keep(all => [...all.filter(other => other !== box), box]),
    forget: (box: string) => keep(all => all.filter(other => other !== box)).catch(failure => errorsHandler(failure)),
  };
}
