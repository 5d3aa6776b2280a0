import { useHaptic } from './useHaptic';
import { usePressGuard } from './usePressGuard';

export type CardPress = {
  onPress?: () => unknown;
  /** Drops a press that comes within `debounceTime` ms after another. */
  debouncedPress?: boolean;
  debounceTime?: number;
  withHaptic?: boolean;
};

/** What a press on a large card does. */
export function useCardPress({ onPress, debouncedPress = false, debounceTime = 2000, withHaptic = true }: CardPress) {
  const { triggerMedium } = useHaptic();
  const counts = usePressGuard(debouncedPress ? debounceTime : 0);
  return async () => {
    if (!counts()) return;
    if (withHaptic) await triggerMedium();
    onPress?.();
  };
}
