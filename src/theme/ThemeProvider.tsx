/*
 * Holds the light or dark theme and hands it down through a context. A stored name comes first,
 * then the system's scheme, then light. updateTheme changes the state at once and, unless told
 * otherwise, stores the name and announces it, whereupon listeners read it again.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { useColorScheme } from 'react-native';
import { dressWindow } from '@/platform/window';
import { onStored, tellStored } from '@/platform/windows';
import { type ThemeName, themePalettes } from './palettes';

const STORAGE_KEY = 'theme';

type ThemeContextValue = {
  theme: ThemeName;
  isLight: boolean;
  isDark: boolean;
  updateTheme: (name: ThemeName, persist?: boolean) => Promise<void>;
};

/**
 * What components outside the provider get: light, and an update that does nothing.
 */
export const ThemeContext = createContext<ThemeContextValue>({
  theme: 'light',
  isLight: true,
  isDark: false,
  updateTheme: async () => {},
});

export const useTheme = () => useContext(ThemeContext);

/**
 * Turns null and unknown texts into undefined, so that ?? moves on to the next source.
 */
const themeName = (text: string | null | undefined): ThemeName | undefined =>
  text === 'light' || text === 'dark' ? text : undefined;

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useState<ThemeName>('light');
  const scheme = useColorScheme();

  const updateTheme = async (name: ThemeName, persist = true) => {
    setTheme(name);
    // A theme that isn't stored lasts only until the next read replaces it.
    if (!persist) return;
    await AsyncStorage.setItem(STORAGE_KEY, name);
    // Must follow the finished write, or a listener could still read the old name.
    tellStored(STORAGE_KEY);
  };

  useEffect(() => {
    // Keeps a read that ends after the cleanup from applying an outdated scheme.
    let isCurrent = true;
    const read = () =>
      void AsyncStorage.getItem(STORAGE_KEY).then(
        stored => isCurrent && setTheme(themeName(stored) ?? themeName(scheme) ?? 'light'),
        () => {},
      );
    read();
    const stopListening = onStored(STORAGE_KEY, read);
    return () => {
      isCurrent = false;
      stopListening();
    };
  }, [scheme]);

  useEffect(() => {
    dressWindow(theme, themePalettes[theme].background).catch(error => Console.error('[Theme] Window colour', error));
  }, [theme]);

  return (
    <ThemeContext value={{ theme, isLight: theme === 'light', isDark: theme === 'dark', updateTheme }}>
      {children}
    </ThemeContext>
  );
}
