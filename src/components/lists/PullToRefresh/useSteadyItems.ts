import { useEffectEvent, useLayoutEffect, useState } from 'react';

export const keyOf = (item: unknown) => (item as { id?: string } | undefined)?.id;

/** All there is now, with the item that is read in its old `place`: new ones above it wait, and gone ones take room. */
function keepPlace<Item>(shown: readonly Item[], all: readonly Item[], place: number) {
  const ids = all.map(keyOf);
  const isThere = (item: Item) => keyOf(item) !== undefined && ids.includes(keyOf(item));
  const read = shown.slice(place).find(isThere);
  if (place <= 0 || read === undefined) return all;
  const come = ids.indexOf(keyOf(read)) - place;
  if (come >= 0) return come ? all.slice(come) : all;
  const gone = shown.slice(0, place).filter(item => !isThere(item));
  return [...gone.slice(come), ...all];
}

/**
 * Nothing moves under the player's eyes until they are back at the top. `findPlace` tells which item is the first in
 * sight; the list stays as it was until that is known, or a shorter one would already have moved.
 */
export function useSteadyItems<Item>(all: readonly Item[], isSteady: boolean, findPlace: () => number) {
  const [shown, setShown] = useState(all);
  const items = isSteady && shown.length ? shown : all;
  const hold = useEffectEvent(() => setShown(isSteady ? keepPlace(items, all, findPlace()) : all));
  useLayoutEffect(() => hold(), [all]);
  return { items, showAll: () => setShown(all) };
}
