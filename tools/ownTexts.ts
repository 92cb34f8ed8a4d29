// Writes the texts that travel with the client: those that its code and layouts name by a key of ours. Operators bring
// texts of their own, which have numbers.
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { writeIfNew } from '../content/build/outcome';
import { LANGUAGES, textsIn } from '../content/build/readTexts';
import { sourcesIn } from './registered';

const PROJECT = resolve(import.meta.dirname, '..');
const LAYOUTS = join(PROJECT, 'content/ui');
const FOLDER = join(PROJECT, 'src/core/language/made');

/** 'mail.sentBack', '@mail.sentBack' in a layout, and `hud.menu.${type}`, which names all that begin so. */
const NAME = /['"`]@?([^\s'"`$]+)(?=['"`]|(\$\{))/g;
/** What a name that is put together ends with. */
const LAST_PART = /\d+$|(?<=\.)[a-z]+$/i;

/** Tells whether a source names a key. */
export function namesIn(sources: readonly string[]): (key: string) => boolean {
  const whole = new Set<string>();
  const beginnings = new Set<string>();
  for (const source of sources)
    for (const [, name = '', goesOn] of source.matchAll(NAME)) (goesOn ? beginnings : whole).add(name);
  /** Some are whole sentences. */
  const isQuoted = (key: string): boolean =>
    key.includes(' ') && sources.some((source) => source.includes(`'${key}'`));
  return (key) => whole.has(key) || beginnings.has(key.replace(LAST_PART, '')) || isQuoted(key);
}

const layouts = (): string[] =>
  readdirSync(LAYOUTS, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => readFileSync(join(LAYOUTS, file), 'utf8'));

export function writeOwnTexts(): void {
  const code = sourcesIn('').filter(({ path }) => !/bindings|testing\.ts$/.test(path));
  const isNamed = namesIn([...code.map(({ text }) => text), ...layouts()]);
  for (const language of LANGUAGES) {
    const own = textsIn(language).filter(([key]) => !/^\d+$/.test(key) && isNamed(key));
    writeIfNew(join(FOLDER, `${language}.json`), Buffer.from(JSON.stringify(Object.fromEntries(own))));
  }
}
