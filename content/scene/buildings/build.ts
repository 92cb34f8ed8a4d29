// Paints the buildings of the city, and cities as the world map shows them.
import type { Part } from '../../build/part';
import { MAP } from '../../city/areas';
import { picturePart } from '../pictureFile';
import { moved } from '../render/faces';
import { type Painted, paint } from '../render/paint';
import { type Building, buildings, cities } from '.';

/** Phones show one and a half of their pixels for one of the game's. */
const DENSITY = 1.5;
/** Room above a building, and beside it for its shadow. */
const ROOM = { above: [0, 90, 200, 330, 330], beside: 110 };

function paintBuilding({ side, faces }: Building, size = 1): Painted {
  const foot = (side * MAP.tileHeight) / 2;
  const w = (foot * 4 + 2 * ROOM.beside) * size;
  const h = (foot * 2 + (ROOM.above[side] ?? 0)) * size;
  return paint(moved(faces(), [0, 0, 0], -45, size), {
    w,
    h,
    density: DENSITY,
    middle: [w / 2, h - foot * size],
  });
}

/** On the world map a city covers two tiles a side. */
const ON_WORLD = 2 / 3;

export const parts = (): Part[] => [
  ...buildings.map((one) => picturePart(`build_${one.id}_png`, () => paintBuilding(one), DENSITY)),
  ...cities.map((one) => picturePart(`citySkin_${one.id}_png`, () => paintBuilding(one, ON_WORLD), DENSITY)),
];
