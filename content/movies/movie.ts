// Writes frame movies: all frames of one lie in one sheet.
import { join } from 'node:path';
import type { Picture, Pictures } from '../art/Picture';
import type { Made } from '../build/step';
import { writeAtlas } from '../pack/atlas';

/** The game looks for all frames of a movie in one sheet. */
export async function writeSheet(path: string, pictures: Pictures, density?: number): Promise<void> {
  const pages = await writeAtlas(path, pictures, density);
  if (pages.length > 1) throw new Error(`Too many or too big pictures for one sheet: ${path}`);
}

export async function writeMovie(root: string, name: string, pictures: Pictures): Promise<Made> {
  await writeSheet(join(root, 'movies', name), pictures);
  const subkeys = Object.keys(pictures).join();
  return { name: `${name}_json`, type: 'sheet', url: `movies/${name}0.json`, subkeys };
}

export const named = (prefix: string, frames: readonly Picture[], digits = 2): Pictures =>
  Object.fromEntries(frames.map((frame, i) => [prefix + String(i + 1).padStart(digits, '0'), frame]));
