import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  /** Of the column; without it the app fills the window. */
  width?: number;
  /** Whether there is room beside the column. */
  isWide: boolean;
  children: ReactNode;
};

/** The app as a column in the middle of a wide browser window, with the country of the splash around it. */
export function WebContainer({ width, isWide, children }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.page}>
      {isWide && <View style={styles.country} />}
      <View style={[styles.column, { maxWidth: width }]}>{children}</View>
    </View>
  );
}

/** Phones know no such styles. */
const country = {
  backgroundImage: 'url(/splash/around.svg)',
  backgroundPosition: 'center',
  backgroundSize: 'cover',
} as object;

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', backgroundColor: themePalettes[theme].backgroundOuter },
    country: {
      ...StyleSheet.absoluteFill,
      opacity: theme === 'light' ? 0.45 : 0.25,
      ...country,
    },
    column: {
      flex: 1,
      width: '100%',
      backgroundColor: themePalettes[theme].background,
      boxShadow: '0 0 80px rgba(0, 0, 0, 0.1)',
    },
  });
