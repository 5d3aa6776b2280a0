import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Where phones keep short secrets. */
export const keychain = {
  get: (name: string): Promise<string | null> => getItemAsync(name),
  set: (name: string, text: string, isForLocked: boolean): Promise<void> =>
    setItemAsync(name, text, isForLocked ? { keychainAccessible: AFTER_FIRST_UNLOCK } : {}),
  delete: (name: string): Promise<void> => deleteItemAsync(name),
};
