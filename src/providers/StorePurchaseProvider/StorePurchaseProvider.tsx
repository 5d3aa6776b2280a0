import type { ReactNode } from 'react';

export function StorePurchaseProvider({ children }: { children: ReactNode }) {
  return children;
}
