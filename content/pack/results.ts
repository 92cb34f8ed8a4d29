// What the build has made, kept in the user's cache folder by the hash of what it was made from: no clone makes it
// again. The folder may be deleted at any time.
import { createHash, randomUUID } from 'node:crypto';
import {
  accessSync,
  constants,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { homedir } from 'node:os';
import { isAbsolute, join } from 'node:path';

const PROJECT = join(import.meta.dirname, '../..');

/** Homes that can't be written to leave each clone to itself. */
function cacheFolder(): string {
  const { XDG_CACHE_HOME: wished = '' } = process.env;
  const folder = join(isAbsolute(wished) ? wished : join(homedir(), '.cache'), 'city-client');
  try {
    mkdirSync(folder, { recursive: true });
    accessSync(folder, constants.W_OK);
    return folder;
  } catch {
    return join(PROJECT, '.cache/own');
  }
}

export const USER_CACHE = cacheFolder();
const FOLDER = join(USER_CACHE, 'content');
mkdirSync(FOLDER, { recursive: true });

/** What they draw, play and pack may change with their versions. */
const MAKERS = ['sharp', 'fflate', '@breezystack/lamejs', '@iconify-json/game-icons'];
const versions = MAKERS.map(
  (name) =>
    JSON.parse(readFileSync(join(PROJECT, 'node_modules', name, 'package.json'), 'utf8')).version as string,
).join();

const sumOf = (...parts: (string | Buffer)[]): Buffer => {
  const hash = createHash('sha1');
  for (const part of parts) hash.update(part);
  return hash.digest();
};

/** Names a result by what it's made from. */
export const hashOf = (...sources: (string | Buffer)[]): string =>
  sumOf(versions, ...sources).toString('hex');

/** Each file begins with the sum of the rest, so that a damaged one is noticed. */
const SUM = 20;
const DAY = 24 * 3600_000;
/** Results that nobody has asked for in this time go. */
const KEPT = 10 * DAY;

export function findResult(key: string): Buffer | undefined {
  const path = join(FOLDER, key);
  try {
    const file = readFileSync(path);
    const data = file.subarray(SUM);
    if (!sumOf(data).equals(file.subarray(0, SUM))) return undefined;
    if (Date.now() - statSync(path).mtimeMs > DAY) utimesSync(path, new Date(), new Date());
    return data;
  } catch {
    return undefined;
  }
}

/** Clones may keep the same result at once: each writes a file of its own and puts it in place as a whole. */
export function keepResult(key: string, data: Buffer): void {
  const path = join(FOLDER, key);
  const draft = `${path}.${randomUUID()}`;
  try {
    writeFileSync(draft, Buffer.concat([sumOf(data), data]));
    renameSync(draft, path);
  } catch (error) {
    rmSync(draft, { force: true });
    console.warn(`What was made can't be kept for other clones: ${(error as Error).message}`);
  }
}

/** A folder for work that may be ended before it's done: what is left there goes with the old results. */
export const newDraft = (): string => mkdtempSync(join(FOLDER, 'draft-'));

/** Once a day. */
export function forgetOldResults(): void {
  const note = join(USER_CACHE, 'lastLookedThrough');
  const age = (path: string): number =>
    Date.now() - (statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0);
  if (age(note) < DAY) return;
  writeFileSync(note, '');
  for (const name of readdirSync(FOLDER))
    if (age(join(FOLDER, name)) > KEPT) rmSync(join(FOLDER, name), { force: true, recursive: true });
}
