import type { Chain } from '../chain/chain';
import { startServer } from '../server/server';
import { exportClient } from './client';

/** Starts a game server that also serves the exported client: one address for everything, on a free port. */
export async function startSandbox(chain: Chain) {
  return startServer(chain, { client: await exportClient() });
}
