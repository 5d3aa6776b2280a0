import { useEffect, useEffectEvent } from 'react';

const open = new Set<() => void>();

export const isMintOpen = () => open.size > 0;

/** Begins anew where the mint flow is open. Elsewhere there is nothing but what a reload of the page has interrupted. */
export function resetMint() {
  for (const clear of open) clear();
}

/** Lets a mint flow be emptied from anywhere while it is open. */
export function useMintReset(clear: () => void) {
  const onReset = useEffectEvent(clear);
  useEffect(() => {
    const listener = () => onReset();
    open.add(listener);
    return () => {
      open.delete(listener);
    };
  }, []);
}
