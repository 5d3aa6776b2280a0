import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useRef, useState } from 'react';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { isWeb } from '@/utils/env';

/** A state that the browser keeps when the page is loaded again. On phones it ends with the app, unless it's a setting. */
export function useStoredState<Value>(key: string, initial: Value, isSetting = false) {
  const isKept = isWeb || isSetting;
  const [value, setValue] = useState(initial);
  const latest = useRef(initial);
  const changes = useRef(0);

  useEffect(() => {
    if (!isKept) return;
    AsyncStorage.getItem(key)
      .then(stored => {
        if (stored === null || changes.current) return; // What has been set counts more.
        latest.current = JSON.parse(stored);
        setValue(latest.current);
      })
      .catch(failure => errorsHandler(failure));
  }, [key, isKept]);

  const set = (next: Value | ((held: Value) => Value)) => {
    changes.current++;
    latest.current = next instanceof Function ? next(latest.current) : next;
    setValue(latest.current);
    if (!isKept) return;
    const stored =
      latest.current === initial
        ? AsyncStorage.removeItem(key)
        : AsyncStorage.setItem(key, JSON.stringify(latest.current));
    stored.catch(failure => errorsHandler(failure));
  };
  /** Tells whoever has asked for a new value whether another one was set meanwhile. */
  const countChanges = () => changes.current;
  return [value, set, countChanges] as const;
}
