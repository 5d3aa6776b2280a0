import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';

/** From this height on, a window shows pictures in full size. */
const FULL_HEIGHT = 800;

export function FittedPicture({ style, children }: ComponentProps<typeof import('./FittedPicture').FittedPicture>) {
  const { windowHeight } = useDimensions();
  const smaller = { zoom: Math.min((windowHeight / FULL_HEIGHT) ** 1.5, 1) } as ViewStyle;
  return <View style={[style, smaller]}>{children}</View>;
}

({}) as typeof import('./FittedPicture.web') satisfies typeof import('./FittedPicture');
