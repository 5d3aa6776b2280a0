import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

export const keyOf = (item: unknown) => (item as { id?: string } | undefined)?.id;

/**
 * What comes in above the item that is being read waits until the player is back at the top: nothing moves under their
 * eyes. `findPlace` tells which one is the first in sight.
 */
export function useSteadyItems<Item>(all: readonly Item[], isSteady: boolean, findPlace: () => number) {
  const [waiting, setWaiting] = useState(0);
  const items = waiting ? all.slice(waiting) : all;
  const shown = useRef(items);

  const hold = useEffectEvent(() => {
    const place = isSteady ? findPlace() : 0;
    const read = place > 0 ? keyOf(shown.current[place]) : undefined;
    const now = read === undefined ? 0 : all.findIndex(item => keyOf(item) === read);
    setWaiting(Math.max(now - place, 0));
  });
  useLayoutEffect(() => hold(), [all]);
  useEffect(() => {
    shown.current = items;
  }, [items]);

  return { items, showAll: () => setWaiting(0) };
}
