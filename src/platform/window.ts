import { setBackgroundColorAsync } from 'expo-system-ui';
import { isAndroid } from '@/utils/env';

/** Gives what the system draws around the app the colours of a theme. */
export async function dressWindow(_scheme: 'light' | 'dark', background: string): Promise<void> {
  if (isAndroid) await setBackgroundColorAsync(background);
}

/** Only a browser keeps a page that was left, and shows it again as it was. */
export function neverKeepPage() {}
