import { startServer } from '../server/server';
import { exportClient } from './client';

/** Starts a game server that also serves the exported client: one address for everything, on a free port. */
export async function startSandbox() {
  return startServer({ client: await exportClient() });
}
