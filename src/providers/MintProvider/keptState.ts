/*
 * Stores the pet being made under one key per field, beside the id of its player. `restoreMint`
 * gives the fields back only to that player, and `forgetMint` removes them all. Failures go to
 * `errorsHandler`, so callers needn't catch them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import type { MintState } from './mintState';

// The browser keeps what the player has done so far, so that loading the page again loses nothing.

const OWNER = 'MintProvider.player';
/**
 * Only these fields outlive a reload. A field without a key here, such as `isRetry`, starts from
 * its default.
 */
const keys = {
  rank: 'MintProvider.rank',
  editPhoto: 'MintProvider.editPhoto',
  background: 'MintProvider.background',
  savedPhoto: 'MintProvider.savedPhoto',
  name: 'MintProvider.name',
  detectionResult: 'MintProvider.detectionResult',
  AIImage: 'MintProvider.AIImage',
  AIImages: 'MintProvider.AIImages',
  AIFormData: 'MintProvider.AIFormData',
  currentFlow: 'MintProvider.currentFlow',
} satisfies Partial<Record<keyof MintState, string>>;
type Field = keyof typeof keys;
const fields = Object.keys(keys) as Field[];

/** Whoever has the address of an upload can replace the picture. */
const write = (value: unknown) =>
  JSON.stringify(value, (key, part: unknown) => (key === 'signedUploadUrl' ? null : part));

export function keepMint(player: string, state: MintState): void {
  // `== null` takes in undefined as well, for which `JSON.stringify` would give no string to
  // store.
  const [empty, filled] = [true, false].map(isEmpty => fields.filter(field => (state[field] == null) === isEmpty));
  // The two lists share no key, so it doesn't matter which call ends first.
  Promise.all([
    AsyncStorage.multiRemove(empty!.map(field => keys[field])),
    AsyncStorage.multiSet([[OWNER, player], ...filled!.map(field => [keys[field], write(state[field])] as const)]),
  ]).catch(failure => errorsHandler(failure));
}

export const forgetMint = () =>
  AsyncStorage.multiRemove([OWNER, ...Object.values(keys)]).catch(failure => errorsHandler(failure));

/** Nothing of another player. */
export async function restoreMint(player: string): Promise<Partial<MintState>> {
  try {
    if ((await AsyncStorage.getItem(OWNER)) !== player) return {};
    const stored = await Promise.all(fields.map(field => AsyncStorage.getItem(keys[field])));
    // A missing key is left out and not set to null, so the caller's defaults show through.
    return Object.fromEntries(
      stored.flatMap((text, index) => (text === null ? [] : [[fields[index]!, JSON.parse(text)]])),
    );
  } catch (failure) {
    // One text that can't be parsed drops all the fields, not just its own.
    errorsHandler(failure);
    return {};
  }
}
