// Writes the typed view classes that windows use, a file for each package.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Made } from '../build/step';
import { collect } from './collect';
import { bindingIndex, viewClasses } from './form/classes';
import { PACKAGES } from './packages';

export async function build(folder: string): Promise<Made[]> {
  for (const [name, definitions] of await collect())
    writeFileSync(join(folder, `${name}.ts`), viewClasses(name, PACKAGES[name] ?? '', definitions));
  writeFileSync(join(folder, 'index.ts'), bindingIndex(Object.keys(PACKAGES)));
  return [];
}
