// Pictures of the UI packages, by package: each has a folder, whose `index.ts` exports `pictures`. Layouts name them
// "CommonRes/panel".
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Pictures } from './Picture';

const FOLDER = import.meta.dirname;
const indexOf = (name: string): string => join(FOLDER, name, 'index.ts');

async function picturesOf(name: string): Promise<[string, Pictures]> {
  const { pictures } = (await import(pathToFileURL(indexOf(name)).href)) as { pictures: Pictures };
  return [name, pictures];
}

const names = readdirSync(FOLDER).filter((name) => name.endsWith('Res') && existsSync(indexOf(name)));
export const packagePictures: Record<string, Pictures> = Object.fromEntries(
  await Promise.all(names.map(picturesOf)),
);
