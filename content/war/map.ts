// The tile map of the war between servers, in the format of the map editor that the client reads.
import { REEFS, reefAt, SEA } from './isles';

const tileOf = new Map<number, number>(REEFS.map((row, i) => [row, i + 1]));

export const scuffleMap = {
  type: 'map',
  orientation: 'staggered',
  staggeraxis: 'y',
  staggerindex: 'odd',
  width: SEA.width,
  height: SEA.height,
  tilewidth: SEA.tileWidth,
  tileheight: SEA.tileHeight,
  tilesets: [
    {
      firstgid: 1,
      tiles: REEFS.map((row, id) => ({ id, image: '', properties: [{ name: 'Id', value: row }] })),
    },
  ],
  layers: [
    {
      name: 'floor',
      type: 'tilelayer',
      width: SEA.width,
      height: SEA.height,
      data: Array.from(
        { length: SEA.width * SEA.height },
        (_, i) => tileOf.get(reefAt(i % SEA.width, Math.floor(i / SEA.width))) ?? 0,
      ),
    },
  ],
};
