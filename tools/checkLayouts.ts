// Refuses windows that are built but not laid out: the layout made by rule reads as a form.
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { collect } from '../content/ui/collect';
import type { Definition } from '../content/ui/form/component';

const SRC = resolve(import.meta.dirname, '../src');
const IMPORT = /\{([^{}]*)\}\s*from '#ui\/bindings\/(\w+)'/g;

const packages = await collect();
/** What code uses, with everything in it, and who brought it in. */
const users = new Map<Definition, string>();

function use(definition: Definition | undefined, user: string): void {
  if (!definition || users.has(definition)) return;
  users.set(definition, user);
  for (const { member } of Object.values(definition.members)) {
    if ('of' in member) use(member.of, definition.url);
    if ('row' in member) use(member.row, definition.url);
  }
}

for (const file of readdirSync(SRC, { recursive: true, encoding: 'utf8' })) {
  if (!file.endsWith('.ts') || file.startsWith(join('ui', 'bindings'))) continue;
  for (const [, names = '', owner = ''] of readFileSync(join(SRC, file), 'utf8').matchAll(IMPORT))
    for (const [, name] of names.matchAll(/\bUI_(\w+)/g))
      use(
        packages.get(owner)?.find((definition) => definition.name === name),
        file,
      );
}

const faults = [...users].filter(([{ isByRule }]) => isByRule);
for (const [{ url }, user] of faults) console.error(`${url} needs a layout of its own: ${user} uses it`);
if (faults.length > 0) process.exit(1);
