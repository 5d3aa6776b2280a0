import { pbkdf2 } from 'react-native-quick-crypto';

/** PBKDF2 with SHA-512 in native code: JavaScript needs half a second for a wallet's seed. */
export const deriveBits = (password: Uint8Array, salt: Uint8Array, rounds: number, length: number) =>
  new Promise<Uint8Array>((resolve, reject) => {
    pbkdf2(password, salt, rounds, length, 'sha512', (error, key) => (key ? resolve(key) : reject(error)));
  });
