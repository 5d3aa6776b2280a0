import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Texts that nobody but the app may read: the session token, wallet keys, the passcode. Every call may fail. */
export const secureStore = {
  /** Null when nothing is stored. */
  get: (name: string): Promise<string | null> => getItemAsync(name),
  set: (name: string, text: string): Promise<void> => setItemAsync(name, text),
  delete: (name: string): Promise<void> => deleteItemAsync(name),
};
