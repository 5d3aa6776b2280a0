import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { isWeb } from '@/utils/env';

type Props = ComponentPropsWithRef<typeof View> & {
  /** Keeps clear of a phone's own buttons, which would cover what is lowest, and take its presses. */
  safe?: boolean;
};

/** The frame of a screen. */
export function Page({ safe = false, style, ...view }: Props) {
  const { theme } = useTheme();
  const { safeBottom } = useDimensions();
  return <View {...view} style={[stylesSafeArea(theme), safe && !isWeb && { paddingBottom: safeBottom }, style]} />;
}
