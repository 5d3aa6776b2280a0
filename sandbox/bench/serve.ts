import { startChain } from '../chain/chain';
import { startServer } from '../server/server';

/** Serves each of the named clients, in a process of its own: its work doesn't hold up who measures. */
async function serve(clients: string[]) {
  const chain = await startChain();
  const servers = await Promise.all(clients.map(client => startServer(chain, { client })));
  process.send!(servers.map(({ url }) => url));
}

process.on('disconnect', () => process.exit());
void serve(process.argv.slice(2));
