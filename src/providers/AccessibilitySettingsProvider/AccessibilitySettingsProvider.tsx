import type { ReactNode } from 'react';

export function AccessibilitySettingsProvider({ children }: { children: ReactNode }) {
  return children;
}
