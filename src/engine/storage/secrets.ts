// Passwords kept on the device, encrypted by a key that no script can read. They are opened once while the game
// starts and then read in the same call. Without such a key (an unsafe page, a private window) they last as long as
// the page.
import { storage } from './storage';

const PREFIX = 'secret_';
const DATABASE = 'keys';
const STORE = 'keys';
const KEY_NAME = 'secrets';

const opened = new Map<string, string>();
let key: CryptoKey | null = null;
let readiness: Promise<void> | null = null;

const base64 = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));
const bytesOf = (text: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

function request<T>(asked: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    asked.onsuccess = () => resolve(asked.result);
    asked.onerror = () => reject(asked.error);
  });
}

async function findKey(): Promise<CryptoKey> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await request(opening);
  const kept = await request<CryptoKey | undefined>(
    database.transaction(STORE).objectStore(STORE).get(KEY_NAME),
  );
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await request(database.transaction(STORE, 'readwrite').objectStore(STORE).put(made, KEY_NAME));
  return made;
}

async function open(): Promise<void> {
  key = await findKey();
  for (const name of names()) {
    const [iv = '', data = ''] = (storage.get(PREFIX + name) ?? '').split('.');
    try {
      const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: bytesOf(iv) }, key, bytesOf(data));
      if (!opened.has(name)) opened.set(name, new TextDecoder().decode(plain));
    } catch {
      storage.remove(PREFIX + name);
    }
  }
}

function names(): string[] {
  const found = Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i) ?? '');
  return found.filter((name) => name.startsWith(PREFIX)).map((name) => name.slice(PREFIX.length));
}

async function save(name: string, text: string): Promise<void> {
  await secrets.ready();
  if (!key || opened.get(name) !== text) return;
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
  if (opened.get(name) === text) storage.set(PREFIX + name, `${base64(iv)}.${base64(new Uint8Array(data))}`);
}

export const secrets = {
  /** Wait for this before the first `get`. Never fails. */
  ready(): Promise<void> {
    readiness ??= open().catch(() => {});
    return readiness;
  },

  get(name: string): string | null {
    return opened.get(name) ?? null;
  },

  set(name: string, text: string): void {
    opened.set(name, text);
    void save(name, text);
  },

  remove(name: string): void {
    opened.delete(name);
    storage.remove(PREFIX + name);
  },
};
