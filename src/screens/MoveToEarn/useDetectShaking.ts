import { useHaptic } from '@/hooks/useHaptic';
import { useOnOpen } from '@/hooks/useOnOpen';
import { walkSensors } from '@/platform/walkSensors';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import type { Walk } from './createWalk';

/** A shaken phone counts no steps, and opens no feedback form either. */
export function useDetectShaking(walk: Walk) {
  const { triggerHeavy } = useHaptic();
  const { setIsFeedbackDisabled } = useAccessibilitySettings();
  useOnOpen(() => {
    setIsFeedbackDisabled(true);
    const stop = walkSensors.onAcceleration(strength => {
      if (walk.takeStrength(strength)) void triggerHeavy();
    });
    return () => {
      stop();
      setIsFeedbackDisabled(false);
    };
  });
}
