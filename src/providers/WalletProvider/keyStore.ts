import { ErrorReporting } from '@/platform/errorReporting';
import { secureStore } from '@/platform/secureStore';
import type { Wallet } from './types';

const keyName = (place: string) => `WALLET_KEY${place}`;
const phraseName = (place: string) => `WALLET_KEY-mnemonic-${place}`;

/**
 * Each wallet of a player has a place of its own. The first one also stands under the player's id, where it's found while
 * nobody knows the account's address. So no wallet's keys are ever overwritten by another's, whatever other windows store
 * and wherever the app ends.
 */
export const placeOf = (playerId: string, address: string) => `${playerId}-${address.toLowerCase()}`;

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
export const readPrivateKey = (place: string) => read(keyName(place));
export const readPhrase = (place: string) => read(phraseName(place));

/** Whether there may be keys under the player's id: also when they can't be read now. */
export async function hasKeys(playerId: string): Promise<boolean> {
  const texts = [secureStore.get(keyName(playerId)), secureStore.get(phraseName(playerId))];
  return Promise.all(texts).then(
    found => found.some(Boolean),
    () => true,
  );
}

async function write(name: string, text: string): Promise<void> {
  await secureStore.set(name, text);
  if ((await secureStore.get(name)) !== text) throw new Error('The keys were not stored');
}

/** Ends well only when the keys can be read again. Words that are there stay when the wallet comes without any. */
export async function writeKeys(playerId: string, { address, privateKey, phrase }: Wallet): Promise<void> {
  const own = placeOf(playerId, address);
  for (const place of (await hasKeys(playerId)) ? [own] : [own, playerId]) {
    if (phrase) await write(phraseName(place), phrase);
    await write(keyName(place), privateKey);
  }
}

export async function clearKeys(place: string): Promise<void> {
  await write(keyName(place), '');
  await write(phraseName(place), '');
}
