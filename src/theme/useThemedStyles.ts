import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ThemeName } from './palettes';
import { useTheme } from './ThemeProvider';

type Sheet<T> = { [K in keyof T]: ViewStyle | TextStyle | ImageStyle };
type StyleFactory<T> = (theme: ThemeName) => T;

const sheets = new WeakMap<object, Partial<Record<ThemeName, unknown>>>();

function sheetOf<T extends Sheet<T>>(factory: StyleFactory<T>, theme: ThemeName): T {
  let held = sheets.get(factory);
  if (!held) sheets.set(factory, (held = {}));
  return (held[theme] ??= StyleSheet.create(factory(theme))) as T;
}

/** The sheet of a style factory for the current theme; a factory runs once for each theme. */
export function useThemedStyles<T extends Sheet<T>>(factory: StyleFactory<T>, forceLight = false): T {
  const { theme } = useTheme();
  return sheetOf(factory, forceLight ? 'light' : theme);
}
