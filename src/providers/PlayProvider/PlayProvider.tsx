import { createContext, type ReactNode, useContext } from 'react';

/** The minutes that counting the rewards of a day takes. */
export const playContextConfig = { iterationTime: '10-15' };

export type PlayContextValue = {
  /** The rewards of the last game iteration are being counted: no task can be played. */
  isGameInIteration: boolean;
};

const PlayContext = createContext<PlayContextValue>({ isGameInIteration: false });

export const usePlay = () => useContext(PlayContext);

export function PlayProvider({ children }: { children: ReactNode }) {
  return children;
}
