import type { ReactNode } from 'react';

export function DimensionsProvider({ children }: { children: ReactNode }) {
  return children;
}
