import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

const STYLES = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

/** A short tap that the hand feels; the browser gives none. */
export const impact = (strength: keyof typeof STYLES): Promise<void> => impactAsync(STYLES[strength]);
