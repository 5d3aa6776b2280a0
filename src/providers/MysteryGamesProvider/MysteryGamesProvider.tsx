import type { ReactNode } from 'react';

export function MysteryGamesProvider({ children }: { children: ReactNode }) {
  return children;
}
