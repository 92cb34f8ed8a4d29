// Paints the city: its ground in pieces, its buildings, and the mist over what isn't open yet.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { SheetFile } from '../../src/engine/resources/formats';
import type { Made } from '../build/step';
import { MAP } from '../city/areas';
import { MISTS } from '../city/looks';
import { type Building, buildings, cities } from './buildings';
import { HEIGHT, paintGround, WIDTH } from './ground';
import { paintMist } from './mist';
import { moved } from './render/faces';
import { type Painted, paint } from './render/paint';

const FOLDER = 'city';

/** One picture in a sheet of its own, so that the client loads only what stands in the city. */
async function writePicture(
  root: string,
  name: string,
  { width, height, pixels }: Painted,
  density: number,
): Promise<Made> {
  const file = `${name.replace('_png', '')}.webp`;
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

/** Phones show one and a half of their pixels for one of the game's. */
const DENSITY = 1.5;
/** Room above a building, and beside it for its shadow. */
const ROOM = { above: [0, 90, 200, 330, 330], beside: 110 };

function paintBuilding({ side, faces }: Building, size = 1): Painted {
  const foot = (side * MAP.tileHeight) / 2;
  const w = (foot * 4 + 2 * ROOM.beside) * size;
  const h = (foot * 2 + (ROOM.above[side] ?? 0)) * size;
  return paint(moved(faces(), [0, 0, 0], -45, size), {
    ...{ w, h, density: DENSITY },
    middle: [w / 2, h - foot * size],
  });
}

/** On the world map a city covers two tiles a side. */
const ON_WORLD = 2 / 3;

export async function buildBuildings(root: string): Promise<Made[]> {
  mkdirSync(join(root, FOLDER), { recursive: true });
  const made: Made[] = [];
  for (const building of buildings)
    made.push(await writePicture(root, `build_${building.id}_png`, paintBuilding(building), DENSITY));
  for (const city of cities)
    made.push(await writePicture(root, `citySkin_${city.id}_png`, paintBuilding(city, ON_WORLD), DENSITY));
  return made;
}

/** Side of the pieces that the client loads as they come into sight. */
const PIECE = 576;

export async function buildGround(root: string): Promise<Made[]> {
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
