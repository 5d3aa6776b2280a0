import { useEffect, useEffectEvent } from 'react';

const open = new Set<() => void>();
let isDue = false;

export const isMintOpen = () => open.size > 0;

/** Empties the mint flow's state: at once where the flow is open, else when it next opens. */
export function resetMint() {
  isDue = !open.size;
  for (const clear of open) clear();
}

/** Lets a mint flow be emptied from anywhere while it is open. */
export function useMintReset(clear: () => void) {
  const onReset = useEffectEvent(clear);
  useEffect(() => {
    const listener = () => onReset();
    open.add(listener);
    if (isDue) onReset();
    isDue = false;
    return () => {
      open.delete(listener);
    };
  }, []);
}
