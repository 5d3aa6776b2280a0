import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** As 64 lower-case hexadecimal characters. */
export const sha256 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
/** As 128 of them. */
export const sha512 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA512, text);
