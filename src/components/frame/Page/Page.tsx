import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

/** The frame of a screen. */
export function Page({ style, ...view }: ComponentPropsWithRef<typeof View>) {
  const { theme } = useTheme();
  return <View {...view} style={[stylesSafeArea(theme), style]} />;
}
