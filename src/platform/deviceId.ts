import { getAndroidId } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { isAndroid } from '@/utils/env';
import { secureStore } from './secureStore';

const KEY = 'deviceId';
const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export function getFallbackRandomId(): string {
  let id = '';
  while (id.length < 32) {
    // Only the multiples of 62 that fit into a byte: every character has the same chance.
    for (const byte of crypto.getRandomValues(new Uint8Array(64))) if (byte < 248) id += CHARACTERS[byte % 62];
  }
  return id.slice(0, 32);
}

function makeId(): string {
  try {
    return randomUUID();
  } catch {
    return getFallbackRandomId();
  }
}

async function loadId(): Promise<string | null> {
  if (isAndroid) return getAndroidId();
  let made: string | undefined;
  try {
    const stored = await secureStore.get(KEY);
    if (stored) return stored;
    made = makeId();
    Console.log('[getDeviceId] Create new ID', made);
    await secureStore.set(KEY, made);
    return made;
  } catch (error) {
    // Kept in memory only: the stored one may be there again at the next start.
    Console.error('[getDeviceId] Storage failed', error);
    return made ?? makeId();
  }
}

let deviceId: Promise<string | null> | undefined;

/** The id of this installation, one for all who ask. Never fails. */
export const getDeviceId = () => (deviceId ??= loadId());
