import { impact, vibrate } from '@/platform/haptics';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';

/** Haptic feedback, unless the player switched it off. A phone that can't give it is no reason to fail. */
export function useHaptic() {
  const { isHapticDisabled } = useAccessibilitySettings();
  const trigger = async (strength: Parameters<typeof impact>[0]) => {
    if (!isHapticDisabled) await impact(strength).catch(() => {});
  };
  return {
    triggerLight: () => trigger('light'),
    triggerMedium: () => trigger('medium'),
    triggerHeavy: () => trigger('heavy'),
  };
}

/** One vibration that tells of something awaited, unless the player switched it off. */
export function useVibration() {
  const { isHapticDisabled } = useAccessibilitySettings();
  return {
    vibrate() {
      if (!isHapticDisabled) vibrate();
    },
  };
}
