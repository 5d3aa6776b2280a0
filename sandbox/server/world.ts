import type { Request } from './api';
import type { Fault } from './faults';
import { findPlayer, type State } from './state';

/** What the side door reaches. */
export type World = {
  state: State;
  faults: Fault[];
  requests: Request[];
  /** Brings the state up to the chain. */
  catchUp: () => Promise<void>;
};

export function known(state: State, email: string) {
  const player = findPlayer(state, email);
  if (!player) throw new Error(`Nobody has the address ${email}`);
  return player;
}
