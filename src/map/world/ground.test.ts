// The ground, with pictures of other sizes than ours.
import { expect, test, vi } from 'vitest';
import { resources } from '#engine/index';
import { TMapLayerType } from '#types/map';
import { mapFiles } from '../data/mapFiles';
import { GMapSubBigMapCell } from '../layers/GMapSubBigMapCell';
import type { MapPicture } from '../view/MapPicture';
import { Sight } from './Sight';
import { WorldMeadow } from './WorldMeadow';
import { WorldScenery } from './WorldScenery';

/**
 * 1200 wide and 1000 high, reaching below zero on both axes, so that ground left of and above the
 * origin is tested too.
 */
const sight = Object.assign(new Sight(), { left: -300, right: 900, top: -300, bottom: 700 });
/**
 * Whatever picture is asked for has this size; nothing is loaded.
 */
const usePicture = (width: number, height: number) =>
  vi.spyOn(resources, 'get').mockReturnValue({ width, height } as never);

test('a picture twice as wide as it is high covers all ground, each second row half a picture aside', () => {
  vi.spyOn(mapFiles.land, 'getLoopBigMapTileUrl').mockReturnValue('grass');
  usePicture(513, 257);
  const meadow = new WorldMeadow();
  meadow.look(sight);
  const pieces = (meadow.children as MapPicture[]).filter(({ url }) => url === 'grass');
  // Right and bottom edges don't count as covered, so a gap between neighbours can't hide behind a
  // shared border.
  const covers = (x: number, y: number): boolean =>
    pieces.some((piece) => x >= piece.x && x < piece.x + 513 && y >= piece.y && y < piece.y + 257);
  // 24 by 20 points. The coordinates stand in the expectation so that a failure names the bare
  // spot.
  for (let y = sight.top; y < sight.bottom; y += 50)
    for (let x = sight.left; x < sight.right; x += 50) expect([x, y, covers(x, y)]).toEqual([x, y, true]);
  const at = (row: number): number[] => {
    const inRow = pieces.filter(({ y }) => y === row * 256);
    return inRow.map(({ x }) => x).sort((one, other) => one - other);
  };
  // Pieces lie 512 and 256 apart, one less than the picture's size, and so overlap by one. Row 1
  // is shifted by 256; it has to begin at -768, because a piece at -256 would leave the ground
  // from -300 bare.
  expect([at(0), at(1)]).toEqual([
    [-512, 0, 512],
    [-768, -256, 256, 768],
  ]);
});

test('a picture larger than its tile begins at the corner of the tile', () => {
  const { land } = mapFiles;
  vi.spyOn(land, 'tileWidth', 'get').mockReturnValue(120);
  vi.spyOn(land, 'tileHeight', 'get').mockReturnValue(60);
  vi.spyOn(land, 'mapRow', 'get').mockReturnValue(100);
  // A single tile, 2, 3, has a picture, so the layer's first child is the lake.
  vi.spyOn(land, 'getLayerData').mockImplementation((_, x, y) => (x === 2 && y === 3 ? 5 : 0));
  vi.spyOn(land, 'getTileDataByID').mockReturnValue({ resURL: 'lake' } as never);
  usePicture(300, 200);
  const floor = new WorldScenery(TMapLayerType.FLOOR_BOTTOM);
  floor.look(sight);
  const [lake] = floor.children as MapPicture[];
  // Across, 2 × 120 and half a tile more for the odd row make 300; down, 3 rows of half a tile's
  // height, 30, make 90.
  expect([lake?.x, lake?.y, lake?.anchorX, lake?.anchorY]).toEqual([300, 90, 0, 0]);
});

test('a piece at the edge of a city may be smaller than the others', () => {
  const piece = new GMapSubBigMapCell();
  piece.initObject(512, 256, null);
  // Replaced before `setUrl`, so that the piece meets a picture narrower than the 512 it was set
  // up with.
  usePicture(90, 256);
  piece.setUrl(3, 0, 'edge');
  expect([piece.width, piece.height]).toEqual([90, 256]);
});
