import { createContext, type ReactNode } from 'react';

/** What stands above all else in the list of a screen, and scrolls away with it. */
export const ListTop = createContext<ReactNode>(null);
