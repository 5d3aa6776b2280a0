import { getAddress } from 'ethers/address';
import { hexlify } from 'ethers/utils';
import { HDNodeWallet, Wallet as KeyWallet, Mnemonic } from 'ethers/wallet';
import { deriveBits } from '@/platform/pbkdf2';
import type { Wallet } from '../types';

/** The first account of every wallet app, so that a phrase gives the same address everywhere. */
const PATH = "m/44'/60'/0'/0/0";

const bytes = (text: string) => new TextEncoder().encode(text);

async function fromWords(mnemonic: Mnemonic): Promise<Wallet> {
  const { phrase } = mnemonic;
  const seed = hexlify(await deriveBits(bytes(phrase), bytes('mnemonic'), 2048, 64));
  mnemonic.computeSeed = () => seed; // the library's own takes half a second on a phone
  const { address, privateKey } = HDNodeWallet.fromMnemonic(mnemonic, PATH);
  return { address, privateKey, phrase };
}

export const createWalletFromMnemonic = (phrase: string): Promise<Wallet> => fromWords(Mnemonic.fromPhrase(phrase));

export function createWalletFromPrivateKey(text: string): Wallet {
  try {
    const { address, privateKey } = new KeyWallet(text.trim());
    return { address, privateKey };
  } catch {
    // The library's own failure may quote the key, and has no code for a number that is none.
    throw Object.assign(new Error('No private key'), { code: 'INVALID_ARGUMENT' });
  }
}

export const createRandomWallet = (): Promise<Wallet> =>
  fromWords(Mnemonic.fromEntropy(crypto.getRandomValues(new Uint8Array(16))));

/** 24 words of no wallet. */
export const createRandomWords = (): string[] =>
  Mnemonic.entropyToPhrase(crypto.getRandomValues(new Uint8Array(32))).split(' ');

/** A typed or scanned address as the chain writes it; none for any other text, or with a wrong letter. */
export function toAddress(text: string): string | undefined {
  if (!/^0x[\da-f]{40}$/i.test(text)) return undefined;
  try {
    return getAddress(text);
  } catch {
    return undefined;
  }
}

/** Whether these words are a whole recovery phrase, checksum included. */
export const isPhrase = (phrase: string): boolean => Mnemonic.isValidMnemonic(phrase);
