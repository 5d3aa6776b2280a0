type Bytes = Uint8Array<ArrayBuffer>;

export async function deriveBits(password: Uint8Array, salt: Uint8Array, rounds: number, length: number) {
  const key = await crypto.subtle.importKey('raw', password as Bytes, 'PBKDF2', false, ['deriveBits']);
  const parameters = { name: 'PBKDF2', hash: 'SHA-512', salt: salt as Bytes, iterations: rounds };
  return new Uint8Array(await crypto.subtle.deriveBits(parameters, key, length * 8));
}

({ deriveBits }) satisfies typeof import('./pbkdf2');
