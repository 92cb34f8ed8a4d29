// Draws the pictures that fill the screen.
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { Picture } from '../art/Picture';
import { scenes } from '../art/scenes';
import { draw, sourceOf } from '../pack/draw';
import { once } from '../pack/once';
import { fileOf } from './fileOf';
import type { Made } from './step';

/** Backgrounds are soft: they bear more. */
const FORMAT = { quality: 74, effort: 4, smartSubsample: true };

export async function build(root: string): Promise<Made[]> {
  await writeBlankStrip(join(root, 'assets/image/common/bg_top_blank.png'));
  return Promise.all(
    Object.entries(scenes).map(async ([name, picture]) => writeScene(root, name, await picture())),
  );
}

async function writeScene(root: string, name: string, picture: Picture): Promise<Made> {
  const url = `image/${fileOf(name)}.webp`;
  const source = JSON.stringify(FORMAT) + sourceOf(picture);
  await once(join(root, url), source, () => draw(picture).webp(FORMAT).toBuffer());
  return { name, type: 'image', url };
}

/** Above the UI on phones whose camera sits in the screen, asked for by address. */
async function writeBlankStrip(path: string): Promise<void> {
  mkdirSync(dirname(path), { recursive: true });
  await sharp({ create: { width: 8, height: 8, channels: 3, background: '#0f1822' } }).toFile(path);
}
