import { createHash, generateKeyPairSync, verify } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { signUpdate } from '../../scripts/update.mjs';

type Asset = { url: string; hash: string };

/** Makes an update of an exported app, and takes it as phones do: nothing that isn't signed, or isn't what was signed. */
export function takeUpdate(folder: string, system: string, config: ExpoConfig) {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  signUpdate(folder, { url: folder, key: privateKey, config });

  const form = /^--update\r\n(?:.+\r\n)*expo-signature: sig="(.+)", keyid="main"\r\n\r\n(.+)\r\n--update--\r\n$/;
  const [, signature = '', list = ''] = form.exec(readFileSync(join(folder, system), 'utf8')) ?? [];
  if (!verify('sha256', Buffer.from(list), publicKey, Buffer.from(signature, 'base64')))
    throw new Error(`The update for ${system} isn't signed`);
  const update: { launchAsset: Asset; assets: Asset[] } = JSON.parse(list);
  for (const { url, hash } of [update.launchAsset, ...update.assets])
    if (createHash('sha256').update(readFileSync(url)).digest('base64url') !== hash)
      throw new Error(`${url} is changed`);
  return update;
}
