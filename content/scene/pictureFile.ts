// Writes a painted picture in a sheet of its own, so that the client loads only what stands in the city.
import { mkdirSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import type { SheetFile } from '../../src/engine/resources/formats';
import type { Part } from '../build/part';
import type { Painted } from './render/paint';

export const FOLDER = 'city';

/**
 * Painting waits until make is called; before that the part only tells what it will produce.
 */
export function picturePart(name: string, paint: () => Painted, density: number): Part {
  // For the name "mist_png" this gives "city/mist", shared by the picture and its sheet.
  const stem = `${FOLDER}/${name.replace('_png', '')}`;
  return {
    made: [{ name: `${name.replace('_png', '')}_json`, type: 'sheet', url: `${stem}.json`, subkeys: name }],
    async make(root) {
      // With recursive set, a folder that already exists is no error, so several pictures can
      // share it.
      mkdirSync(join(root, FOLDER), { recursive: true });
      const { width, height, pixels } = paint();
      const info = await sharp(pixels, { raw: { width, height, channels: 4 } })
        .trim({ background: '#0000', threshold: 4 })
        .webp({ quality: 88, alphaQuality: 90, effort: 3 })
        .toFile(join(root, `${stem}.webp`));
      // Sharp reports what was trimmed at the left and top as negative numbers, so the sign is
      // turned: -12 becomes an offset of 12 within the untrimmed picture. Nothing reported counts
      // as zero.
      const [offX, offY] = [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0)];
      const frame = {
        x: 0,
        y: 0,
        w: info.width,
        h: info.height,
        offX,
        offY,
        sourceW: width,
        sourceH: height,
      };
      // Only the bare file name, because the sheet lies in the same folder as its picture.
      const sheet: SheetFile = { file: basename(`${stem}.webp`), density, frames: { [name]: frame } };
      writeFileSync(join(root, `${stem}.json`), JSON.stringify(sheet));
    },
  };
}
