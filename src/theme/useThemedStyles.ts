import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ThemeName } from './palettes';
import { useTheme } from './ThemeProvider';

type Sheet<T> = { [K in keyof T]: ViewStyle | TextStyle | ImageStyle };
type StyleFactory<T> = (theme: ThemeName) => T;

const sheets = new WeakMap<object, Partial<Record<ThemeName, unknown>>>();

/** The sheet of a style factory for the current theme; a factory runs once for each theme. */
export function useThemedStyles<T extends Sheet<T>>(factory: StyleFactory<T>, forceLight = false): T {
  const { theme } = useTheme();
  const name = forceLight ? 'light' : theme;
  let held = sheets.get(factory);
  if (!held) sheets.set(factory, (held = {}));
  return (held[name] ??= StyleSheet.create(factory(name))) as T;
}
