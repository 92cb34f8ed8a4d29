// Answers of the server reach the model whatever is on the screen.
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { openLine } from '#core/net/testing';
import { takeLogin } from '#data/player/newRecord';
import { FunUnlock } from '#data/progress/FunUnlock';
import { useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { stepFrame, stopClock } from '#engine/index';
import {
  ArmState,
  ArrowType,
  BuildType,
  type CapturePlayer,
  CrossWar1Kill,
  FuncUnlock,
  Item_Type,
  MapObjType,
  MarchType,
} from '#protocol/index';
import { sampleBag, sampleUser } from '#protocol/samples/user';
import { e } from '#types/events';
import { CMapIndex, TMapLayerType } from '#types/map';
import { CommonTip } from '#ui/common/CommonTip';
import type { UIWindow } from '#ui/framework/UIWindow';
import { CMapData } from '../data/CMapData';
import { openCity, unit } from '../data/testing';
import { showScuffleKillInfo } from './CSMapMgr';
import { captiveReplies } from './captives';
import { cityReplies } from './cityReplies';
import { MapMgr } from './MapMgr';
import { recallMarch } from './recallMarch';
import { troopReplies } from './troopReplies';
import { worldReplies } from './worldReplies';

const heard: unknown[] = [];
const send = vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
const windows = useWindows();
const listener = {};

beforeEach(() => {
  heard.length = 0;
  send.mockClear();
  CGame.event.clear(listener);
  for (const id of [e.e20010, e.e20011, e.e20012, e.e20014, e.e20015, e.e20017, e.e20020, e.e20025, e.e20088])
    CGame.event.on(id as e.e20088, (...args) => heard.push([id, ...args]), listener);
});

const events = (): unknown[] => heard.map((one) => (one as unknown[])[0]);

test('of a streak hears who has it, and who ends it', () => {
  const [ada, ben] = [7, 8];
  const hears = (UserID: number, Flag: 0 | 1, Type: CrossWar1Kill): boolean => {
    takeLogin(sampleUser({ UserID }));
    windows.opened.length = 0;
    showScuffleKillInfo({ Flag, Type, AttU: ada, DefU: ben, Num: 3 });
    return windows.opened.length > 0;
  };
  const told = (Flag: 0 | 1, Type: CrossWar1Kill) => [ada, ben].filter((one) => hears(one, Flag, Type));
  expect([told(0, CrossWar1Kill.Att), told(0, CrossWar1Kill.Def)]).toEqual([[ada], [ben]]);
  expect([told(1, CrossWar1Kill.Att), told(1, CrossWar1Kill.Def)]).toEqual([[ben], [ada]]);
});

test('a merge is in the model before anybody shows it', () => {
  const city = openCity([unit('a', 2001, [3, 8]), unit('b', 2001, [4, 8])]);
  MapMgr.it().sendUpgrade(['a', 'b'], [{ X: 4, Y: 8 }], [{ X: 3, Y: 8 }]);
  const [, { ActKey }] = send.mock.calls[0] as unknown as [string, { ActKey: number }];
  expect(city.checkIsActLocked('b')).toBe(true);
  const reply = { Ret: 1, ActKey, Objs: [unit('b', 2002, [4, 8])], Dels: ['a'], Adds: [] };
  cityReplies.S2C_MCMerge?.(reply);
  expect([...city.getAllUnit().keys(), city.getCityUnitByID('b')?.cfgID]).toEqual(['b', 2002]);
  expect([city.checkIsActLocked('b'), city.getUnitByPos(3, 8)]).toEqual([false, null]);
  expect(events()).toEqual([e.e20014]);
});

test('an offer to take a captive ends when somebody was faster, until he is beaten once more', () => {
  const ended: number[] = [];
  CGame.event.on(e.e20079, (id) => ended.push(id), listener);
  captiveReplies.S2C_CaptureSet?.({ Ret: 0, UId: 7 });
  expect([ended, windows.told.length, CMapData.it().isMissed(7)]).toEqual([[7], 1, true]);
  captiveReplies.S2C_CaptureTrigger?.({ Player: { UId: 7 } as CapturePlayer, MailId: 'report' });
  expect(CMapData.it().isMissed(7)).toBe(false);
});

test.each(['S2C_MCMerge', 'S2C_MCMove', 'S2C_MCSwap'] as const)(
  'a refused %s frees the unit, which flies back',
  (name) => {
    const city = openCity([unit('a', 2001, [3, 8])]);
    MapMgr.it().sendMovePos('a', 5, 8);
    const [, { ActKey }] = send.mock.calls[0] as unknown as [string, { ActKey: number }];
    cityReplies[name]?.({ Ret: 0, ActKey } as never);
    expect([city.checkIsActLocked('a'), city.getCityUnitByID('a')?.xTile]).toEqual([false, 3]);
    expect(heard, 'others stay in the player’s hand').toEqual([[e.e20015, ['a']]]);
    expect(windows.told).toHaveLength(1);
  },
);

test.each<[name: string, ask: () => void, refuse: () => unknown]>([
  ['repair', () => MapMgr.it().sendBuildRepair('a'), () => cityReplies.S2C_MCRepair?.({ Ret: 0, BId: 'a' })],
  ['opening', () => MapMgr.it().sendOpenMapBox('a'), () => cityReplies.S2C_MapBox?.({ Ret: 0, Id: 'a' })],
  ['rent', () => MapMgr.it().sendHouseGetMoney('a'), () => cityReplies.S2C_HouseGet?.({ Ret: 0, BId: 'a' })],
  ['dismissal', () => MapMgr.it().sendDeleteUnit('a'), () => cityReplies.S2C_MCDel?.({ Ret: 0, Ids: ['a'] })],
  ['new land', () => MapMgr.it().sendMapUnlock(2), () => cityReplies.S2C_MCUnlock?.({ Ret: 0, Idx: 2 })],
  [
    'a bed',
    () => MapMgr.it().sendHospitalHurt('a'),
    () => troopReplies.S2C_HospitalHurt?.({ Ret: 0, Id: 'a' }),
  ],
])('two taps ask once for %s; after a refusal the player may ask again', (_, ask, refuse) => {
  openCity([unit('a', 2001, [3, 8])]);
  ask();
  ask();
  expect(send).toHaveBeenCalledTimes(1);
  refuse();
  ask();
  expect(send).toHaveBeenCalledTimes(2);
});

test('a box that was opened is gone, and what was in it is there', () => {
  const city = openCity([unit('box', 0, [3, 8], { Type: 19 })]);
  cityReplies.S2C_MapBox?.({ Ret: 1, Id: 'box', Award: [], Obj: unit('man', 2001, [3, 8]) });
  expect([...city.getAllUnit().keys(), city.getUnitByPos(3, 8)?.objId]).toEqual(['man', 'man']);
});

test('a box that held only gold leaves free ground', () => {
  const city = openCity([unit('box', 0, [3, 8], { Type: 19 })]);
  expect(city.checkIsCanUse(3, 8, 1)).not.toEqual([3, 8]);
  cityReplies.S2C_MapBox?.({ Ret: 1, Id: 'box', Award: [[1, 5]] });
  expect(city.checkIsCanUse(3, 8, 1)).toEqual([3, 8]);
});

test('who is healed leaves the others their time', () => {
  CGame.time.syncServerTime(1000);
  const city = openCity([]);
  const List = ['a', 'b'].map((Id) => ({ Id, CId: 2001, Time: 60 }));
  city.updateHospitalInfo({ List, STime: 1000 });
  CGame.time.syncServerTime(1060);
  troopReplies.S2C_HospitalDel?.({ Ids: ['a'] });
  expect(city.getTotalHospotalTime()).toBe(60);
});

test('early healing makes the others wait no longer', () => {
  CGame.time.syncServerTime(1000);
  const city = openCity([]);
  const List = ['a', 'b', 'c'].map((Id) => ({ Id, CId: 2001, Time: 60 }));
  city.updateHospitalInfo({ List, STime: 1000 });
  CGame.time.syncServerTime(1010);
  troopReplies.S2C_HospitalDel?.({ Ids: ['a'] });
  expect(city.getTotalHospotalTime()).toBe(120);
  troopReplies.S2C_HospitalDel?.({ Ids: ['c'] });
  expect(city.getTotalHospotalTime()).toBe(60);
});

test('a swap is shown however late its answer comes', () => {
  const city = openCity([unit('a', 2001, [3, 8]), unit('b', 2001, [5, 8])]);
  const goals = [['a', 5, 8] as const, ['b', 3, 8] as const];
  const ActKey = city.addMapActInfo(['a', 'b'], goals);
  const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 60_000);
  expect(city.syncMapActLockedList()).toEqual(['a', 'b']);
  clock.mockRestore();
  cityReplies.S2C_MCSwap?.({ Ret: 1, Id: 'a', TId: 'b', ActKey });
  expect(city.getUnitByPos(3, 8)?.objId).toBe('b');
});

