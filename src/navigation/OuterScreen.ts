import { createContext } from 'react';

/** The key of the screen in the root stack that a component stands in, however deep. */
export const OuterScreen = createContext<string | undefined>(undefined);
