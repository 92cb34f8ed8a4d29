// Who drags the map to and fro finds its objects as they were; what is gone for good makes room for what comes.
import { beforeEach, expect, test, vi } from 'vitest';
import '#ui/utils/UIUtils';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { resources } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { CMapIndex } from '#types/map';
import { CMapData } from '../data/CMapData';
import { mapFiles } from '../data/mapFiles';
import { worldObjects } from '../data/worldObjects';
import type { MapPicture } from '../view/MapPicture';
import { GMapSubWorldObjectLayer } from './GMapSubWorldObjectLayer';
import { KEPT, Sight } from './Sight';

/**
 * Runs the object layer on square tiles of 100 pixels, with the world's objects replaced by hand
 * and a sight that the tests move themselves. One test follows cells from their first object
 * through the margin to their reuse, the other checks which monsters get a film instead of a still
 * picture, and their level badges.
 */
const TILE = 100;

beforeEach(() => {
  useTables({});
  takeLogin(sampleUser());
  CMapData.it().currentMap = CMapIndex.WORLD_MAP;
  vi.spyOn(mapFiles.land, 'tileWidth', 'get').mockReturnValue(TILE);
  vi.spyOn(mapFiles.land, 'tileHeight', 'get').mockReturnValue(TILE);
});

/**
 * Replaces the whole list. The id comes from the column, so a column told again is the same object
 * to the layer.
 */
function tell(...columns: number[]): void {
  const objects = columns.map((X) => ({ Id: `o${X}`, Type: MapObjType.Camp, CId: 0, Pos: { X, Y: 10 } }));
  worldObjects.replaceWorldObjects({ x: 0, y: 0, objects, buildings: [] });
}

test('cells stay a while, then serve the next objects; a new list leaves only what is in sight', () => {
  // All objects stand in row 10, at 10 * 100 / 2 = 500 pixels, so only left and right decide what
  // is in sight.
  const sight = Object.assign(new Sight(), { top: 0, bottom: 2000 });
  const layer = new GMapSubWorldObjectLayer(sight, new BaseSpriteLayer('plates'));
  const lookFrom = (left: number): void => {
    // Changes the very sight that the layer holds, so moveOn already sees the new edges.
    Object.assign(sight, { left, right: left + 500 });
    layer.moveOn();
  };
  const FAR = 40;
  tell(1, 2, FAR);
  lookFrom(0);
  const [first, second] = [layer.cellOf('o1'), layer.cellOf('o2')];
  expect([first?.unitID, layer.cellOf(`o${FAR}`)]).toEqual(['o1', null]);

  // The object at 100 pixels is now left of the sight but within KEPT of its edge: its cell stays
  // though it no longer counts as in sight.
  lookFrom(KEPT);
  expect([layer.cellOf('o1'), layer.isInSight('o1')]).toEqual([first, false]);

  // The sight runs from 3900 to 4400. Both old cells are freed; one serves the object at 4000 and
  // the other leaves the layer, hence one child.
  lookFrom(FAR * TILE - 100);
  expect([layer.cellOf('o1'), layer.cellOf('o2'), layer.numChildren]).toEqual([null, null, 1]);
  const next = layer.cellOf(`o${FAR}`);
  expect([next?.unitID, next?.x]).toEqual([`o${FAR}`, FAR * TILE]);
  // Which of the two is reused is left open.
  expect(next === first || next === second).toBe(true);

  // Column 37 lies at 3700, 200 pixels left of the sight, and look grants no margin, so only
  // column 40 has a cell.
  tell(1, FAR, FAR - 3);
  layer.look();
  expect([layer.numChildren, layer.cellOf(`o${FAR - 3}`)]).toEqual([1, null]);
});

test('monsters move where their figure has frames, and wear the badges of the world', () => {
  const monster = (Id: number, Res: number, Level: number) => ({ Id, Type: 1, Res, Level });
  useTables({
    WorldMapMonster: [monster(1, 7, 5), monster(2, 8, 120)],
    MapRes: [7, 8].map((Id) => ({ Id, Size: 1 })),
  });
  // Frames exist for picture 7 alone: the first monster gets a film and an empty still picture,
  // the second its icon.
  vi.spyOn(resources, 'has').mockImplementation((name) => name.startsWith('Monster_7_0'));
  const objects = [1, 2].map((CId) => ({
    Id: `m${CId}`,
    Type: MapObjType.Monster,
    CId,
    Pos: { X: CId, Y: 10 },
  }));
  worldObjects.replaceWorldObjects({ x: 0, y: 0, objects, buildings: [] });
  const sight = Object.assign(new Sight(), { left: 0, right: 500, top: 0, bottom: 2000 });
  const layer = new GMapSubWorldObjectLayer(sight, new BaseSpriteLayer('plates'));
  layer.moveOn();
  const cells = [layer.cellOf('m1'), layer.cellOf('m2')];
  expect(cells.map((cell) => cell?.pictures)).toEqual([[''], ['Monster_8_icon']]);
  // The badge hangs on the plate among other parts, so the check asks only that its url is among
  // theirs.
  const badges = cells.map((cell) => cell?.plate.children.map((part) => (part as MapPicture).url));
  expect(badges).toEqual([expect.arrayContaining(['Level_005']), expect.arrayContaining(['Level_120'])]);
});
