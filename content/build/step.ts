// Runs a step of the build only when its sources have changed since the last time.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ResourceIndex } from '../../src/engine/resources/formats';

/** What a step has made: rows of the resource indexes. */
export type Made = ResourceIndex['resources'][number];

const CONTENT = join(import.meta.dirname, '..');
const CACHE = join(CONTENT, '../.cache/content');

function addTo(hash: ReturnType<typeof createHash>, path: string): void {
  if (!statSync(path).isDirectory()) {
    hash.update(path).update(readFileSync(path));
    return;
  }
  for (const name of readdirSync(path).sort()) addTo(hash, join(path, name));
}

export async function runStep(name: string, sources: string[], make: () => Promise<Made[]>): Promise<Made[]> {
  const hash = createHash('sha1');
  for (const source of sources) addTo(hash, join(CONTENT, source));
  const stamp = hash.digest('hex');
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
