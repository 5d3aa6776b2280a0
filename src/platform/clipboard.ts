import { getStringAsync, setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** Fails when the player refuses; a browser asks first. */
  read: () => getStringAsync(),
  write: (text: string) => setStringAsync(text),
};
