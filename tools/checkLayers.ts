// Holds the rules of docs/architecture.md: at load time a file imports only from its own layer or a lower one, no file
// comes back to itself, and no two classes register the same name.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { circlesOf } from './circles';
import { registeredIn, sourcesIn } from './registered';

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

/** The file that an import names; undefined for libraries. */
function targetOf(file: string, name: string): string | undefined {
  const path = name.startsWith('#') ? join(SRC, name.slice(1)) : resolve(dirname(file), name);
  return /^[#.]/.test(name) ? path.replace(/(?<!\.ts)$/, '.ts') : undefined;
}

const faults: string[] = [];
const imports = new Map<string, string[]>();
for (const name of readdirSync(SRC, { recursive: true, encoding: 'utf8' })) {
  const path = join(SRC, name);
  const layer = layerOf(path);
  if (!path.endsWith('.ts') || path.endsWith('.test.ts')) continue;
  const targets: string[] = [];
  imports.set(path, targets);
  for (const [, imported = ''] of readFileSync(path, 'utf8').matchAll(IMPORT)) {
    const target = targetOf(path, imported);
    if (target) targets.push(target);
    const upwards = layer >= 0 && target !== undefined && layerOf(target) > layer;
    const bypass = ENGINE_ONLY.includes(imported) && layer > 0;
    if (upwards || bypass) faults.push(`${relative(SRC, path)} must not import ${imported}`);
  }
}
for (const circle of circlesOf(imports)) {
  const way = [...circle, circle[0] ?? ''].map((path) => relative(SRC, path));
  faults.push(`files import each other in a circle: ${way.join(' -> ')}`);
}
const owners = new Map<string, string>();
for (const { path, text } of sourcesIn(''))
  for (const { name } of registeredIn(text)) {
    const other = owners.get(name);
    if (other) faults.push(`${name} is registered by ${other} and by ${path}`);
    owners.set(name, path);
  }
for (const fault of faults) console.error(fault);
if (faults.length > 0) process.exit(1);
