// Builds the UI packages: descriptions for the client, typed view classes for the code.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { PackageDescription } from '#kit/description';
import { packagePictures } from '../art';
import { describePictures } from '../pack/atlas';
import { collect } from './collect';
import { bindingIndex, viewClasses } from './form/classes';
import type { Definition } from './form/component';
import { describeComponent } from './form/describe';
import { mirrored } from './form/mirror';
import { PACKAGES } from './packages';

const SOURCES = import.meta.dirname;
const BINDINGS = resolve(SOURCES, '../../src/ui/bindings');

/** Writes `<outFolder>/<Package>.json`, its mirror image for right-to-left languages, and the view classes. */
export async function buildUi(outFolder: string): Promise<void> {
  const stamp = join(outFolder, '.sources');
  const hash = hashOf(SOURCES);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash && existsSync(join(BINDINGS, 'index.ts')))
    return;

  const packages = await collect();
  mkdirSync(join(outFolder, 'rtl'), { recursive: true });
  mkdirSync(BINDINGS, { recursive: true });
  for (const [name, definitions] of packages) {
    const description = describe(name, definitions);
    writeIfNew(join(outFolder, `${name}.json`), JSON.stringify(description));
    writeIfNew(join(outFolder, 'rtl', `${name}.json`), JSON.stringify(mirrored(description)));
    writeIfNew(join(BINDINGS, `${name}.ts`), viewClasses(name, description.id, definitions));
  }
  writeIfNew(join(BINDINGS, 'index.ts'), bindingIndex(Object.keys(PACKAGES)));
  removeOthers(BINDINGS, ['index.ts', ...[...packages.keys()].map((name) => `${name}.ts`)]);
  writeFileSync(stamp, hash);
}

function describe(name: string, definitions: Definition[]): PackageDescription {
  const id = PACKAGES[name as keyof typeof PACKAGES];
  return {
    id,
    name,
    components: definitions.map(describeComponent),
    pictures: describePictures(packagePictures[name] ?? {}),
  };
}

function hashOf(folder: string): string {
  const hash = createHash('sha1');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.ts'),
  );
  for (const file of files.sort()) hash.update(file).update(readFileSync(join(folder, file)));
  return hash.digest('hex');
}

/** Files that stay the same keep their time, so that nothing else is rebuilt for them. */
function writeIfNew(path: string, text: string): void {
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text);
}

function removeOthers(folder: string, files: string[]): void {
  for (const file of readdirSync(folder)) if (!files.includes(file)) rmSync(join(folder, file));
}
