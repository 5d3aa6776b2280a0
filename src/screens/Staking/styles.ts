import { StyleSheet } from 'react-native';
import { scale, verticalScale } from '@/theme/scaling';

export const stylesStaking = StyleSheet.create({
  /** What a staking screen scrolls. */
  content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
});
