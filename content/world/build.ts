// Paints the world map: its ground, and sheets of what grows and stands on it.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { late } from '../art/late';
import type { Picture } from '../art/Picture';
import type { Part } from '../build/part';
import { type Frames, sheet } from '../pack/sheet';
import { onTile, paintPicture } from '../scene/render/picture';
import { borders } from './borders';
import { MEADOW } from './looks';
import { MEADOW as GRASS, paintMeadow } from './meadow';
import { sights } from './objects';
import { type Sight, scenery } from './scenery';
import { strongholds } from './strongholds';
import { WORLD } from './terrain';

const FOLDER = 'world';
/** Phones show one and a half of their pixels for one of the game's. */
const DENSITY = 1.5;
/** Room for shadows. */
const BESIDE = 40;

/** The lowest point of its ground lies in the middle of the lower edge. */
function pictureOf({ side, above, faces }: Sight): Promise<Picture> {
  const [w, h] = [side * WORLD.tileWidth + 2 * BESIDE, side * WORLD.tileHeight + above];
  const middle = [w / 2, h - (side * WORLD.tileHeight) / 2] as const;
  return paintPicture(faces(), { w, h, middle, density: DENSITY });
}

const plantOf = async (sight: Sight): Promise<Picture> => onTile(await pictureOf(sight), WORLD);

/** Sights that look the same are painted once. */
function framesOf(list: readonly Sight[], paint = pictureOf): Frames {
  const painted = new Map(list.map((sight) => [sight.faces, late(() => paint(sight))]));
  return Object.fromEntries(
    list.map(({ name, faces }) => [name, painted.get(faces) as () => Promise<Picture>]),
  );
}

const sheetOf = (name: string, frames: Frames): Part =>
  sheet(`${name}0_json`, `${FOLDER}/${name}`, frames, DENSITY);

const meadow: Part = {
  made: [{ name: `floor_${MEADOW}`, type: 'image', url: `${FOLDER}/meadow.webp` }],
  async make(root) {
    mkdirSync(join(root, FOLDER), { recursive: true });
    const raw = { ...GRASS, channels: 3 } as const;
    await sharp(paintMeadow(), { raw })
      .webp({ quality: 80, effort: 4 })
      .toFile(join(root, FOLDER, 'meadow.webp'));
  },
};

export const parts = (): Part[] => [
  meadow,
  sheetOf('WorldScenery', framesOf(scenery, plantOf)),
  sheetOf('WorldObjects', framesOf([...sights, ...strongholds])),
  sheetOf('WorldBorders', borders),
];
