// Starts the phones' bundles here, without a phone: npx tsx sandbox/phones/check.ts FOLDER
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { getConfig } from 'expo/config';
import { startChain } from '../chain/chain';
import { run } from '../runner/run';
import { openControl } from '../server/control';
import { startServer } from '../server/server';
import type { Phone } from './native';

const root = join(__dirname, '../..');
const folder = process.argv[2]!;

async function play(name: string, bundle: string, phone: Phone) {
  let output = '';
  const command = [process.execPath, '--import', 'tsx', join(__dirname, 'play.ts'), bundle, JSON.stringify(phone)];
  const code = await run(command, { onOutput: text => (output += text) }).ended;
  console.log(`${name}: ${code ? output : 'plays'}`);
  return code;
}

async function check() {
  const chain = await startChain();
  const server = await startServer(chain);
  const { exp: config } = getConfig(root, { skipSDKVersionRequirement: true, isPublicConfig: true });
  config.extra!.serverUrl = server.url;

  const playing: Promise<number>[] = [];
  for (const file of readdirSync(folder)) {
    const bundle = join(folder, file);
    const system = readFileSync(bundle, 'utf8').includes("OS: 'ios'") ? 'ios' : 'android';
    const { token, player, wallet } = await openControl(server.url).signIn({ energy: 0 });
    const keychain = {
      ACCESS_TOKEN: token,
      [`WALLET_KEY${player.id}`]: wallet.privateKey,
      [`WALLET_KEY-mnemonic-${player.id}`]: wallet.phrase,
    };
    playing.push(
      play(`A visitor on ${system}`, bundle, { system, config, keychain: {} }),
      play(`A player on ${system}`, bundle, { system, config, keychain }),
    );
  }
  const codes = await Promise.all(playing);
  process.exitCode = codes.length === 4 && codes.every(code => code === 0) ? 0 : 1;
  await server.close();
  await chain.stop();
}

void check();
