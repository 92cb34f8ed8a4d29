// Builds the UI packages: descriptions for the client, typed view classes for the code.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { collect } from './collect';
import { bindingIndex, viewClasses } from './form/classes';
import { describePackage } from './form/describe';
import { mirrored } from './form/mirror';
import { PACKAGES } from './packages';

const BINDINGS = resolve(import.meta.dirname, '../../src/ui/bindings');

/** Writes `<outFolder>/<Package>.json`, its mirror image for right-to-left languages, and the view classes. */
export async function buildUi(outFolder: string): Promise<void> {
  mkdirSync(join(outFolder, 'rtl'), { recursive: true });
  mkdirSync(BINDINGS, { recursive: true });
  const packages = await collect();
  for (const [name, definitions] of packages) {
    const description = describePackage(name, definitions);
    writeIfNew(join(outFolder, `${name}.json`), JSON.stringify(description));
    writeIfNew(join(outFolder, 'rtl', `${name}.json`), JSON.stringify(mirrored(description)));
    writeIfNew(join(BINDINGS, `${name}.ts`), viewClasses(name, description.id, definitions));
  }
  writeIfNew(join(BINDINGS, 'index.ts'), bindingIndex(Object.keys(PACKAGES)));
  removeOthers(BINDINGS, ['index.ts', ...[...packages.keys()].map((name) => `${name}.ts`)]);
}

/** Files that stay the same keep their time, so that nothing else is rebuilt for them. */
function writeIfNew(path: string, text: string): void {
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text);
}

function removeOthers(folder: string, files: string[]): void {
  for (const file of readdirSync(folder)) if (!files.includes(file)) rmSync(join(folder, file));
}
