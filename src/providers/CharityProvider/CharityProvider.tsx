import type { ReactNode } from 'react';

export function CharityProvider({ children }: { children: ReactNode }) {
  return children;
}
