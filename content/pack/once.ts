// Makes a file only when what it is made from has changed.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

export const CACHE = join(import.meta.dirname, '../../.cache/content');

export const hashOf = (...texts: (string | Buffer)[]): string => {
  const hash = createHash('sha1');
  for (const text of texts) hash.update(text);
  return hash.digest('hex');
};

/** `source` is all that the file depends on. */
export async function once(path: string, source: string, make: () => Promise<unknown>): Promise<void> {
  const note = join(CACHE, 'files', relative(join(CACHE, '../..'), path));
  const stamp = hashOf(source);
  if (existsSync(path) && existsSync(note) && readFileSync(note, 'utf8') === stamp) return;
  mkdirSync(dirname(path), { recursive: true });
  await make();
  mkdirSync(dirname(note), { recursive: true });
  writeFileSync(note, stamp);
}
