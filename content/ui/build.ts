// Builds the UI packages: descriptions and sheets of pictures.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { packagePictures } from '../art';
import type { Pictures } from '../art/Picture';
import type { Made } from '../build/step';
import { writeAtlas } from '../pack/atlas';
import { collect } from './collect';
import type { Definition } from './form/component';
import { describePackage } from './form/describe';
import { faultsOf } from './form/faults';
import { mirrored } from './form/mirror';
import { SHARED, startPictures } from './startPictures';

/**
 * Writes `ui/<Package>.json`, its mirror image for right-to-left languages, and its sheets of pictures. Tells the
 * sheets.
 */
export async function build(root: string): Promise<Made[]> {
  const folder = join(root, 'ui');
  mkdirSync(join(folder, 'rtl'), { recursive: true });
  const packages = await collect();
  refuseOverflow([...packages.values()].flat());
  const sheets = await writeSheets(folder, startPictures(packages));
  for (const [name, definitions] of packages) {
    const numbers = sheets.filter((sheet) => sheet.package === name).flatMap(numbersIn);
    const description = describePackage(name, definitions, new Map(numbers));
    writeFileSync(join(folder, `${name}.json`), JSON.stringify(description));
    writeFileSync(join(folder, 'rtl', `${name}.json`), JSON.stringify(mirrored(description)));
  }
  return sheets.map(({ package: owner, number }) => {
    const name = `${owner}_atlas${number}`;
    return { name, type: 'sheet', url: `ui/${name}.json` };
  });
}

function refuseOverflow(definitions: Definition[]): void {
  const faults = definitions.filter(({ isByRule }) => !isByRule).flatMap(faultsOf);
  if (faults.length > 0) throw new Error(`Some layouts have too little room.\n${faults.join('\n')}`);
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
