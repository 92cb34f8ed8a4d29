// Paints the ground of the city in pieces, and the mist over what isn't open yet.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Made } from '../../build/step';
import { MISTS } from '../../city/looks';
import { paintMist } from '../mist';
import { FOLDER, writePicture } from '../pictureFile';
import { HEIGHT, paintGround, WIDTH } from '.';

/** Side of the pieces that the client loads as they come into sight. */
const PIECE = 576;

export async function build(root: string): Promise<Made[]> {
  mkdirSync(join(root, FOLDER), { recursive: true });
  const raw = { width: WIDTH, height: HEIGHT, channels: 3 } as const;
  const ground = sharp(paintGround(), { raw });
  const places = Array.from({ length: (WIDTH / PIECE) * (HEIGHT / PIECE) }, (_, i) => ({
    row: Math.floor(i / (WIDTH / PIECE)),
    column: i % (WIDTH / PIECE),
  }));
  const pieces = places.map(async ({ row, column }): Promise<Made> => {
    const url = `${FOLDER}/${row}_${column}.webp`;
    await ground
      .clone()
      .extract({ left: column * PIECE, top: row * PIECE, width: PIECE, height: PIECE })
      .webp({ quality: 84, effort: 3 })
      .toFile(join(root, url));
    return { name: `${row}_${column}`, type: 'image', url };
  });
  const mists = Array.from({ length: MISTS }, (_, i) => writePicture(root, `mist_${i}_png`, paintMist(i), 1));
  return Promise.all([...pieces, ...mists]);
}