test('mist stays over an area that is fought for, whichever message comes first', () => {
  const ChapterObj = { CId: 1, Pos: { X: 6, Y: 30 }, Stage: 0 } as never;
  const news = [
    () => cityReplies.S2C_MCUnlock?.({ Ret: 1, Idx: 1, Unlock: [1] }),
    () => cityReplies.S2C_ChapterUp?.({ ChapterObj }),
  ];
  for (const order of [news, news.toReversed()]) {
    const city = openCity([]);
    for (const tell of order) tell();
    expect(city.cityMapData.getLayerData(TMapLayerType.MASK, 6, 28)).toBeGreaterThan(0);
  }
});

test('a march that arrives while it’s sped up doesn’t come back with the answer', () => {
  const world = openCity([]);
  const March = { Id: 'm', UId: 7, Type: MarchType.Camp, Arrow: ArrowType.Go } as never;
  worldReplies.S2C_WMMarchAdd?.({ March });
  worldReplies.S2C_WMMarchDel?.({ Id: 'm' });
  worldReplies.S2C_WMMarchFast?.({ Ret: 1, March });
  expect(world.getWorldMarchByID('m')).toBeNull();
});

test('an army that stands is called home for free, one on its way for an item that the player has agreed to', () => {
  openCity([]);
  useTables({ Item: [{ Id: 9, Type: Item_Type.MarchBack }] });
  takeLogin(sampleUser({ UserID: 7, Bags: sampleBag({ 9: 2 }) }));
  const put = (Arrow: ArrowType) =>
    CMapData.it().updateWorldMarch({ Id: 'm', UId: 7, Type: MarchType.Muster, Arrow });
  const said: unknown[] = [];
  let meanwhile = (): unknown => said.push('free?');
  vi.spyOn(CommonTip, 'showTip').mockImplementation(({ onOk }) => {
    meanwhile();
    onOk?.(false);
    return null;
  });
  vi.spyOn(CommonTip, 'showItemTip').mockImplementation((_, item, amount, _type, onOk) => {
    said.push([item, amount]);
    onOk?.(false);
    return null;
  });
  const recall = () => recallMarch('m', () => said.push('home'));
  put(ArrowType.Stop);
  recall();
  meanwhile = () => put(ArrowType.Go);
  put(ArrowType.Stop);
  recall();
  expect(said).toEqual(['free?', 'home', [9, 1]]);
  expect(send.mock.calls.map(([, message]) => (message as { CId?: number }).CId)).toEqual([0, 9]);
});

