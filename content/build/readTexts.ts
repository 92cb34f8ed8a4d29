// All texts for the player: those in `texts/`, and those that are made from rules.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { bookTexts } from '../heroes/skills';
import { mineTexts } from '../rules/mine';
import { vipTexts } from '../rules/vip';

const FOLDER = join(import.meta.dirname, '../texts');

/** Files' extensions of the languages, in the order of the columns of `texts/`. */
export const LANGUAGES = ['cn', 'tw', 'en', 'jp', 'ar'];
const ENGLISH = LANGUAGES.indexOf('en');

/** Key and one text a language, separated by tabs; "#" begins a remark. */
export function readTexts(): string[][] {
  const rows = readdirSync(FOLDER).flatMap((file) =>
    readFileSync(join(FOLDER, file), 'utf8')
      .split('\n')
      .filter((line) => line.trim() && !line.startsWith('#'))
      .map((line) => line.split('\t')),
  );
  const written = new Map(rows.map(([key = '', ...versions]) => [key, versions]));
  const texts = (key: string): string[] => written.get(key) ?? [];
  rows.push(...vipTexts(texts), ...mineTexts(texts), ...bookTexts(texts));
  const known = new Set<string>();
  for (const [key = ''] of rows) {
    if (known.has(key))
      throw new Error(`Text ${key} stands twice in content/texts: one would hide the other.`);
    known.add(key);
  }
  return rows;
}

/** Keys and texts of one language. A missing text is taken from English. */
export function textsIn(language: string): [key: string, text: string][] {
  const column = LANGUAGES.indexOf(language);
  return readTexts().map(([key = '', ...texts]) => [key, texts[column] || texts[ENGLISH] || '']);
}
