import { useHaptic } from './useHaptic';
import { usePressGuard } from './usePressGuard';

/** For rows and cards that open something: a second press within 2 seconds is dropped. */
export function useTouchableOpacityDebounce(handler?: () => void) {
  const { triggerMedium } = useHaptic();
  const counts = usePressGuard(2000);
  return {
    handleDebounce: async () => {
      if (!counts()) return;
      await triggerMedium();
      handler?.();
    },
  };
}
