// Holds the rule of docs/architecture.md: at load time a file imports only from its own layer or a lower one.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

/** Lowest first; folders of one row may import each other. */
const LAYERS = [
  ['engine'],
  ['kit'],
  ['protocol', 'types'],
  ['core'],
  ['data'],
  ['ui'],
  ['login', 'map', 'hud', 'battle', 'features', 'hosts'],
];
const ENGINE_ONLY = ['pixi.js'];
const SRC = resolve(import.meta.dirname, '../src');
const IMPORT = /^(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'([^']+)'/gm;

function layerOf(path: string): number {
  const folder = relative(SRC, path).split('/')[0] ?? '';
  return LAYERS.findIndex((folders) => folders.includes(folder));
}

function targetOf(file: string, name: string): string | undefined {
  if (name.startsWith('#')) return join(SRC, name.slice(1));
  if (name.startsWith('.')) return resolve(dirname(file), name);
  return undefined;
}

const faults: string[] = [];
for (const name of readdirSync(SRC, { recursive: true, encoding: 'utf8' })) {
  const path = join(SRC, name);
  const layer = layerOf(path);
  if (layer < 0 || !path.endsWith('.ts') || path.endsWith('.test.ts')) continue;
  for (const [, imported = ''] of readFileSync(path, 'utf8').matchAll(IMPORT)) {
    const target = targetOf(path, imported);
    const upwards = target !== undefined && layerOf(target) > layer;
    const bypass = ENGINE_ONLY.includes(imported) && layer > 0;
    if (upwards || bypass) faults.push(`${relative(SRC, path)} must not import ${imported}`);
  }
}
for (const fault of faults) console.error(fault);
if (faults.length > 0) process.exit(1);
