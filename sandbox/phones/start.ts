import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { getConfig } from 'expo/config';
import { startChain } from '../chain/chain';
import { introductionOf, secretsOf } from '../runner/deviceKeys';
import { type Control, openControl } from '../server/control';
import { startServer } from '../server/server';
import type { Seed } from '../server/signIn';
import type { Memory } from './answers';

/** Starts a chain and a game server, and answers the settings of a phone's build that asks it. */
export async function startGame() {
  const chain = await startChain();
  const server = await startServer(chain);
  const options = { skipSDKVersionRequirement: true, isPublicConfig: true };
  const { exp: config } = getConfig(join(__dirname, '../..'), options);
  config.extra!.serverUrl = server.url;
  async function close() {
    await server.close();
    await chain.stop();
  }
  return { config, control: openControl(server.url), close, url: server.url };
}

/** Writes down what a phone remembers of a player, if there is one; answers the session. */
export async function writeMemory(file: string, control: Control, seed?: Seed) {
  const session = seed && (await control.signIn(seed));
  const memory: Memory = session
    ? { keychain: secretsOf(session), storage: { [introductionOf(session.player)]: 'shown' } }
    : { keychain: {}, storage: {} };
  writeFileSync(file, JSON.stringify(memory));
  return session?.token;
}
