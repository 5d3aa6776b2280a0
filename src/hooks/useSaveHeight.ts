import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { errorsHandler } from '@/providers/errors/errorsHandler';

/** The height of the tallest of several cards, which the device remembers: the next visit doesn't see them grow. */
export function useSaveHeight(key: string) {
  const [height, setHeight] = useState(0);
  const growTo = (measured: number) => setHeight(held => Math.max(held, measured));

  useEffect(() => {
    AsyncStorage.getItem(key).then(stored => growTo(Number(stored) || 0), errorsHandler);
  }, [key]);

  return {
    height,
    /** Takes what a card has measured. */
    getHeight(measured: number) {
      growTo(measured);
      AsyncStorage.setItem(key, String(measured)).catch(failure => errorsHandler(failure));
    },
  };
}
