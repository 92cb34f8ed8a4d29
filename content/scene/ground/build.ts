// Paints the ground of the city in pieces, and the mist over what isn't open yet.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Part } from '../../build/part';
import { MISTS } from '../../city/looks';
import { paintMist } from '../mist';
import { FOLDER, picturePart } from '../pictureFile';
import { HEIGHT, paintGround, WIDTH } from '.';

/** Side of the pieces that the client loads as they come into sight. */
const PIECE = 576;

/** Each row is painted by itself: several at once, and those in sight first. */
const rowPart = (row: number): Part => {
  const pieces = Array.from({ length: WIDTH / PIECE }, (_, column) => `${row}_${column}`);
  return {
    made: pieces.map((name) => ({ name, type: 'image', url: `${FOLDER}/${name}.webp` })),
    async make(root) {
      mkdirSync(join(root, FOLDER), { recursive: true });
      const pixels = paintGround({ top: row * PIECE, height: PIECE });
      const whole = sharp(pixels, { raw: { width: WIDTH, height: PIECE, channels: 3 } });
      for (const [column, name] of pieces.entries())
        await whole
          .clone()
          .extract({ left: column * PIECE, top: 0, width: PIECE, height: PIECE })
          .webp({ quality: 84, effort: 3 })
          .toFile(join(root, FOLDER, `${name}.webp`));
    },
  };
};

export const parts = (): Part[] => [
  ...Array.from({ length: HEIGHT / PIECE }, (_, row) => rowPart(row)),
  ...Array.from({ length: MISTS }, (_, i) => picturePart(`mist_${i}_png`, () => paintMist(i), 1)),
];
