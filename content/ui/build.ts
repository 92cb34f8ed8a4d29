// Builds the UI packages: descriptions for the client, typed view classes for the code.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { packagePictures } from '../art';
import type { Pictures } from '../art/Picture';
import type { Made } from '../build/step';
import { writeAtlas } from '../pack/atlas';
import { collect } from './collect';
import { bindingIndex, viewClasses } from './form/classes';
import { describePackage } from './form/describe';
import { mirrored } from './form/mirror';
import { PACKAGES } from './packages';
import { SHARED, startPictures } from './startPictures';

const BINDINGS = resolve(import.meta.dirname, '../../src/ui/bindings');

/**
 * Writes `<outFolder>/<Package>.json`, its mirror image for right-to-left languages, its sheets of pictures, and the
 * view classes. Tells the sheets.
 */
export async function buildUi(outFolder: string): Promise<Made[]> {
  mkdirSync(join(outFolder, 'rtl'), { recursive: true });
  mkdirSync(BINDINGS, { recursive: true });
  const packages = await collect();
  const sheets = await writeSheets(outFolder, startPictures(packages));
  for (const [name, definitions] of packages) {
    const numbers = sheets.filter((sheet) => sheet.package === name).flatMap(numbersIn);
    const description = describePackage(name, definitions, new Map(numbers));
    writeIfNew(join(outFolder, `${name}.json`), JSON.stringify(description));
    writeIfNew(join(outFolder, 'rtl', `${name}.json`), JSON.stringify(mirrored(description)));
    writeIfNew(join(BINDINGS, `${name}.ts`), viewClasses(name, description.id, definitions));
  }
  writeIfNew(join(BINDINGS, 'index.ts'), bindingIndex(Object.keys(PACKAGES)));
  removeOthers(BINDINGS, ['index.ts', ...[...packages.keys()].map((name) => `${name}.ts`)]);
  return sheets.map(({ package: owner, number }) => {
    const name = `${owner}_atlas${number}`;
    return { name, type: 'sheet', url: `ui/${name}.json` };
  });
}

interface Sheet {
  package: string;
  /** Resource `Package_atlasN`. */
  number: number;
  pictures: string[];
}

const numbersIn = ({ number, pictures }: Sheet): [string, number][] =>
  pictures.map((picture) => [picture, number]);

/** Draws the pictures of all packages. Of the shared one, those in `first` lie apart: 0, 1 …, the others 10, 11 … */
async function writeSheets(folder: string, first: ReadonlySet<string>): Promise<Sheet[]> {
  const write = async (owner: string, pictures: Pictures, tens = ''): Promise<Sheet[]> => {
    const pages = await writeAtlas(join(folder, `${owner}_atlas${tens}`), pictures);
    return pages.map((names, i) => ({ package: owner, number: Number(`${tens}${i}`), pictures: names }));
  };
  const part = (pictures: Pictures, isFirst: boolean): Pictures =>
    Object.fromEntries(Object.entries(pictures).filter(([name]) => first.has(name) === isFirst));
  const written = Object.entries(packagePictures).map(async ([name, pictures]) =>
    name === SHARED
      ? [...(await write(name, part(pictures, true))), ...(await write(name, part(pictures, false), '1'))]
      : write(name, pictures),
  );
  return (await Promise.all(written)).flat();
}

/** Files that stay the same keep their time, so that nothing else is rebuilt for them. */
function writeIfNew(path: string, text: string): void {
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text);
}

function removeOthers(folder: string, files: string[]): void {
  for (const file of readdirSync(folder)) if (!files.includes(file)) rmSync(join(folder, file));
}