test('soldiers trained faster than answers come get places of their own', () => {
  const city = openCity([unit('camp', 1001, [8, 10])]);
  const train = (): string => {
    const [x = 0, y = 0] = city.findPoint(8 * 120, 10 * 30, 1) ?? [];
    MapMgr.it().sendNewArmyCreate('camp', x, y);
    return `${x},${y}`;
  };
  const [first, second] = [train(), train()];
  expect(second).not.toBe(first);
  troopReplies.S2C_ArmMakeEx?.({ Ret: 0, BId: 'camp', Id: '' });
  expect(train(), 'refused: its place is free again').toBe(first);
});

test('one new building is shown by itself, several by a fresh look at the city', () => {
  openCity([]);
  const places = [
    { X: 3, Y: 8 },
    { X: 5, Y: 8 },
  ];
  cityReplies.S2C_MCBuild?.({ Ret: 1, Type: BuildType.House, Pos: places.slice(0, 1), Id: 'house' });
  cityReplies.S2C_MCBuild?.({ Ret: 1, Type: BuildType.House, Pos: places });
  expect(events()).toEqual([e.e20020, e.e20010, e.e20017, e.e20020, e.e20017]);
});

test('units leave the map while it can still ask for them, and lose their beds', () => {
  const city = openCity([unit('a', 2001, [3, 8], { ArmState: ArmState.Hospital })]);
  city.updateHospitalInfo({ List: [{ Id: 'a', CId: 2001, Time: 60 }], STime: 0 });
  const seen: unknown[] = [];
  CGame.event.on(e.e20011, (id) => seen.push(city.getCityUnitByID(id)?.objId), listener);
  cityReplies.S2C_MCDel?.({ Ret: 1, Ids: ['a'] });
  expect([seen, city.IsHospitalWork(), city.getAllUnit().size]).toEqual([['a'], false, 0]);
});

