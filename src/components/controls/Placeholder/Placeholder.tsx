import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useIsInFront } from '@/hooks/useIsInFront';
import { themePalettes } from '@/theme/palettes';
import { moderateScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  width?: DimensionValue;
  height: DimensionValue;
  /** As round as a card, unless told otherwise. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
};

/** Keeps the room of something that is still loading. */
export function Placeholder({ width = '100%', height, radius = moderateScale(12), style }: Props) {
  const { theme } = useTheme();
  const wantsRest = useReducedMotion();
  const isInFront = useIsInFront(); // one that moves behind another screen would hold up that screen's scroll
  const backgroundColor = themePalettes[theme].border.primary;
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.shape,
        { width, height, borderRadius: radius, backgroundColor },
        isInFront && !wantsRest && breathing,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({ shape: { opacity: 0.8 } });

// Outside the sheet, which in the browser knows no such styles.
const breathing = {
  animationName: { from: { opacity: 0.8 }, to: { opacity: 0.4 } },
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as object;
