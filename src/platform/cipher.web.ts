const bytes = (text: string) => new TextEncoder().encode(text);

export async function encipher(key: string, vector: string, text: string) {
  const name = 'AES-CBC';
  const imported = await crypto.subtle.importKey('raw', bytes(key), name, false, ['encrypt']);
  const sealed = await crypto.subtle.encrypt({ name, iv: bytes(vector) }, imported, bytes(text));
  return Array.from(new Uint8Array(sealed), byte => byte.toString(16).padStart(2, '0')).join('');
}

({ encipher }) satisfies typeof import('./cipher');