test('a won battle opens the tiles of its area', () => {
  openCity([]);
  const battle = { CId: 1, Pos: { X: 6, Y: 30 }, Stage: 0 };
  App.P.getChapterData().setData(battle as never);
  cityReplies.S2C_ChapterDel?.({ CId: 1 });
  expect(App.P.getChapterData().IsHasDuplicate()).toBe(false);
  expect(heard).toEqual([
    [e.e20025, 6, 30],
    [e.e20025, 6, 24],
    [e.e20088, 1],
  ]);
});

test('a jump over the world that is refused is told, and nothing opens later; a refused look around is passed over', () => {
  const world = openCity([]);
  watchJumps();
  MapMgr.it().sendWorldMapRefresh(90, 95);
  worldReplies.S2C_WMList?.({ Ret: 0 });
  expect(windows.told).toEqual([]);
  MapMgr.it().sendWorldMapInfo(40, 50, true);
  worldReplies.S2C_WMList?.({ Ret: 0 });
  expect([windows.told.length, world.getAutoSelectPos()]).toEqual([1, null]);
});

/** Long after the last jump; tells where the view goes. */
function watchJumps() {
  stopClock();
  stepFrame(300);
  const goes = vi.fn();
  const map = vi.spyOn(CGame, 'map', 'get').mockReturnValue({ ChangeSceneView: goes } as never);
  onTestFinished(() => map.mockRestore());
  return goes;
}

test('a jump over the world gets there, even if the view looks around before the answer', () => {
  const world = openCity([]);
  world.currentMap = CMapIndex.WORLD_MAP;
  const goes = watchJumps();
  MapMgr.it().sendWorldMapInfo(40, 50, true);
  MapMgr.it().sendWorldMapRefresh(90, 95);
  worldReplies.S2C_WMList?.({ Ret: 1, Pos: { X: 40, Y: 50 } });
  worldReplies.S2C_WMList?.({ Ret: 1, Pos: { X: 90, Y: 95 } });
  expect(goes.mock.calls).toEqual([[CMapIndex.WORLD_MAP, 40, 50]]);
});

test('a jump to the edge of the world gets there, though the server keeps the middle of its list away from it', () => {
  const world = openCity([]);
  world.currentMap = CMapIndex.WORLD_MAP;
  const goes = watchJumps();
  MapMgr.it().sendWorldMapRefresh(4, 90);
  MapMgr.it().sendWorldMapInfo(5, 50, true);
  worldReplies.S2C_WMList?.({ Ret: 1, Pos: { X: 20, Y: 90 } });
  expect(goes).not.toHaveBeenCalled();
  worldReplies.S2C_WMList?.({ Ret: 1, Pos: { X: 20, Y: 50 } });
  expect(goes.mock.calls).toEqual([[CMapIndex.WORLD_MAP, 5, 50]]);
});

test('of two jumps the last one counts, also when the world is only being entered', () => {
  const world = openCity([]);
  watchJumps();
  world.nextMap = CMapIndex.WORLD_MAP;
  MapMgr.it().sendWorldMapInfo(40, 50, true);
  worldReplies.S2C_WMEnter?.({ Ret: 1, Type: 1 });
  stepFrame(300);
  expect(send.mock.calls.filter(([name]) => `${name}` === 'C2S_WMList')).toEqual([
    ['C2S_WMList', { Pos: { X: 40, Y: 50 } }],
  ]);
  expect(world.getAutoSelectPos()).toEqual({ x: 40, y: 50 });
  MapMgr.it().sendWorldMapInfo(7, 9);
  expect(world.getAutoSelectPos(), 'nothing opens there').toBeNull();
  MapMgr.it().sendWorldSearch(MapObjType.Monster, 1, -1);
  MapMgr.it().sendWorldMapInfo(7, 9, true);
  worldReplies.S2C_WMSearch?.({ Ret: 1, Pos: { X: 60, Y: 70 } });
  expect(world.getAutoSelectPos(), 'the search was before').toEqual({ x: 7, y: 9 });
});

