// Runs a step of the build only when its sources have changed since the last time.
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import type { ResourceIndex } from '../../src/engine/resources/formats';
import { CACHE, hashOf } from '../pack/once';

/** What a step has made: rows of the resource indexes. */
export type Made = ResourceIndex['resources'][number] & {
  /** Only for this language, in place of the file that all others share. */
  language?: string;
};

const CONTENT = join(import.meta.dirname, '..');

/** The names and contents of all files in a place. */
function textsOf(path: string): (string | Buffer)[] {
  if (!statSync(path).isDirectory()) return [relative(CONTENT, path), readFileSync(path)];
  return readdirSync(path)
    .sort()
    .flatMap((name) => textsOf(join(path, name)));
}

export async function runStep(name: string, sources: string[], make: () => Promise<Made[]>): Promise<Made[]> {
  const stamp = hashOf(...sources.flatMap((source) => textsOf(join(CONTENT, source))));
  const record = join(CACHE, `${name}.json`);
  if (existsSync(record) && existsSync(join(CONTENT, '../public/resource'))) {
    const last = JSON.parse(readFileSync(record, 'utf8')) as { stamp: string; made: Made[] };
    if (last.stamp === stamp) return last.made;
  }
  const started = performance.now();
  const made = await make();
  mkdirSync(CACHE, { recursive: true });
  writeFileSync(record, JSON.stringify({ stamp, made }));
  console.log(`${name}: ${Math.round(performance.now() - started)} ms`);
  return made;
}
