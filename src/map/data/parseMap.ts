// Reads a map file into a catalogue of tiles and one grid for each kind of layer. The result is never written again:
// what the player changes lies over it.
import { parseJson } from '#core/runtime/parseJson';
import { TMapBigType, TMapLayerType, TMapSpecialID } from '#types/map';
import { TMapLayerData } from './TMapLayerData';
import { TMapTileData } from './TMapTileData';

/** The parts of the map editor's format that count here. */
interface MapFile {
  width: number;
  height: number;
  tilewidth: number;
  tileheight: number;
  tilesets?: { firstgid?: number; tiles?: FileTile[] }[];
  layers?: FileLayer[];
}

interface FileTile {
  id: number;
  image?: string;
  properties?: { name: string; value: unknown }[];
}

interface FileLayer {
  name?: string;
  width: number;
  height: number;
  data?: number[];
}

type GridType = Exclude<TMapLayerType, TMapLayerType.NONE | TMapLayerType.PLACE>;

/** A cell of the list of cities: its place, and the tile's id. */
export type TMapCellData = readonly [x: number, y: number, id: number];

export interface ParsedMap {
  mapRow: number;
  mapCol: number;
  tileWidth: number;
  tileHeight: number;
  /** By rising id. */
  tiles: ReadonlyMap<number, TMapTileData>;
  grids: Readonly<Record<GridType, TMapLayerData>>;
  cities: readonly TMapCellData[] | null;
}

const CITY_LAYER = 'CityLayer';
/** Larger ids carry the editor's marks for turned tiles. */
const ID_LIMIT = 1000;

/** Null when the text can't be read. */
export function parseMap(text: string): ParsedMap | null {
  const file = parseJson(text) as MapFile | null | undefined;
  if (!file || typeof file !== 'object') return null;
  const { width, height, tilewidth, tileheight, layers = [] } = file;
  const tiles = readTiles(file);
  const grid = () => new TMapLayerData(width, height);
  const grids: ParsedMap['grids'] = {
    [TMapLayerType.FLOOR_BOTTOM]: grid(),
    [TMapLayerType.FLOOR_TOP]: grid(),
    [TMapLayerType.OBJECT]: grid(),
    [TMapLayerType.ALPHA]: grid(),
    [TMapLayerType.MASK]: grid(),
  };
  let cities: TMapCellData[] | null = null;
  for (const layer of layers) {
    if (layer.name === CITY_LAYER) {
      const found: TMapCellData[] = [];
      eachCell(layer, (x, y, id) => found.push([x, y, id]));
      cities = found;
    } else {
      eachCell(layer, (x, y, id) => {
        const tile = tiles.get(id);
        for (const type of tile ? gridsOf(tile) : []) grids[type].setData(x, y, id);
      });
    }
  }
  return {
    mapRow: width,
    mapCol: height,
    tileWidth: tilewidth,
    tileHeight: tileheight,
    tiles,
    grids,
    cities,
  };
}

function readTiles({ tilesets = [] }: MapFile): Map<number, TMapTileData> {
  const tiles = tilesets.flatMap(({ firstgid, tiles: own = [] }) =>
    own.map(({ id, image, properties = [] }) => {
      const row = properties.findLast(({ name }) => name === 'Id')?.value;
      return new TMapTileData(id + (Number(firstgid) || 0), image, Number(row ?? 0));
    }),
  );
  // No file has it: it's laid over areas on which a battle waits.
  tiles.push(new TMapTileData(TMapSpecialID.MASK_DUPLICATE, '', TMapSpecialID.MASK_DUPLICATE));
  return new Map(tiles.sort((a, b) => a.id - b.id).map((tile) => [tile.id, tile]));
}

function eachCell(
  { width, height, data = [] }: FileLayer,
  visit: (x: number, y: number, id: number) => void,
) {
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const id = data[y * width + x] ?? 0;
      if (id > 0 && id < ID_LIMIT) visit(x, y, id);
    }
  }
}

/** Ground that can't be built on also blocks its tile. */
function gridsOf(tile: TMapTileData): GridType[] {
  if (tile.IsAlphaTile) return [TMapLayerType.ALPHA];
  if (tile.IsMaskTile) return [TMapLayerType.MASK];
  if (tile.IsFloorBottom) return [TMapLayerType.FLOOR_BOTTOM];
  if (tile.IsFloorTop)
    return tile.isCanPut ? [TMapLayerType.FLOOR_TOP] : [TMapLayerType.FLOOR_TOP, TMapLayerType.ALPHA];
  const { bigType } = tile;
  return bigType === TMapBigType.TILE_NORMAL || bigType === TMapBigType.WORLD_RES
    ? []
    : [TMapLayerType.OBJECT];
}
