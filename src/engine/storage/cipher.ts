// What secrets are locked with. The key stays in the browser's own database. On safe pages no script can read it there;
// others (http) have no such keys, so theirs is plain bytes: what lies in the storage still can't be read alone.

const DATABASE = 'keys';
const STORE = 'keys';
const SAFE = 'secrets';
const PLAIN = 'plainSecrets';
const KEY_BYTES = 32;

type Bytes = Uint8Array<ArrayBuffer>;

export interface Cipher {
  lock(iv: Bytes, text: Bytes): Promise<Bytes>;
  /** Fails when the bytes were locked with another key. */
  unlock(iv: Bytes, locked: Bytes): Promise<Bytes>;
}

/** Fails where the page has no such database. */
export const findCipher = (): Promise<Cipher> => (globalThis.crypto.subtle ? safeCipher() : plainCipher());

async function safeCipher(): Promise<Cipher> {
  const { subtle } = crypto;
  const uses: KeyUsage[] = ['encrypt', 'decrypt'];
  const key = await keep(SAFE, () => subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, uses));
  return {
    lock: async (iv, text) => new Uint8Array(await subtle.encrypt({ name: 'AES-GCM', iv }, key, text)),
    unlock: async (iv, locked) => new Uint8Array(await subtle.decrypt({ name: 'AES-GCM', iv }, key, locked)),
  };
}

async function plainCipher(): Promise<Cipher> {
  const { gcm } = await import('@noble/ciphers/aes.js');
  const key = await keep(PLAIN, async () => crypto.getRandomValues(new Uint8Array(KEY_BYTES)));
  return {
    lock: async (iv, text) => new Uint8Array(gcm(key, iv).encrypt(text)),
    unlock: async (iv, locked) => new Uint8Array(gcm(key, iv).decrypt(locked)),
  };
}

function answer<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** The key of this name; the first time it is made. */
async function keep<Key>(name: string, make: () => Promise<Key>): Promise<Key> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await answer(opening);
  const shelf = (mode: IDBTransactionMode) => database.transaction(STORE, mode).objectStore(STORE);
  const find = (): Promise<Key | undefined> => answer(shelf('readonly').get(name));

  const kept = await find();
  if (kept) return kept;
  const made = await make();
  // Another window may have put one there meanwhile: then that one holds.
  await answer(shelf('readwrite').add(made, name)).catch(() => {});
  return (await find()) ?? made;
}
