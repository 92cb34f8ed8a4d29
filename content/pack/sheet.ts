// A sheet of pictures that are asked for by their own names.
import { join } from 'node:path';
import type { Picture, Pictures } from '../art/Picture';
import type { Part } from '../build/part';
import { placePictures, writeSheetPage } from './atlas';

/** Names are known at once; what takes long is drawn when the sheet is made. */
export type Frames = Record<string, Picture | (() => Picture | Promise<Picture>)>;

async function drawn(frames: Frames): Promise<Pictures> {
  const pictures: Pictures = {};
  for (const [name, frame] of Object.entries(frames))
    pictures[name] = typeof frame === 'function' ? await frame() : frame;
  return pictures;
}

/** The game looks for all of them in one file: `path`0. */
export async function writeSheet(path: string, frames: Frames, density?: number): Promise<void> {
  const [page, ...more] = placePictures(await drawn(frames), density);
  if (!page || more.length > 0)
    throw new Error(`The pictures of ${path} don't fit into one sheet: move some to another.`);
  await writeSheetPage(`${path}0`, page, density);
}

export const sheet = (name: string, path: string, frames: Frames, density?: number): Part => ({
  made: [{ name, type: 'sheet', url: `${path}0.json`, subkeys: Object.keys(frames).join() }],
  make: (root) => writeSheet(join(root, path), frames, density),
});
