// Writes the type of all texts' numbers and keys, so that code can only ask for those that are there.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { readTexts } from './readTexts';
import type { Made } from './step';

const isNumber = (key: string): boolean => /^[1-9]\d*$/.test(key);

export async function build(folder: string): Promise<Made[]> {
  const keys = readTexts().map(([key = '']) => `  | ${isNumber(key) ? key : `'${key}'`}`);
  const lines = ['// Made from content/texts by `npm run content`.', 'export type TextKey =', ...keys.sort()];
  writeFileSync(join(folder, 'texts.ts'), `${lines.join('\n')};\n`);
  return [];
}
