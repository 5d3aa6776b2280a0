import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useSeen } from '@/hooks/useSeen';
import { isWeb } from '@/utils/env';

/** How long bars and figures run to a new value. */
export const RUN = 700;

type Props = {
  /** How much of it is filled: from 0 to 100. */
  percent: number;
  color: ColorValue;
  height?: number;
  /** How long it runs to a new amount, in milliseconds. */
  duration?: number;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
};

/** The browser runs the motion itself; elsewhere it runs on the UI thread. */
const Fill = isWeb ? View : Animated.View;

/** A round track and its filled part, which runs from the old amount to the new one. */
export function Bar({ percent, color, height = 12, duration = RUN, style }: Props) {
  const isStill = useReducedMotion();
  const round = { height, borderRadius: height / 2 };
  const missing = Math.min(Math.max(useSeen(percent), 0), 100) - 100;
  return (
    <View style={[styles.track, round, style]}>
      <Fill
        style={[
          round,
          { backgroundColor: color, transform: [{ translateX: `${missing}%` }] },
          !isStill && [styles.running, { transitionDuration: `${duration}ms` } as ViewStyle],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  running: {
    transitionProperty: 'transform',
    transitionTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
