// Finds what code is made from: its own file, and all that it imports.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';

const PROJECT = join(import.meta.dirname, '../..');
const IMPORT = /^(?:import|export)\b(?!\s+type\b)(?:[^'";]*?\bfrom)?\s*'([.#][^']*)'/gm;

interface Source {
  text: Buffer;
  imports: string[];
}

const isFile = (path: string): boolean => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

function fileOf(name: string, importer: string): string {
  const path = name.startsWith('#') ? join(PROJECT, 'src', name.slice(1)) : join(dirname(importer), name);
  const found = [path, `${path}.ts`, join(path, 'index.ts')].find(isFile);
  if (!found) throw new Error(`${importer} imports "${name}", which isn't there.`);
  return found;
}

function read(path: string): Source {
  const text = readFileSync(path);
  const names = path.endsWith('.ts') ? [...text.toString().matchAll(IMPORT)] : [];
  return { text, imports: names.map(([, name = '']) => fileOf(name, path)) };
}

export function filesIn(path: string): string[] {
  if (!existsSync(path)) return [];
  if (isFile(path)) return [path];
  return readdirSync(path).flatMap((name) => filesIn(join(path, name)));
}

/** What has been read, by path: whoever asks for several things reads each file once. */
export type Sources = Map<string, Source>;

/** Path and content of everything that these files and folders depend on. */
export function sourcesOf(
  paths: readonly string[],
  known: Sources = new Map(),
): [path: string, text: Buffer][] {
  const found = new Map<string, Buffer>();
  const open = paths.flatMap(filesIn).filter((path) => !path.endsWith('.test.ts'));
  for (let path = open.pop(); path; path = open.pop()) {
    if (found.has(path)) continue;
    const { text, imports } = known.get(path) ?? read(path);
    known.set(path, { text, imports });
    found.set(path, text);
    open.push(...imports);
  }
  return [...found].sort(([a], [b]) => (a < b ? -1 : 1));
}
