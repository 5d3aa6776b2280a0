import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Centres its content while that fits, and shows it from the top when it is taller: automatic margins never go below 0. */
export function VerticalCentredContent({ children, style }: Props) {
  return (
    <View style={[{ flex: 1, alignItems: 'center' }, style]}>
      <View style={{ marginVertical: 'auto' }}>{children}</View>
    </View>
  );
}
