import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export type SlideLook = {
  /** The look of a slide that is a page or more away from the middle. */
  inactiveSlideOpacity?: number;
  inactiveSlideScale?: number;
  /** The slide's content stands in the middle of its height. */
  centredVertical?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
};

type Props = SlideLook & { index: number; width: number; progress: SharedValue<number>; children: ReactNode };

export function Slide({
  index,
  width,
  progress,
  inactiveSlideOpacity = 1,
  inactiveSlideScale = 1,
  centredVertical = false,
  itemStyle,
  children,
}: Props) {
  const look = useAnimatedStyle(() => {
    const away = Math.min(Math.abs(index - progress.get()), 1);
    return {
      opacity: interpolate(away, [0, 1], [1, inactiveSlideOpacity]),
      transform: [{ scale: interpolate(away, [0, 1], [1, inactiveSlideScale]) }],
    };
  });
  return (
    <Animated.View style={[{ width }, snapping, centredVertical && centred, itemStyle, look]}>{children}</Animated.View>
  );
}

const centred = { justifyContent: 'center' } as const;
/** For the browser; phones snap by `snapToInterval`. */
const snapping = { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle;
