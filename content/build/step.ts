// Runs a step of the build only when its sources have changed or its files are gone, and takes what any clone of this
// user has made from the same sources.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { ResourceIndex } from '../../src/engine/resources/formats';
import { findResult, hashOf, keepResult, newDraft } from '../pack/results';
import { filesIn, type Sources, sourcesOf } from './sources';

/** What a step has made: rows of the resource indexes. */
export type Made = ResourceIndex['resources'][number] & {
  /** Only for this language, in place of the file that all others share. */
  language?: string;
};

export interface Step {
  /** The file whose `build(folder)` makes the step's files in a folder. What it imports is noticed when it changes. */
  by: string;
  /** Files and folders that it reads, or finds by itself. */
  reads?: readonly string[];
  /** Where its files belong; the resource root if absent. */
  to?: string;
}

/** Its files stand by their path from the project's folder, with the hash of what is in them. */
export interface Outcome {
  /** The sources; empty when they changed meanwhile. */
  stamp: string;
  made: Made[];
  files: Record<string, string>;
}

const PROJECT = join(import.meta.dirname, '../..');
const CONTENT = join(PROJECT, 'content');
const NOTES = join(PROJECT, '.cache/content');
export const ROOT = 'public/resource';

export function stampOf(name: string, { by, reads = [], to = '' }: Step, known?: Sources): string {
  const paths = [by, ...reads].map((path) => join(CONTENT, path));
  return hashOf(
    name + to,
    ...sourcesOf(paths, known).flatMap(([path, text]) => [`\n${relative(PROJECT, path)}\n`, text]),
  );
}

const noteOf = (name: string): string => join(NOTES, `${name}.json`);

/** What the step has left in this clone. */
export function lastOutcome(name: string): Outcome | undefined {
  try {
    const last = JSON.parse(readFileSync(noteOf(name), 'utf8')) as Partial<Outcome>;
    return last.files && (last as Outcome);
  } catch {
    return undefined;
  }
}

function note(name: string, outcome: Outcome): void {
  mkdirSync(NOTES, { recursive: true });
  writeFileSync(noteOf(name), JSON.stringify(outcome));
}

/** Files that stay the same keep their time, so that nothing else is rebuilt for them. */
function writeIfNew(path: string, data: Buffer): void {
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

interface Builder {
  build(folder: string): Promise<Made[]>;
}

/** Does the work: call it in a process of its own. */
export async function makeStep(name: string, step: Step): Promise<Outcome> {
  const stamp = stampOf(name, step);
  const folder = newDraft();
  try {
    const { build } = (await import(pathToFileURL(join(CONTENT, step.by)).href)) as Builder;
    const outcome: Outcome = { stamp, made: await build(folder), files: {} };
    for (const file of filesIn(folder)) {
      const data = readFileSync(file);
      const path = join(step.to ?? ROOT, relative(folder, file));
      outcome.files[path] = hashOf(data);
      keepResult(hashOf(data), data);
      writeIfNew(join(PROJECT, path), data);
    }
    if (stampOf(name, step) !== stamp) return { ...outcome, stamp: '' };
    keepResult(stamp, Buffer.from(JSON.stringify(outcome)));
    return outcome;
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

/** `make` leads to `makeStep`. */
export async function runStep(name: string, stamp: string, make: () => Promise<Outcome>): Promise<Outcome> {
  const last = lastOutcome(name);
  const isThere = (path: string): boolean => existsSync(join(PROJECT, path));
  if (last?.stamp === stamp && Object.keys(last.files).every(isThere)) return last;
  // Until all is in place, the step counts as undone.
  if (last) note(name, { ...last, stamp: '' });
  const outcome = takeOver(stamp) ?? (await make());
  note(name, outcome);
  return outcome;
}

/** Removes what steps have left before and don't make any more. */
export function removeOthers(before: readonly Outcome[], now: readonly Outcome[]): void {
  const made = new Set(now.flatMap(({ files }) => Object.keys(files)));
  for (const path of before.flatMap(({ files }) => Object.keys(files)))
    if (!made.has(path)) rmSync(join(PROJECT, path), { force: true });
}
