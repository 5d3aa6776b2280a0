import { setBackgroundColorAsync } from 'expo-system-ui';
import type { View } from 'react-native';
import { isAndroid } from '@/utils/env';

/** Gives what the system draws around the app the colours of a theme. */
export async function dressWindow(_scheme: 'light' | 'dark', background: string): Promise<void> {
  if (isAndroid) await setBackgroundColorAsync(background);
}

/** Only a browser keeps a page that was left, and shows it again as it was. */
export function neverKeepPage() {}

/** Phones have no Tab key that would reach what a sheet covers. */
export const coverPage = (_sheet: View | null) => () => {};
