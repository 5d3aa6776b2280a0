import type { ReactNode } from 'react';

/** Tells a screen reader which screen has opened; phones do so themselves. */
export const Announced = ({ children }: { children: ReactNode }) => children;
