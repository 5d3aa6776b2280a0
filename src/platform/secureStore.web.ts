// One IndexedDB holds an AES key that no script can read out, and the texts that it encrypts.
const asked = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opened: Promise<IDBDatabase> | undefined;
/** Kept while the database is open: it never changes there. */
let heldKey: CryptoKey | undefined;
function open(): Promise<IDBDatabase> {
  if (opened) return opened;
  const request = indexedDB.open('secure', 1);
  request.onupgradeneeded = () => request.result.createObjectStore('entries');
  opened = asked(request).then(database => {
    database.onclose = () => {
      opened = undefined; // the browser's data was cleared
      heldKey = undefined;
    };
    return database;
  });
  opened.catch(() => (opened = undefined));
  return opened;
}

async function entries(mode: IDBTransactionMode) {
  const transaction = (await open()).transaction('entries', mode, { durability: 'strict' });
  const ended = new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = transaction.onerror = () => reject(transaction.error);
  });
  ended.catch(() => {}); // whoever writes awaits it
  return { store: transaction.objectStore('entries'), ended };
}

const KEY = 'key'; // texts are kept under "text:" + name, so that no name meets it

/** One readwrite transaction decides: the first tab's key stays, every other tab takes it. */
async function getKey(): Promise<CryptoKey> {
  const held: CryptoKey | undefined = await asked((await entries('readonly')).store.get(KEY));
  if (held) return held;
  // Made before the transaction, which would end while we wait for it.
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const { store, ended } = await entries('readwrite');
  const other: CryptoKey | undefined = await asked(store.get(KEY));
  if (!other) store.add(made, KEY);
  await ended;
  return other ?? made;
}

type Secret = { iv: Uint8Array<ArrayBuffer>; secret: ArrayBuffer };

const bytes = (text: string) => new TextEncoder().encode(text);
const cipher = (iv: Uint8Array<ArrayBuffer>, name: string) => ({ name: 'AES-GCM', iv, additionalData: bytes(name) });

export const secureStore = {
  /** Reading never makes a key: a text without its key is lost, and the read fails. */
  async get(name: string): Promise<string | null> {
    const { store } = await entries('readonly');
    const [key, entry] = await Promise.all([
      heldKey ?? asked<CryptoKey | undefined>(store.get(KEY)),
      asked<Secret | undefined>(store.get(`text:${name}`)),
    ]);
    if (!entry) return null;
    if (!key) throw new Error('The key of this browser is gone');
    heldKey = key;
    return new TextDecoder().decode(await crypto.subtle.decrypt(cipher(entry.iv, name), key, entry.secret));
  },

  async set(name: string, text: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const secret = await crypto.subtle.encrypt(cipher(iv, name), await getKey(), bytes(text));
    const { store, ended } = await entries('readwrite');
    store.put({ iv, secret } satisfies Secret, `text:${name}`);
    await ended;
  },

  async delete(name: string): Promise<void> {
    const { store, ended } = await entries('readwrite');
    store.delete(`text:${name}`);
    await ended;
  },
} satisfies typeof import('./secureStore').secureStore;

export const secureNotes = secureStore;
