import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Lies in the middle of its parent, and isn't in the way of a press. */
  isCentred?: boolean;
};

/** Moves as `play` says: `<Moving {...play({ from: { opacity: 0 }, to: { opacity: 1 } }, 600)}>`. */
export const Moving = ({ children, style, isCentred = false }: Props) => (
  <Animated.View style={[isCentred && styles.centred, style]}>{children}</Animated.View>
);

/** The browser, or the UI thread, runs it without the app. What plays more than once goes back and forth. */
export const play = (animationName: object, ms: number, delay = 0, times: number | 'infinite' = 1) => ({
  style: {
    animationName,
    animationDuration: `${ms}ms`,
    animationDelay: `${delay}ms`,
    animationFillMode: 'both',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: times,
    animationDirection: 'alternate',
  } as ViewStyle,
});

const styles = StyleSheet.create({
  centred: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
