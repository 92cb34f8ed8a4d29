// Draws sheets of icons and number fonts.
import { join } from 'node:path';
import { fonts } from '../art/fonts';
import type { Pictures } from '../art/Picture';
import { languageSheets, sheets } from '../art/sheets';
import { writeAtlas } from '../pack/atlas';
import { writeFont } from '../pack/font';
import { fileOf } from './fileOf';
import type { Made } from './step';

export async function build(root: string): Promise<Made[]> {
  const folder = join(root, 'image');
  const forAll = Object.entries(sheets).map(([name, pictures]) => sheet(folder, name, pictures));
  const forSome = Object.entries(languageSheets).flatMap(([language, ofLanguage]) =>
    Object.entries(ofLanguage).map(async ([name, pictures]) => ({
      ...(await sheet(folder, name, pictures, `_${language}`)),
      language,
    })),
  );
  const ofNumbers = Object.entries(fonts).map(([name, signs]) => font(folder, name, signs));
  return Promise.all([...forAll, ...forSome, ...ofNumbers]);
}

/** Its pictures are asked for by their own names. */
async function sheet(folder: string, name: string, pictures: Pictures, ending = ''): Promise<Made> {
  const file = fileOf(name) + ending;
  const [frames = [], ...more] = await writeAtlas(join(folder, file), pictures);
  if (more.length > 0) throw new Error(`${name} doesn't fit into one picture: move some to another sheet.`);
  return { name, type: 'sheet', url: `image/${file}0.json`, subkeys: frames.join() };
}

async function font(folder: string, name: string, signs: Pictures): Promise<Made> {
  await writeFont(join(folder, fileOf(name)), signs);
  return { name, type: 'font', url: `image/${fileOf(name)}.json` };
}
