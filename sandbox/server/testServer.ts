import { startChain } from '../chain/chain';
import { asPlayer } from './ask';
import { openControl } from './control';
import { startServer } from './server';
import type { Seed } from './signIn';

/** A server for the tests of one file, without delays, and with a chain that mines each transaction at once. */
export async function startTestServer() {
  const chain = await startChain();
  await chain.provider.send('evm_setAutomine', [true]);
  const { url, close } = await startServer(chain);
  const control = openControl(url);
  await control.setDelays({ rounds: 0, blocks: 0 });
  return {
    url,
    chain,
    control,
    /** Signs a new player in, who may then ask anything; a refusal throws its code. */
    async enter(seed: Seed = { hasWallet: false }) {
      const { token, player, wallet } = await control.signIn(seed);
      return { player, wallet, ask: asPlayer(url, token) };
    },
    async close() {
      await close();
      await chain.stop();
    },
  };
}
