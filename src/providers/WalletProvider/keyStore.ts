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
    throw error;
  }
}

/** Empty texts stand for what isn't there; what can't be read now may be there. */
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
  const [key, words] = [keyName(playerId), phraseName(playerId)];
  // Wherever the app ends here, one wallet's words never stand beside another one's key, nor its key without its words.
  await secureStore.set(key, '');
  await secureStore.set(words, phrase);
  await secureStore.set(key, privateKey);
  const stored = [await secureStore.get(key), await secureStore.get(words)];
  if (stored[0] !== privateKey || stored[1] !== phrase) throw new Error('The keys were not stored');
}

/** Ends well only when the keys can be read again. */
export const writeKeys = (playerId: string, { privateKey, phrase = '' }: Omit<Wallet, 'address'>): Promise<void> =>
  write(playerId, { privateKey, phrase });

export const clearKeys = (playerId: string): Promise<void> => write(playerId, { privateKey: '', phrase: '' });
