import type { ReactNode } from 'react';

export function RankProvider({ children }: { children: ReactNode }) {
  return children;
}
