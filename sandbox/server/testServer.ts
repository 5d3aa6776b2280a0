import { type DocumentNode, print } from 'graphql';
import type { ResultOf, VariablesOf } from '../../src/api/graphql';
import { startChain } from '../chain/chain';
import { openControl } from './control';
import { startServer } from './server';
import type { Seed } from './signIn';

/** A server for the tests of one file, with a chain that mines each transaction at once. */
export async function startTestServer() {
  const chain = await startChain();
  await chain.provider.send('evm_setAutomine', [true]);
  const { url, close } = await startServer(chain);
  const control = openControl(url);
  return {
    chain,
    control,
    /** Signs a new player in, who may then ask anything; a refusal throws its code. */
    async enter(seed: Seed = { hasWallet: false }) {
      const { token, player, wallet } = await control.signIn(seed);
      async function ask<Document extends DocumentNode>(document: Document, variables?: VariablesOf<Document>) {
        const response = await fetch(`${url}/graphql`, {
          method: 'POST',
          headers: { authorization: `Bearer ${token}` },
          body: JSON.stringify({ query: print(document), variables }),
        });
        const { data, errors } = await response.json();
        if (errors) throw new Error(errors[0].extensions?.code ?? errors[0].message);
        return data as ResultOf<Document>;
      }
      return { player, wallet, ask };
    },
    async close() {
      await close();
      await chain.stop();
    },
  };
}
