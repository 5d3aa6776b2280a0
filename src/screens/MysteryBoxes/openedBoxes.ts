import { useEffect, useState } from 'react';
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

  async function keep(changed: string[]) {
    if (!walletAddress) return;
    setHeld({ owner: walletAddress, boxes: changed });
    await (changed.length
      ? secureStore.set(keyOf(walletAddress), JSON.stringify(changed))
      : secureStore.delete(keyOf(walletAddress)));
  }
  return {
    openedBoxes: boxes,
    /** Ends when it is stored: a box is opened only then. */
    remember: (box: string) => keep([...boxes.filter(other => other !== box), box]),
    forget: (box: string) => keep(boxes.filter(other => other !== box)).catch(failure => errorsHandler(failure)),
  };
}
