import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { Vibration } from 'react-native';

const STYLES = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

/** A short tap that the hand feels; the browser gives none. */
export const impact = (strength: keyof typeof STYLES): Promise<void> => impactAsync(STYLES[strength]);

/** One long pulse. */
export const vibrate = () => Vibration.vibrate();
