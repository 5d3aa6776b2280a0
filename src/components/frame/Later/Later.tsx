import { type ReactNode, useDeferredValue } from 'react';

/** For what the first picture of a screen can do without: it is drawn right after that. */
export function Later({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) && children;
}