test('two quick taps on the same jump ask for it once, if the answer is quick, too', () => {
  openCity([]).currentMap = CMapIndex.WORLD_MAP;
  watchJumps();
  for (let tap = 0; tap < 2; tap++) MapMgr.it().sendWorldMapInfo(40, 50);
  worldReplies.S2C_WMList?.({ Ret: 1, Pos: { X: 40, Y: 50 } });
  stepFrame(300);
  expect(send.mock.calls.filter(([name]) => `${name}` === 'C2S_WMList')).toHaveLength(1);
});

test('who looks around is told of the marches where the view has come to rest, also on a slow line', () => {
  openCity([]);
  const line = openLine();
  const asked = () => send.mock.calls.filter(([name]) => `${name}` === 'C2S_WMMarchListEx').length;
  stepFrame(1000);
  send.mockClear();
  for (let step = 0; step < 5; step++) {
    MapMgr.it().sendWorldMapRefresh(10 * step, 40);
    stepFrame(400);
  }
  expect(asked()).toBe(0);
  stepFrame(300);
  expect(asked()).toBe(1);
  // The view moves on before the answer: that one is about the place before.
  MapMgr.it().sendWorldMapRefresh(90, 40);
  stepFrame(3000);
  expect(asked()).toBe(1);
  line.say('S2C_WMMarchListEx', { Ret: 1, List: [] });
  stepFrame(700);
  stepFrame(700);
  expect(asked()).toBe(2);
});

test('where something happens all the time it’s looked at again, with its marches, as fast as the server answers', () => {
  openCity([]).currentMap = CMapIndex.WORLD_MAP;
  CMapData.it().setCurrentViewPos(5, 5);
  const line = openLine();
  stepFrame(1000);
  send.mockClear();
  const asked = () => send.mock.calls.map(([name]) => `${name}`);
  const look = ['C2S_WMList', 'C2S_WMMarchListEx'];
  const happens = () => {
    for (let step = 0; step < 15; step++) {
      worldReplies.S2C_WMEvent?.({ Pos: { X: 5, Y: 5 } });
      stepFrame(200);
    }
  };
  happens();
  expect(asked()).toEqual(look);
  line.say('S2C_WMMarchListEx', { Ret: 1, List: [] });
  happens();
  expect(asked()).toEqual([...look, ...look]);
});

test('new soldiers and buildings are presented one after the other, and once; switches of the server hold at once', () => {
  openCity([]);
  useTables({ Build: [{ Id: 9001, Type: BuildType.Research }] });
  const shown = () => windows.opened.map(([name]) => name);
  const open = vi.spyOn(CGame.ui, 'openOf');
  open.mockImplementation(() => (shown().length > 0 ? [{} as UIWindow] : []));
  cityReplies.S2C_NewBuildTypeGet?.({ Type: BuildType.Research });
  for (let time = 0; time < 2; time++) cityReplies.S2C_NewArmGet?.({ CId: 2003 });
  expect(shown()).toEqual(['CommonNewBuildPanel']);
  open.mockReturnValue([]);
  CGame.dispatchEvent(e.e21002, 'CommonNewBuildPanel');
  CGame.dispatchEvent(e.e21002, 'CommonNewArmyPanel');
  cityReplies.S2C_NewBuildTypeGet?.({ Type: BuildType.Research });
  expect(shown()).toEqual(['CommonNewBuildPanel', 'CommonNewArmyPanel']);
  cityReplies.S2C_FuncUnlock?.({ FuncUnlock: [1] });
  expect(FunUnlock.it().IsFunOpen(FuncUnlock.AutoMonster)).toBe(true);
});

test('distances count from where the city has moved to', () => {
  takeLogin(sampleUser());
  const Obj = { Id: 'city_1', Type: MapObjType.Player, CId: 0, Pos: { X: 151, Y: 208 } };
  worldReplies.S2C_WorldMap?.({ WorldMap: { Obj } });
  expect(App.P.getWorldMap()?.Obj?.Pos).toEqual(Obj.Pos);
});
