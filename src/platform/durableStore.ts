import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that are still there when the app is killed right after `set` has ended. They are no secrets. */
export const durableStore = {
  /** Null when nothing is stored. */
  get: (name: string): Promise<string | null> => AsyncStorage.getItem(name),
  set: (name: string, text: string): Promise<void> => AsyncStorage.setItem(name, text),
  delete: (name: string): Promise<void> => AsyncStorage.removeItem(name),
};
