// Makes a file only when nobody has made it from the same sources before.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { findResult, hashOf, keepResult } from './results';

/** `source` is all that the result depends on. */
export async function made(source: string, make: () => Promise<Buffer>): Promise<Buffer> {
  const key = hashOf(source);
  const known = findResult(key);
  if (known) return known;
  const result = await make();
  keepResult(key, result);
  return result;
}

export async function once(path: string, source: string, make: () => Promise<Buffer>): Promise<void> {
  const file = await made(source, make);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, file);
}
