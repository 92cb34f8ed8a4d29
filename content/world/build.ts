// Paints the world map: its ground, and sheets of what grows and stands on it.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Picture, Pictures } from '../art/Picture';
import type { Made } from '../build/step';
import { writeAtlas } from '../pack/atlas';
import { paintPicture } from '../scene/render/picture';
import { borders } from './borders';
import { MEADOW } from './looks';
import { MEADOW_SIDE, paintMeadow } from './meadow';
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

async function picturesOf(list: readonly Sight[]): Promise<Pictures> {
  const pictures: Pictures = {};
  const painted = new Map<Sight['faces'], Picture>();
  for (const sight of list) {
    const picture = painted.get(sight.faces) ?? (await pictureOf(sight));
    painted.set(sight.faces, picture);
    pictures[sight.name] = picture;
  }
  return pictures;
}

async function writeSheets(root: string, name: string, pictures: Pictures): Promise<Made[]> {
  const pages = await writeAtlas(join(root, FOLDER, name), pictures, DENSITY);
  return pages.map((names, i) => ({
    name: `${name}${i}_json`,
    type: 'sheet',
    url: `${FOLDER}/${name}${i}.json`,
    subkeys: names.join(),
  }));
}

async function writeMeadow(root: string): Promise<Made> {
  const url = `${FOLDER}/meadow.webp`;
  const raw = { width: MEADOW_SIDE, height: MEADOW_SIDE, channels: 3 } as const;
  await sharp(paintMeadow(), { raw }).webp({ quality: 80, effort: 4 }).toFile(join(root, url));
  return { name: `floor_${MEADOW}`, type: 'image', url };
}

export async function build(root: string): Promise<Made[]> {
  mkdirSync(join(root, FOLDER), { recursive: true });
  return [
    await writeMeadow(root),
    ...(await writeSheets(root, 'WorldScenery', await picturesOf(scenery))),
    ...(await writeSheets(root, 'WorldObjects', await picturesOf([...sights, ...strongholds]))),
    ...(await writeSheets(root, 'WorldBorders', borders)),
  ];
}
