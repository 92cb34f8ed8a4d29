// The world's tile map, in the format of the map editor that the client reads.
import { SPECIAL } from '../city/tables';
import { CAPITAL, MEADOW, TOWN, townLook } from './looks';
import { capital, towns } from './places';
import { isCovered, SCENERY, sceneryAt, WORLD } from './terrain';

/**
 * A picture's place in this list is its id in the tileset, and one more is its number in the
 * layers, so both must be built from the same list.
 */
const rows = [
  ...[MEADOW, SPECIAL.blocked, ...TOWN, CAPITAL.city],
  ...Object.values(SCENERY).flatMap(({ ids }) => [...ids]),
];
/**
 * Numbers begin at 1, as firstgid says, because 0 stands for an empty tile. A row that isn't in
 * the list becomes 0 too, without an error.
 */
const tileOf = new Map(rows.map((row, i) => [row, i + 1]));

function layer(name: string, rowAt: (x: number, y: number) => number) {
  const data = Array.from(
    { length: WORLD.width * WORLD.height },
    (_, i) => tileOf.get(rowAt(i % WORLD.width, Math.floor(i / WORLD.width))) ?? 0,
  );
  return { name, type: 'tilelayer', width: WORLD.width, height: WORLD.height, data };
}

/**
 * Keys are tile coordinates. The capital comes last, so it would win over a town on the same tile.
 */
const cities = new Map([
  ...towns.map(({ x, y }, i) => [`${x}_${y}`, townLook(i)] as const),
  [`${capital.x}_${capital.y}`, CAPITAL.city] as const,
]);

export const worldMap = {
  type: 'map',
  orientation: 'staggered',
  staggeraxis: 'y',
  staggerindex: 'odd',
  width: WORLD.width,
  height: WORLD.height,
  tilewidth: WORLD.tileWidth,
  tileheight: WORLD.tileHeight,
  tilesets: [
    {
      firstgid: 1,
      tiles: rows.map((row, id) => ({ id, image: '', properties: [{ name: 'Id', value: row }] })),
    },
  ],
  layers: [
    layer('floor', sceneryAt),
    layer('alpha', (x, y) => (isCovered(x, y) ? SPECIAL.blocked : 0)),
    layer('CityLayer', (x, y) => cities.get(`${x}_${y}`) ?? 0),
  ],
};
