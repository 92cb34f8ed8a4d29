// Writes a painted picture in a sheet of its own, so that the client loads only what stands in the city.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { SheetFile } from '../../src/engine/resources/formats';
import type { Made } from '../build/step';
import type { Painted } from './render/paint';

export const FOLDER = 'city';

export async function writePicture(
  root: string,
  name: string,
  { width, height, pixels }: Painted,
  density: number,
): Promise<Made> {
  const file = `${name.replace('_png', '')}.webp`;
  mkdirSync(join(root, FOLDER), { recursive: true });
  const info = await sharp(pixels, { raw: { width, height, channels: 4 } })
    .trim({ background: '#0000', threshold: 4 })
    .webp({ quality: 88, alphaQuality: 90, effort: 3 })
    .toFile(join(root, FOLDER, file));
  const [offX, offY] = [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0)];
  const frame = { x: 0, y: 0, w: info.width, h: info.height, offX, offY, sourceW: width, sourceH: height };
  const sheet: SheetFile = { file, density, frames: { [name]: frame } };
  const url = `${FOLDER}/${file.replace('.webp', '.json')}`;
  writeFileSync(join(root, url), JSON.stringify(sheet));
  return { name: `${name.replace('_png', '')}_json`, type: 'sheet', url, subkeys: name };
}
