// Where in the city something can stand.
import { CMapPos } from '#data/records/CMapPos';
import { Point } from '#engine/index';
import type { Point as ServerPoint } from '#protocol/index';
import { TMapLayerType } from '#types/map';
import type { CMapDot } from '#types/records';
import { boardLocks } from './boardLocks';
import { cityUnits } from './cityUnits';
import { mapFiles, tileIndex } from './mapFiles';
import { footprintOf, type Tile, tileAt } from './TMapSpace';

const MOST_PROBES = 5000;

/** Half tiles, in the order in which places around one are tried. */
const STEPS: readonly Tile[] = [
  [-1, -1],
  [-1, 1],
  [1, -1],
  [1, 1],
  [0, 2],
  [0, -2],
  [2, 0],
  [-2, 0],
];

const scratch = new Point();

/** Ground that is open and may be built on, whoever stands there. */
function isGround(x: number, y: number): boolean {
  const map = mapFiles.cityMapData;
  const { mapRow, mapCol } = map;
  return (
    x >= 0 &&
    y >= 0 &&
    x < mapRow &&
    y < mapCol &&
    map.getLayerData(TMapLayerType.ALPHA, x, y) === 0 &&
    map.getLayerData(TMapLayerType.MASK, x, y) === 0
  );
}

const isFree = (x: number, y: number, moving = ''): boolean => {
  const unit = cityUnits.getCityUnitAt(x, y);
  return isGround(x, y) && (unit === null || unit.objId === moving) && !boardLocks.hasBuildMessage(x, y);
};

function fits(x: number, y: number, size: number, moving = ''): boolean {
  const tiles = footprintOf(y, size);
  return tiles.length > 0 && tiles.every(([dx, dy]) => isFree(x + dx, y + dy, moving));
}

/** Every tile, row by row. */
function eachTile(visit: (x: number, y: number) => void): void {
  const { mapRow, mapCol } = mapFiles.cityMapData;
  for (let y = 0; y < mapCol; y++) for (let x = 0; x < mapRow; x++) visit(x, y);
}

export const freePlaces = {
  isGround,

  getCityMapTileFreeFlag: (x: number, y: number): boolean => isFree(x, y),

  checkIsInFreePoint: (x: number, y: number, size: number): boolean => fits(x, y, size),

  /** The tile itself when something of that size can stand there; the unit that is being moved is in nobody's way. */
  checkIsCanUse: (x: number, y: number, size: number): Tile | null =>
    fits(x, y, size, cityUnits.selectUnitID) ? [x, y] : null,

  checkTileIsMask: (x: number, y: number): boolean =>
    mapFiles.cityMapData.getLayerData(TMapLayerType.MASK, x, y) > 0,

  getIsMaskTileByPos(px: number, py: number): boolean {
    const { tileWidth, tileHeight } = mapFiles.cityMapData;
    const { x, y } = tileAt(px, py, tileWidth, tileHeight, scratch);
    return freePlaces.checkTileIsMask(x, y);
  },

  getHitTestCityPoints: (x: number, y: number, size: number): CMapDot[] =>
    footprintOf(y, size).map(([dx, dy]) => ({
      xTile: x + dx,
      yTile: y + dy,
      isSuccess: isFree(x + dx, y + dy),
    })),

  /** The nearest place around a point of the map, searched outwards by half tiles. */
  findPoint(px: number, py: number, size: number): Tile | null {
    const { tileWidth: width, tileHeight: height, mapRow, mapCol } = mapFiles.cityMapData;
    const seen = new Set<number>();
    const queue: Tile[] = [...STEPS];
    let probes = 0;
    for (let next = 0; queue.length - next >= 2; next++) {
      const [dx, dy] = queue[next] as Tile;
      const x = Math.floor((px + (dx * width) / 2) / width);
      const y = Math.floor((py + (dy * height) / 2) / (height / 2));
      const key = tileIndex(x, y);
      if (x < 0 || y < 0 || x >= mapRow || y >= mapCol || seen.has(key)) continue;
      seen.add(key);
      if (fits(x, y, size)) return [x, y];
      if (++probes > MOST_PROBES) return null;
      for (const [sx, sy] of STEPS) queue.push([dx + sx, dy + sy]);
    }
    return null;
  },

  /** Places for troops, the nearest first. */
  getAllFreeTiles(x: number, y: number, except: readonly Readonly<Tile>[] = []): ServerPoint[] {
    const taken = new Set(except.map(([ex, ey]) => tileIndex(ex, ey)));
    const places: CMapPos[] = [];
    eachTile((tx, ty) => {
      if (taken.has(tileIndex(tx, ty)) || !freePlaces.checkIsCanUse(tx, ty, 1)) return;
      const place = new CMapPos(tx, ty);
      place.dis = Math.hypot(tx - x, ty - y);
      places.push(place);
    });
    return places.sort((a, b) => a.dis - b.dis).map((place) => place.getDBPoint());
  },

  /** Places for as many buildings as there is room for; they don't overlap. */
  getCreatePointList(size = 4): Point[] {
    const taken = new Set<number>();
    const places: Point[] = [];
    eachTile((x, y) => {
      const tiles = footprintOf(y, size);
      const isOpen = tiles.every(
        ([dx, dy]) => isFree(x + dx, y + dy) && !taken.has(tileIndex(x + dx, y + dy)),
      );
      if (!isOpen || tiles.length === 0) return;
      for (const [dx, dy] of tiles) taken.add(tileIndex(x + dx, y + dy));
      places.push(new Point(x, y));
    });
    return places;
  },

  /** Free tiles for new troops. */
  getTotalSpaceTiles(): number {
    let count = 0;
    eachTile((x, y) => {
      if (isFree(x, y)) count++;
    });
    return count;
  },
};
