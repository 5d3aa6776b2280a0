import type { ReactNode } from 'react';

export function StakingProvider({ children }: { children: ReactNode }) {
  return children;
}
