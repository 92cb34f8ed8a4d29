// Files without which there is no game: they are asked for until they come.
import { delay, inflate, resources, utf8Decode } from '#engine/index';

/** ms; before it the engine has tried several times. */
const PAUSE = 2000;

/** Calls back once all are there. */
export function loadNeeded(keys: readonly string[], done: () => void): void {
  let missing = keys.length;
  const load = (key: string): void =>
    resources.load(key, (data) => {
      if (data === null) delay(PAUSE, () => load(key));
      else if (--missing === 0) done();
    });
  for (const key of keys) load(key);
}

export function loadNeededIndex(url: string, root: string, done: () => void): void {
  resources.loadIndex(url, root, (ok) => {
    if (ok) done();
    else delay(PAUSE, () => loadNeededIndex(url, root, done));
  });
}

/** The content of a packed JSON file. A damaged one is loaded anew. */
export function loadPacked<T>(key: string, done: (content: T) => void): void {
  loadNeeded([key], () => {
    const content = unpack<T>(resources.get<Uint8Array>(key));
    resources.release(key);
    if (content) done(content);
    else delay(PAUSE, () => loadPacked(key, done));
  });
}

function unpack<T>(bytes: Uint8Array | null): T | null {
  try {
    return bytes && (JSON.parse(utf8Decode(inflate(bytes))) as T);
  } catch (error) {
    console.warn(error);
    return null;
  }
}
