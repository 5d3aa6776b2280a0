import type { ReactNode } from 'react';

/** Here the topmost layer draws the toasts itself. */
export const AboveAll = ({ children }: { children: ReactNode }) => children;
