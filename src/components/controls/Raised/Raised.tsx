import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { isWeb } from '@/utils/env';

type Props = {
  isPressed: boolean;
  /** How much of the layer below shows under the face. */
  lip: number;
  /** The colour and the corners of that layer. */
  lipStyle: StyleProp<ViewStyle>;
  /** Of the face. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The browser runs the motion itself; elsewhere it runs on the UI thread. */
const Face = isWeb ? View : Animated.View;

/** For a view in a browser: shows a press before it is clear that no scroll begins, as phones do. */
export const AT_ONCE = isWeb ? { delayPressIn: 0 } : undefined;

/** The content of a control that stands on a lip: the face sinks onto it under a press, and springs back. */
export function Raised({ isPressed, lip, lipStyle, style, children }: Props) {
  return (
    <>
      {lip > 0 && <View style={[styles.lip, { top: lip }, lipStyle]} />}
      <Face
        style={[
          { marginBottom: lip, transform: [{ translateY: isPressed ? lip : 0 }] },
          !isPressed && styles.rising,
          style,
        ]}
      >
        {children}
      </Face>
    </>
  );
}

const styles = StyleSheet.create({
  lip: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  rising: {
    transitionProperty: 'transform',
    transitionDuration: '300ms',
    transitionTimingFunction: isWeb ? 'cubic-bezier(0.3, 1.9, 0.5, 1)' : cubicBezier(0.3, 1.9, 0.5, 1),
  } as ViewStyle,
});
