import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';

/** From this free height on, there is room for pictures in full size. */
const FULL_HEIGHT = 650;

type Props = { style: StyleProp<ViewStyle>; children: ReactNode };

/** Draws a picture smaller in a low window and beside large letters, for the text below it. */
export function FittedPicture({ style, children }: Props) {
  const { freeHeight, dimensions } = useDimensions();
  const view = useRef<View>(null);
  const [height, setHeight] = useState(0);
  const fontScale = dimensions?.window.fontScale ?? 1;
  const scale = Math.min((freeHeight / FULL_HEIGHT) ** 1.5 / fontScale, 1);
  // Before it is painted, or what stands below would jump. While a dialog zooms in, only `onLayout` tells it right.
  useLayoutEffect(() => view.current?.measure((_x, _y, _width, full) => setHeight(full)), []);
  // Scaling alone leaves it the room of its full size.
  const smaller = { marginVertical: (height * (scale - 1)) / 2, transform: [{ scale }] };
  return (
    <View style={style}>
      <View
        ref={view}
        collapsable={false}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={height > 0 && smaller}
      >
        {children}
      </View>
    </View>
  );
}
