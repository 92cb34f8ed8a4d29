// Files without which there is no game: they are asked for until they come.
import { delay, inflate, resources, utf8Decode } from '#engine/index';
import { packages } from '#kit/index';
import { ChannelMgr } from '../channel/ChannelMgr';
import { GameConfig } from '../config/GameConfig';

/** ms; before it the engine has tried several times. */
const PAUSE = 2000;
const NO_NETWORK = 10022;

/** The player reads why it takes so long. */
function later(tryAgain: () => void): void {
  ChannelMgr.it().host.showStartText(GameConfig.getError(NO_NETWORK));
  delay(PAUSE, tryAgain);
}

/** Calls back once all are there. */
export function loadNeeded(keys: readonly string[], done: () => void): void {
  let missing = keys.length;
  if (missing === 0) done();
  const load = (key: string): void =>
    resources.load(key, (data) => {
      if (data === null) later(() => load(key));
      else if (--missing === 0) done();
    });
  for (const key of keys) load(key);
}

export function loadNeededIndex(url: string, root: string, done: () => void): void {
  resources.loadIndex(url, root, (ok) => {
    if (ok) done();
    else later(() => loadNeededIndex(url, root, done));
  });
}

/** A JSON file that has one of these keys. What a busy server says in its place is loaded anew. */
export function loadNeededJson<T extends object>(
  key: string,
  marks: readonly (keyof T & string)[],
  done: (content: T) => void,
): void {
  loadNeeded([key], () => {
    const content = resources.get<T>(key);
    if (content && marks.some((mark) => Object.hasOwn(content, mark))) {
      done(content);
      return;
    }
    resources.release(key);
    later(() => loadNeededJson(key, marks, done));
  });
}

/** Description and sheets of a UI package: without the other files of its group it can be shown, too. */
export const ownFiles = (name: string): readonly string[] =>
  resources.groupKeys(name).filter((key) => key === name || key.startsWith(`${name}_atlas`));

/** Calls back once all UI packages can be shown. Damaged ones are loaded anew. */
export function loadNeededPackages(names: readonly string[], done: () => void): void {
  loadNeeded(names.flatMap(ownFiles), () => {
    const damaged = names.filter((name) => !packages.add(name));
    for (const name of damaged) resources.release(name);
    if (damaged.length === 0) done();
    else later(() => loadNeededPackages(names, done));
  });
}

/** The content of a packed JSON file. A damaged one is loaded anew. */
export function loadPacked<T>(key: string, done: (content: T) => void): void {
  loadNeeded([key], async () => {
    const content = await unpack<T>(resources.get(key));
    resources.release(key);
    if (content) done(content);
    else later(() => loadPacked(key, done));
  });
}

async function unpack<T>(bytes: Uint8Array<ArrayBuffer> | null): Promise<T | null> {
  try {
    return bytes && (JSON.parse(utf8Decode(await inflate(bytes))) as T);
  } catch (error) {
    console.warn(error);
    return null;
  }
}
