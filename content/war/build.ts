// Paints the sea of the war between servers, and its reefs.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Picture } from '../art/Picture';
import type { Part } from '../build/part';
import { draw } from '../pack/draw';
import { sheet } from '../pack/sheet';
import { rock } from '../scene/props';
import { onTile, paintPicture } from '../scene/render/picture';
import { seaChart } from './chart';
import { REEFS, SEA } from './isles';
import { deepSea, seaWaves } from './sea';

const FOLDER = 'war';
const DENSITY = 1.5;

/**
 * With tiles of 120 by 60 this is 160 by 100 with the middle at 80, 70: 20 spare on either side,
 * and all 40 of the spare height above the tile, where stones rise.
 */
const CANVAS = {
  w: SEA.tileWidth + 40,
  h: SEA.tileHeight + 40,
  middle: [SEA.tileWidth / 2 + 20, SEA.tileHeight / 2 + 40],
  density: DENSITY,
} as const;

async function reef(i: number): Promise<Picture> {
  // Four stones stand 21 apart, from -31.5 to 31.5. The remainders scatter their depth between -22
  // and 21 and their size between 9 and 21, differently for each reef but alike in every build.
  const stones = [0, 1, 2, 3].flatMap((k) =>
    rock([(k - 1.5) * 21, 0, (((k + i) * 37) % 44) - 22], 9 + ((k * 7 + i * 5) % 13), i * 5 + k),
  );
  return onTile(await paintPicture(stones, CANVAS), SEA);
}

const image = (
  name: string,
  file: string,
  picture: () => Picture,
  density: number,
  quality: number,
): Part => ({
  made: [{ name, type: 'image', url: `${FOLDER}/${file}` }],
  async make(root) {
    // The folder has to exist before the file is written; `recursive` also accepts one that is
    // already there.
    mkdirSync(join(root, FOLDER), { recursive: true });
    await draw(picture(), density)
      .webp({ quality })
      .toFile(join(root, FOLDER, file));
  },
});

export const parts = (): Part[] => [
  sheet('CSMapSeaWave_json', `${FOLDER}/CSMapSeaWave`, seaWaves(), 1),
  sheet(
    'Reefs0_json',
    `${FOLDER}/Reefs`,
    Object.fromEntries(REEFS.map((id, i) => [`floor_${id}`, () => reef(i)])),
    DENSITY,
  ),
  image('haishui', 'haishui.webp', deepSea, 1, 92),
  // The whole sea on a sheet of old paper.
  image('CS_MiniMap_png', 'chart.webp', seaChart, 2, 88),
];
