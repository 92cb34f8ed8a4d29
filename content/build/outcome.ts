// What has been made from which sources: it's made again only when they have changed or its files are gone, and any clone
// of this user takes what another has made.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { findResult, hashOf, keepResult, newDraft } from '../pack/results';
import { filesIn } from './sources';
import { type Made, PROJECT, ROOT } from './step';

/** Its files stand by their path from the project's folder, with the hash of what is in them. */
export interface Outcome {
  /** The sources; empty when they changed meanwhile. */
  stamp: string;
  made: Made[];
  files: Record<string, string>;
}

const noteOf = (name: string): string => join(PROJECT, '.cache/content', `${name}.json`);

/** What was left in this clone. */
function lastOutcome(name: string): Outcome | undefined {
  try {
    return JSON.parse(readFileSync(noteOf(name), 'utf8')) as Outcome;
  } catch {
    return undefined;
  }
}

function note(name: string, outcome: Outcome): void {
  mkdirSync(dirname(noteOf(name)), { recursive: true });
  writeFileSync(noteOf(name), JSON.stringify(outcome));
}

/** Files that stay the same keep their time, so that nothing else is rebuilt for them. */
export function writeIfNew(path: string, data: Buffer): void {
  if (existsSync(path) && readFileSync(path).equals(data)) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, data);
}

/** Takes what another clone has made, if every file of it is there and sound. */
export function takeOver(stamp: string): Outcome | undefined {
  const found = findResult(stamp);
  if (!found) return undefined;
  const outcome = JSON.parse(found.toString()) as Outcome;
  const files = Object.entries(outcome.files).map(([path, hash]) => [path, findResult(hash)] as const);
  if (files.some(([, data]) => !data)) return undefined;
  for (const [path, data] of files) if (data) writeIfNew(join(PROJECT, path), data);
  return outcome;
}

/** What is there already from these sources; until then, it counts as undone. */
export function outcomeOf(name: string, stamp: string): Outcome | undefined {
  const last = lastOutcome(name);
  const isThere = (path: string): boolean => existsSync(join(PROJECT, path));
  if (last?.stamp === stamp && Object.keys(last.files).every(isThere)) return last;
  if (last) note(name, { ...last, stamp: '' });
  const found = takeOver(stamp);
  if (found) note(name, found);
  return found;
}

export interface Work {
  /** In the notes of this clone. */
  name: string;
  stamp: string;
  /** Where the files belong. */
  to?: string;
  /** Whether the sources are still those of the stamp. */
  isToday(): boolean;
}

/** Has the work done in a folder of its own, and puts the files in their places. */
export async function carryOut(
  { name, stamp, to = ROOT, isToday }: Work,
  make: (folder: string) => Promise<Made[]>,
): Promise<Outcome> {
  // While it waited for its turn, another clone may have made the same.
  const known = outcomeOf(name, stamp);
  if (known) return known;
  const folder = newDraft();
  try {
    const outcome: Outcome = { stamp, made: await make(folder), files: {} };
    for (const file of filesIn(folder)) {
      const data = readFileSync(file);
      const path = join(to, relative(folder, file));
      outcome.files[path] = hashOf(data);
      keepResult(hashOf(data), data);
      writeIfNew(join(PROJECT, path), data);
    }
    if (isToday()) keepResult(stamp, Buffer.from(JSON.stringify(outcome)));
    else outcome.stamp = '';
    note(name, outcome);
    return outcome;
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

/** Removes from a folder what nobody makes any more. */
export function removeOthers(folder: string, made: readonly string[]): void {
  const known = new Set(made);
  for (const path of filesIn(join(PROJECT, folder))) if (!known.has(relative(PROJECT, path))) rmSync(path);
}
