// The city's tile map, in the format of the map editor that the client reads.
import { allAreas, lockedAreas, MAP, type Tile, tileAt, tilesOf } from './areas';
import { GROUND, SPECIAL } from './tables';

/** Tiles of the file, by the row of the picture table that each stands for. */
const TILES = { ground: GROUND, blocked: SPECIAL.blocked, head: SPECIAL.head, mist: SPECIAL.mist };
type TileName = keyof typeof TILES;
const names = Object.keys(TILES) as TileName[];
const idOf = (name: TileName): number => names.indexOf(name) + 1;

function layer(name: string, ground: number, places: [tiles: readonly Tile[], id: number][] = []) {
  const data = new Array<number>(MAP.width * MAP.height).fill(ground);
  for (const [tiles, id] of places) for (const { x, y } of tiles) data[y * MAP.width + x] = id;
  return { name, type: 'tilelayer', width: MAP.width, height: MAP.height, data };
}

export const cityMap = {
  type: 'map',
  orientation: 'staggered',
  staggeraxis: 'y',
  staggerindex: 'odd',
  width: MAP.width,
  height: MAP.height,
  tilewidth: MAP.tileWidth,
  tileheight: MAP.tileHeight,
  tilesets: [
    {
      firstgid: 1,
      tiles: names.map((name, id) => ({ id, image: '', properties: [{ name: 'Id', value: TILES[name] }] })),
    },
  ],
  layers: [
    layer('floor', idOf('ground')),
    // Walls, water and woods around all areas.
    layer('alpha', idOf('blocked'), [[allAreas.flatMap(tilesOf), 0]]),
    layer('mask', 0, [
      [lockedAreas.flatMap(tilesOf), idOf('mist')],
      [lockedAreas.map(({ head }) => tileAt(head)), idOf('head')],
    ]),
  ],
};
