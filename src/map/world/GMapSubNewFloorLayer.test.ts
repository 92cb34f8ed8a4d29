// The floor that travels with the view: each tile of the window has one place in the ring, wherever the view goes.
import { beforeEach, expect, test, vi } from 'vitest';
import { TMapLayerType } from '#types/map';
import { mapFiles } from '../data/mapFiles';
import { GMapSubNewFloorLayer } from './GMapSubNewFloorLayer';
import { Sight } from './Sight';

/**
 * Moves a window of fixed size over a floor with tiles of 100 by 60 and compares which tile each
 * place of the ring holds before and after.
 */
const sightAt = (left: number, top: number): Sight =>
  Object.assign(new Sight(), { left, top, right: left + 400, bottom: top + 300 });

beforeEach(() => {
  const { land } = mapFiles;
  vi.spyOn(land, 'tileWidth', 'get').mockReturnValue(100);
  vi.spyOn(land, 'tileHeight', 'get').mockReturnValue(60);
  vi.spyOn(mapFiles, 'getMapData').mockImplementation((_, x, y) => (x === 9 && y === 9 ? 7 : 0));
});

test('pieces that fall off one side come in at the other', () => {
  const floor = new GMapSubNewFloorLayer(TMapLayerType.FLOOR_TOP);
  const look = (left: number, top: number): string[] => {
    floor.look(sightAt(left, top));
    return floor.tiles.map(({ xTile, yTile }) => `${xTile}_${yTile}`);
  };
  const before = look(1000, 600);
  const after = look(1300, 600);
  expect(new Set(after).size).toBe(before.length);
  // The ring has 4 + 4 columns and 10 + 4 rows, 112 places. 300 pixels are 3 columns, so 5 of 8
  // places, 70, keep their tile.
  expect(after.filter((tile, i) => tile === before[i])).toHaveLength((before.length * 5) / 8);
  // Now columns 5 to 12 and rows 6 to 19 are in the window, and with them the one tile that isn't
  // empty.
  look(700, 240);
  expect(floor.tiles.filter(({ tileID }) => tileID > 0)).toMatchObject([{ xTile: 9, yTile: 9, tileID: 7 }]);
});
