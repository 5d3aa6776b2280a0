import { useState } from 'react';

/** A busy flag that belongs to the screen that asks for it. */
export function useLoadingHook(initial = false) {
  const [isLoading, setIsLoading] = useState(initial);
  return { isLoading, startLoading: () => setIsLoading(true), stopLoading: () => setIsLoading(false) };
}
