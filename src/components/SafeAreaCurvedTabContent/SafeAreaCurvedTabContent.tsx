import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

/** The frame of a screen in the main tab bar, which lies over the lower edge of its tabs. */
export function SafeAreaCurvedTabContent({ children }: { children?: ReactNode }) {
  const { theme } = useTheme();
  const { safeBottom } = useDimensions(); // never 0 in the browser
  return (
    <View style={{ flex: 1, paddingBottom: safeBottom ? 75 : 55, backgroundColor: themePalettes[theme].background }}>
      {children}
    </View>
  );
}
