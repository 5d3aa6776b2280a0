import type { StyleSheet } from 'react-native';
import type { ThemeName } from './palettes';
import { useTheme } from './ThemeProvider';

type StyleFactory<T> = (theme: ThemeName) => T;

const sheets = new WeakMap<object, Partial<Record<ThemeName, unknown>>>();

function sheetOf<T extends StyleSheet.NamedStyles<T>>(factory: StyleFactory<T>, theme: ThemeName): T {
  let held = sheets.get(factory);
  if (!held) sheets.set(factory, (held = {}));
  return (held[theme] ??= factory(theme)) as T;
}

/** The sheet of a style factory for the current theme; a factory runs once for each theme. */
export function useThemedStyles<T extends StyleSheet.NamedStyles<T>>(factory: StyleFactory<T>, forceLight = false): T {
  const { theme } = useTheme();
  return sheetOf(factory, forceLight ? 'light' : theme);
}
