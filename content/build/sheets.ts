// Draws sheets of icons and number fonts.
import { join } from 'node:path';
import { fonts } from '../art/fonts';
import type { Pictures } from '../art/Picture';
import { languageSheets, sheets } from '../art/sheets';
import { writeFont } from '../pack/font';
import { sheet } from '../pack/sheet';
import { fileOf } from './fileOf';
import type { Part } from './part';

export const parts = (): Part[] => [
  ...Object.entries(sheets).map(([name, pictures]) => sheetOf(name, pictures)),
  ...Object.entries(languageSheets).flatMap(([language, ofLanguage]) =>
    Object.entries(ofLanguage).map(([name, pictures]) => sheetOf(name, pictures, language)),
  ),
  ...Object.entries(fonts).map(([name, signs]) => font(name, signs)),
];

/** A language has files of its own under the same names. */
function sheetOf(name: string, pictures: Pictures, language?: string): Part {
  const part = sheet(name, `image/${fileOf(name)}${language ? `_${language}` : ''}`, pictures);
  return language ? { ...part, made: part.made.map((row) => ({ ...row, language })) } : part;
}

const font = (name: string, signs: Pictures): Part => ({
  made: [{ name, type: 'font', url: `image/${fileOf(name)}.json` }],
  make: (root) => writeFont(join(root, 'image', fileOf(name)), signs),
});
