import { beforeAll, expect, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { MaskLoading } from '#core/scenes/MaskLoading';
import { SceneManager } from '#core/scenes/SceneManager';
import { useWindows } from '#data/testingWindows';
import { Container, stage, stepFrame, stopClock } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { CMapIndex } from '#types/map';
import { CMapManage } from './CMapManage';
import { CityMapMain } from './city/CityMapMain';
import { CMapData } from './data/CMapData';
import { openCity } from './data/testing';
import { MapMgr } from './messages/MapMgr';
import { worldReplies } from './messages/worldReplies';
import { WorldMapMain } from './world/WorldMapMain';

useWindows();
vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});

/** Maps that are drawn some time after they were opened. */
let drawn: (() => void) | null = null;
const open = vi.fn(() => {
  drawn = () => SceneManager.it().hideMaskPanel();
});

beforeAll(() => {
  stopClock();
  for (const view of [CityMapMain, WorldMapMain]) {
    vi.spyOn(view.prototype, 'initMap').mockImplementation(open);
    vi.spyOn(view.prototype, 'onDestroy').mockImplementation(() => {});
  }
  stage.addChild(LayerDefine.it().TopMain);
  CMapManage.it().initLayer(new Container());
});

function pass(ms: number): void {
  for (let passed = 0; passed < ms; passed += 20) stepFrame(20);
}

const world = (): void => CGame.map?.ChangeSceneView(CMapIndex.WORLD_MAP);
const city = (): void => CGame.map?.ChangeSceneView(CMapIndex.CITY_MAP);
const atOnce = (map: CMapIndex) => (): void => CMapManage.it().changeMap(map);

test.each([
  ['there and back', [world, city]],
  ['twice the same', [world, world]],
  ['it has come without clouds before they closed', [world, atOnce(CMapIndex.WORLD_MAP)]],
  ['another one has come without clouds', [world, atOnce(CMapIndex.WORLD_MAP), city]],
])('after two quick changes of maps the clouds open: %s', (_, changes) => {
  for (const pause of [0, 100, 700]) {
    openCity([]);
    for (const change of changes) {
      change();
      pass(pause);
      drawn?.();
      drawn = null;
    }
    pass(1500);
    drawn?.();
    drawn = null;
    pass(1500);
    expect(MaskLoading.it().stage, `${pause} ms apart`).toBeNull();
  }
});

test('who goes home before a jump or a search in the world is answered stays there', () => {
  openCity([]);
  CMapManage.it().changeMap(CMapIndex.WORLD_MAP);
  MapMgr.it().sendWorldMapInfo(40, 50, true);
  MapMgr.it().sendWorldSearch(MapObjType.Monster, 1, -1);
  CMapManage.it().changeMap(CMapIndex.CITY_MAP);
  worldReplies.S2C_WMSearch?.({ Ret: 1, Pos: { X: 60, Y: 70 } });
  for (const Pos of [
    { X: 40, Y: 50 },
    { X: 60, Y: 70 },
  ])
    worldReplies.S2C_WMList?.({ Ret: 1, Pos });
  pass(1500);
  expect([CMapData.it().currentMap, CMapData.it().getAutoSelectPos()]).toEqual([CMapIndex.CITY_MAP, null]);
});
