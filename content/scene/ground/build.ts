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

const pieces = Array.from({ length: (WIDTH / PIECE) * (HEIGHT / PIECE) }, (_, i) => {
  const [row, column] = [Math.floor(i / (WIDTH / PIECE)), i % (WIDTH / PIECE)];
  return { row, column, url: `${FOLDER}/${row}_${column}.webp` };
});

const ground: Part = {
  made: pieces.map(({ row, column, url }) => ({ name: `${row}_${column}`, type: 'image', url })),
  async make(root) {
    mkdirSync(join(root, FOLDER), { recursive: true });
    const whole = sharp(paintGround(), { raw: { width: WIDTH, height: HEIGHT, channels: 3 } });
    for (const { row, column, url } of pieces)
      await whole
        .clone()
        .extract({ left: column * PIECE, top: row * PIECE, width: PIECE, height: PIECE })
        .webp({ quality: 84, effort: 3 })
        .toFile(join(root, url));
  },
};

export const parts = (): Part[] => [
  ground,
  ...Array.from({ length: MISTS }, (_, i) => picturePart(`mist_${i}_png`, () => paintMist(i), 1)),
];
