import { createCipheriv } from 'react-native-quick-crypto';

/** AES-256 in CBC mode, padded, as lower-case hexadecimal text. The key has 32 characters, the vector 16. */
export async function encipher(key: string, vector: string, text: string): Promise<string> {
  const cipher = createCipheriv('aes-256-cbc', key, vector);
  return cipher.update(text, 'utf8', 'hex') + cipher.final('hex');
}
