import { useEffect } from 'react';
import { notifications } from '@/platform/notifications';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';

/** The screen of a game may want quiet for longer than its page. */
const callers = new Set<object>();

/** While a caller is there, no notification shows or leads away, and neither a lost connection nor a shake opens a dialog. */
export function useUndisturbed() {
  const { setIsFeedbackDisabled, setIsNetworkErrorDisabled } = useAccessibilitySettings();
  useEffect(() => {
    const caller = {};
    const setIsUndisturbed = (value: boolean) => {
      notifications.setIsSilent(value);
      setIsFeedbackDisabled(value);
      setIsNetworkErrorDisabled(value);
    };
    callers.add(caller);
    setIsUndisturbed(true);
    return () => {
      callers.delete(caller);
      if (!callers.size) setIsUndisturbed(false);
    };
  }, [setIsFeedbackDisabled, setIsNetworkErrorDisabled]);
}
