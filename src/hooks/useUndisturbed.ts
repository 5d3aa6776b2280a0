import { useEffect } from 'react';
import { notifications } from '@/platform/notifications';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';

/** While the caller is there, no notification shows or leads away, and neither a lost connection nor a shake opens a dialog. */
export function useUndisturbed() {
  const { setIsFeedbackDisabled, setIsNetworkErrorDisabled } = useAccessibilitySettings();
  useEffect(() => {
    const setIsUndisturbed = (value: boolean) => {
      notifications.setIsSilent(value);
      setIsFeedbackDisabled(value);
      setIsNetworkErrorDisabled(value);
    };
    setIsUndisturbed(true);
    return () => setIsUndisturbed(false);
  }, [setIsFeedbackDisabled, setIsNetworkErrorDisabled]);
}
