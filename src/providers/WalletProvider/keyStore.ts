import { ErrorReporting } from '@/platform/errorReporting';
import { secureStore } from '@/platform/secureStore';
import type { Wallet } from './types';

type Keys = { privateKey: string; phrase: string };

const keyName = (playerId: string) => `WALLET_KEY${playerId}`;
const phraseName = (playerId: string) => `WALLET_KEY-mnemonic-${playerId}`;

async function read(name: string): Promise<string> {
  try {
    return (await secureStore.get(name)) ?? '';
  } catch (error) {
    Console.error('[WALLET] Keys can not be read', error);
    ErrorReporting.report(error);
    return '';
  }
}

/** Empty texts stand for what isn't there. */
export const readPrivateKey = (playerId: string) => read(keyName(playerId));
export const readPhrase = (playerId: string) => read(phraseName(playerId));

/** Whether there may be keys: also when they can't be read now. */
export async function hasKeys(playerId: string): Promise<boolean> {
  const texts = [secureStore.get(keyName(playerId)), secureStore.get(phraseName(playerId))];
  return Promise.all(texts).then(
    found => found.some(Boolean),
    () => true,
  );
}

async function write(playerId: string, { privateKey, phrase }: Keys): Promise<void> {
  const texts = [
    [keyName(playerId), privateKey],
    [phraseName(playerId), phrase],
  ] as const;
  for (const [name, text] of texts) await secureStore.set(name, text);
  for (const [name, text] of texts) {
    if ((await secureStore.get(name)) !== text) throw new Error('The keys were not stored');
  }
}

/** Ends well only when the keys can be read again. */
export const writeKeys = (playerId: string, wallet: Wallet): Promise<void> =>
  write(playerId, {
    privateKey: wallet.privateKey,
    phrase: ('mnemonic' in wallet && wallet.mnemonic?.phrase) || '', // or the backup would show another wallet's words
  });

export const clearKeys = (playerId: string): Promise<void> => write(playerId, { privateKey: '', phrase: '' });
