import type { ReactNode } from 'react';

export function PlayProvider({ children }: { children: ReactNode }) {
  return children;
}
