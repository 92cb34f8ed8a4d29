// The key that secrets are locked with. It stays in the browser's own database, where no script can read it.

const DATABASE = 'keys';
const STORE = 'keys';
const NAME = 'secrets';

function answer<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** Fails where the page has no such database or no cipher. */
export async function findSecretKey(): Promise<CryptoKey> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await answer(opening);
  const shelf = (mode: IDBTransactionMode) => database.transaction(STORE, mode).objectStore(STORE);
  const find = (): Promise<CryptoKey | undefined> => answer(shelf('readonly').get(NAME));

  const kept = await find();
  if (kept) return kept;
  const uses: KeyUsage[] = ['encrypt', 'decrypt'];
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, uses);
  // Another window may have put one there meanwhile: then that one holds.
  await answer(shelf('readwrite').add(made, NAME)).catch(() => {});
  return (await find()) ?? made;
}
