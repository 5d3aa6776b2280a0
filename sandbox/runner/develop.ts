import { spawn } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { newChainId, startChain } from '../chain/chain';
import { startServer } from '../server/server';
import { developClient } from './client';

const { CHAIN_PORT, SERVER_PORT, WEB_PORT, BROWSER } = process.env;

function freePort() {
  return new Promise<number>((resolve, reject) => {
    const probe = createServer().once('error', reject);
    probe.listen(0, () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });
}

/** Shows the address in the browser of this machine, if it has one. */
async function openBrowser(url: string) {
  while (!(await fetch(url).catch(() => undefined))) await sleep(200);
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
  spawn(BROWSER ?? opener, [url], { stdio: 'ignore' }).on('error', () => {});
}

async function develop() {
  const chain = await startChain({ port: Number(CHAIN_PORT ?? 0), chainId: newChainId() });
  const server = await startServer(chain, { port: Number(SERVER_PORT ?? 0) });
  const client = developClient(Number(WEB_PORT ?? (await freePort())), server.url, chain);
  console.log(`
  Client  ${client.url}
  Server  ${server.url}/graphql
  Chain   ${chain.url}
  Mail    ${server.url}/mail   sign in with any address: its code arrives here
`);
  if (BROWSER !== 'none') void openBrowser(client.url);
  await Promise.race([client.ended, chain.ended.then(() => console.error('The chain has ended.'))]);
  process.exit(1); // ends the other one too
}

void develop();
