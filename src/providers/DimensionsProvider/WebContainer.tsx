import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** The app as a column in the middle of a wide browser window. */
export function WebContainer({ width, children }: { width?: number; children: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.page}>
      <View style={[styles.column, { maxWidth: width }]}>{children}</View>
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', backgroundColor: themePalettes[theme].backgroundOuter },
    column: { flex: 1, width: '100%', backgroundColor: themePalettes[theme].background },
  });
