import type { ReactNode } from 'react';

export function AppLoadingProvider({ children }: { children: ReactNode }) {
  return children;
}
