import { useState } from 'react';

/** The open and close state of a dialog that a screen owns. */
export function useVisibleHook(initial = false, onOpen?: () => void, onClose?: () => void) {
  const [isVisible, setIsVisible] = useState(initial);
  return {
    isVisible,
    setIsVisible,
    open: () => {
      setIsVisible(true);
      onOpen?.();
    },
    close: () => {
      setIsVisible(false);
      onClose?.();
    },
  };
}
