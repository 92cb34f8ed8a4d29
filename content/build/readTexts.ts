// All texts for the player: those in `texts/`, and those that are made from rules.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { mineTexts } from '../rules/mine';
import { vipTexts } from '../rules/vip';

const FOLDER = join(import.meta.dirname, '../texts');

/** Key and one text a language, separated by tabs; "#" begins a remark. A missing text is taken from English. */
export function readTexts(): string[][] {
  const rows = readdirSync(FOLDER).flatMap((file) =>
    readFileSync(join(FOLDER, file), 'utf8')
      .split('\n')
      .filter((line) => line.trim() && !line.startsWith('#'))
      .map((line) => line.split('\t')),
  );
  const written = new Map(rows.map(([key = '', ...versions]) => [key, versions]));
  const texts = (key: string): string[] => written.get(key) ?? [];
  rows.push(...vipTexts(texts), ...mineTexts(texts));
  const known = new Set<string>();
  for (const [key = ''] of rows) {
    if (known.has(key))
      throw new Error(`Text ${key} stands twice in content/texts: one would hide the other.`);
    known.add(key);
  }
  return rows;
}
