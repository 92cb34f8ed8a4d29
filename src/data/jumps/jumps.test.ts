// Where the ways of the game lead, and what closes them.
import { beforeEach, expect, test, vi } from 'vitest';
import { JumpKind } from '#types/jumps';
import '../index';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Ports } from '#core/hub/ports';
import { LMgr } from '#core/language/LMgr';
import { allGoods } from '#data/shops/goods';
import { BuildType, Item_Type } from '#protocol/index';
import { sampleBag, sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { forgetTables, useService, useTables } from '../testing';
import { NewJumpData } from './NewJumpData';

/** What happened, in its order. */
let log: unknown[][] = [];
const note =
  (name: string) =>
  (...args: unknown[]): void =>
    void log.push([name, ...args]);

const map: Partial<Ports['CMapData']> = {
  selfInfo: { xTile: 7, yTile: 8 },
  searchData: { saveBossLev: 2, saveResourceLev: 0 } as never,
  getBuildUnitByType: (type) => (type === BuildType.Prison ? null : {}),
  upateSearchPos: () => true,
  setAutoOpenWnd: note('later'),
};
const missing = vi.spyOn(console, 'warn');

beforeEach(() => {
  log = [];
  forgetTables();
  missing.mockReset();
  useService('UIManage', {
    showPanelByName: note('open') as never,
    hideAllPanel: note('close'),
    getUINameClass: ((name: string) => (name === 'Unbuilt' ? null : class {})) as never,
  });
  useService('CommonTip', { showLabelTip: note('tell') });
  useService('CMapManage', { ChangeSceneView: note('map') });
  useService('MapMgr', {
    sendWorldMapInfo: note('world'),
    sendWorldSearch: note('search'),
    sendEasyBuyMsg: note('buy'),
  });
  useService('MilestoneData', { getOverMilestoneId: () => 2, getSortServerAllData: () => ({}) });
  useService('CMapData', map);
  Object.assign(map, { IsInCityMap: true, IsInWorldMap: false });
  useTables({ FunOpen: [{ Id: 1, PLevel: 99 }] });
});

function jump(HandleType: JumpKind, window: string, NeedData: number[] = [], LvId = 0): unknown[] {
  useTables({ NewJump: [{ Id: 1, UI: [window, 'Title'], NeedData, LvId, HandleType }] });
  NewJumpData.jumpByID(1);
  return log;
}

test.each([
  ['UnionBuildWnd', 0, 'CreateAndJoinUnionWnd', [0]],
  ['UnionBuildWnd', 500, 'UnionMainWnd', [0]],
  ['UnionBuildWnd', 20_000, 'UnionBuildWnd', [3]],
  ['UnionHelpWnd', 500, 'UnionHelpWnd', []],
  ['UnionMainWnd', 20_000, 'UnionMainWnd', [0]],
  ['BagWnd', 0, 'BagWnd', []],
])('%s in alliance %i opens %s alone', (target, GangId, window, args) => {
  takeLogin(sampleUser({ GangId, GangName: GangId ? 'Jade Gate' : '' }));
  expect(jump(JumpKind.Window, target, [3])).toEqual([['close'], ['open', window, args]]);
});

test('the world map: at once, or after the way there', () => {
  takeLogin(sampleUser());
  expect(jump(JumpKind.WorldSearch, 'goWorldMap', [7, 2])).toEqual([
    ['close'],
    ['later', 'WorldSearchPanel', [1, 2]],
    ['world', 7, 8],
  ]);
  log = [];
  Object.assign(map, { IsInCityMap: false, IsInWorldMap: true });
  expect(jump(JumpKind.WorldSearch, 'goWorldMap', [4])).toEqual([
    ['close'],
    ['open', 'WorldSearchPanel', [2, 7]],
  ]);
});

test('buildings: their window waits for the city; without the building, or while it lies in ruins, the player is told', () => {
  takeLogin(sampleUser());
  Object.assign(map, { IsInCityMap: false, IsInWorldMap: true });
  expect(jump(JumpKind.Building, 'goCity', [8])).toEqual([
    ['close'],
    ['later', 'GodBeastBuildPanel', []],
    ['map', 1],
  ]);
  log = [];
  map.getBuildUnitByType = () => null;
  useTables({ Build: [{ Id: 1, Type: BuildType.Research, Level: 1, Name: 'Academy' }] });
  const text = vi.spyOn(LMgr, 'TN').mockReturnValue('Build this first: {0}');
  expect(jump(JumpKind.Building, 'goCity', [6, 2])).toEqual([
    ['close'],
    ['tell', 'Build this first: Academy'],
  ]);
  text.mockRestore();
  log = [];
  expect(jump(JumpKind.Building, 'goCity', [15])).toEqual([['close'], ['tell', '54111']]);
  log = [];
  map.getBuildUnitByType = () => ({ IsNeedRepair: true });
  expect(jump(JumpKind.Building, 'goCity', [6, 2])).toEqual([['close'], ['tell', 'places.ruins']]);
  map.getBuildUnitByType = () => ({});
});

test('searches name the boss that the player has looked for, ruins and fortresses', () => {
  takeLogin(sampleUser());
  const boss = (Id: number, Level: number, Milestone: number) => ({ Id, Type: 4, Level, Milestone });
  useTables({
    WorldMapMonster: [boss(43, 3, 3), boss(42, 2, 2), boss(41, 1, 1)],
    WorldMapResource: [{ Id: 1, Type: 2, Level: 1 }],
  });
  jump(JumpKind.FindMonster, 'goWorldMap', [4]);
  jump(JumpKind.FindMonster, 'goWorldMap', [1]);
  jump(JumpKind.FindResource, 'goWorldMap', [2]);
  jump(JumpKind.FindResource, 'goWorldMap', [3]);
  jump(JumpKind.FindObject, 'goWorldMap', [11, 0]);
  jump(JumpKind.FindObject, 'goWorldMap', [14, 0]);
  expect(log.filter(([what]) => what === 'search')).toEqual([
    ['search', 5, 4, 42],
    ['search', 5, 1, -1],
    ['search', 6, 2, -1],
    ['search', 11, 0, -2],
    ['search', 14, 0, -1],
  ]);
});

test('closed ways: a locked feature, a window that is not there yet, a running activity that is none', () => {
  takeLogin(sampleUser());
  expect(jump(JumpKind.Window, 'BagWnd', [], 1)).toEqual([['tell', '50702']]);
  log = [];
  expect(jump(JumpKind.Window, 'Unbuilt')).toEqual([]);
  expect(missing).toHaveBeenCalledWith('Way 1: there is no window Unbuilt');
  expect(jump(JumpKind.Activity, 'ActivityMainWnd', [0, 5, 1])).toEqual([]);
});

test('of several ways those that exist and may be shown are listed', () => {
  useTables({
    NewJump: [
      { Id: 1, UI: ['BagWnd', 'Bag'] },
      { Id: 2, UI: ['GiftShopWnd', 'Shop'] },
      { Id: 3, UI: 'not a list' },
    ],
  });
  const listed = () => NewJumpData.getJumpData([1, 2, 3, 4]).map(({ ui }) => ui[1]);
  expect(listed()).toEqual(['Bag', 'Shop']);
  vi.spyOn(ChannelMgr.it(), 'hidePayAc').mockReturnValueOnce(true).mockReturnValueOnce(true);
  expect(listed()).toEqual(['Bag']);
});

test.each([
  ['as many as the player can pay', { Limit: 99 }, ['open', 'CommonBuyPanel', [1, 6]]],
  ['no more than are left', {}, ['open', 'CommonBuyPanel', [1, 2]]],
  ['none when all are sold', { Limit: 3 }, ['tell', '30052']],
  ['none without the VIP level', { Vip: 5 }, ['tell', '51511']],
  ['none that he can’t pay', { Discount: 5000 }, ['tell', '10209']],
])('shops sell %s', (_, change, outcome) => {
  useTables({
    Item: [{ Id: 5, Type: Item_Type.Mate, Name: 'medal' }],
    NewShop: [{ Id: 1, Type: 2, Cost: [[5, 30]], Discount: 50, Limit: 5, LimitType: 0, ...change }],
  });
  takeLogin(sampleUser({ Bags: sampleBag({ 5: 100 }), NewShop: { List: { 1: { Num: 3 } } } }));
  NewJumpData.gotoShopBuyAc(allGoods()[1] ?? null);
  expect(log).toEqual([outcome]);
});
