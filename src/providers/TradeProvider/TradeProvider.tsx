import type { ReactNode } from 'react';

export function TradeProvider({ children }: { children: ReactNode }) {
  return children;
}
