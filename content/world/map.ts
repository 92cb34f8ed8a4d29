// The world's tile map, in the format of the map editor that the client reads.
import { SPECIAL } from '../city/tables';
import { isCovered, SCENERY, sceneryAt, WORLD } from './terrain';

/** The picture that covers the whole ground. */
export const MEADOW = 102_001;

const rows = [MEADOW, SPECIAL.blocked, ...Object.values(SCENERY).flatMap(({ ids }) => [...ids])];
const tileOf = new Map(rows.map((row, i) => [row, i + 1]));

function layer(name: string, rowAt: (x: number, y: number) => number) {
  const data = Array.from(
    { length: WORLD.width * WORLD.height },
    (_, i) => tileOf.get(rowAt(i % WORLD.width, Math.floor(i / WORLD.width))) ?? 0,
  );
  return { name, type: 'tilelayer', width: WORLD.width, height: WORLD.height, data };
}

export const worldMap = {
  ...{ type: 'map', orientation: 'staggered', staggeraxis: 'y', staggerindex: 'odd' },
  ...{ width: WORLD.width, height: WORLD.height, tilewidth: WORLD.tileWidth, tileheight: WORLD.tileHeight },
  tilesets: [
    {
      firstgid: 1,
      tiles: rows.map((row, id) => ({ id, image: '', properties: [{ name: 'Id', value: row }] })),
    },
  ],
  layers: [layer('floor', sceneryAt), layer('alpha', (x, y) => (isCovered(x, y) ? SPECIAL.blocked : 0))],
};
