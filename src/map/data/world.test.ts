import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { ArrowType, MapObjType, type MarchData, MarchType, type WorldMapData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { CMapData } from './CMapData';
import { TMapSpace } from './TMapSpace';
import { CGangRecData } from './territory';
import { WorldMarchData } from './WorldMarchData';

const PLAYER = 10001;
const NOW = 1000;

const world = () => CMapData.it();
const city = (Id: string, X: number, Y: number): WorldMapData => ({
  Id,
  Type: MapObjType.Player,
  CId: 0,
  Pos: { X, Y },
});
const march = (changes: Partial<MarchData> = {}): MarchData => ({
  Id: 'm1',
  Type: MarchType.Monster,
  Arrow: ArrowType.Go,
  STime: NOW,
  ETime: NOW + 100,
  Sec: 100,
  Sta: { X: 1, Y: 2 },
  End: { X: 30, Y: 40 },
  UId: PLAYER,
  UName: '',
  UHead: '',
  ULv: 1,
  GangId: 0,
  GangCode: '',
  EndUId: 0,
  EndGangId: 0,
  TType: 5,
  TCId: 101,
  Tiles: 1,
  ...changes,
});

let told: unknown[][] = [];
const listen = (...events: (e.e20034 | e.e20037 | e.e20038 | e.e20039 | e.e20049 | e.e20100)[]): void => {
  told = [];
  for (const id of events) CGame.event.on(id, () => told.push([id]), listen);
};

beforeEach(() => {
  useTables({});
  takeLogin(sampleUser({ UserID: PLAYER }));
  CGame.event.clear(listen);
  world().currentMap = CMapIndex.WORLD_MAP;
});

test('what covers a tile is found there, and leaves it when it moves or goes', () => {
  const at = (x: number, y: number) => world().getWorldUnitAt(x, y)?.objId;
  world().syncWorldMap(false, { x: 9, y: 9, objects: [city('a', 10, 20)], buildings: [] });
  listen(e.e20049);
  expect([at(10, 20), at(10, 18), at(9, 19), at(11, 20)]).toEqual(['a', 'a', 'a', undefined]);
  expect(world().getUnitByPos(10, 18), 'only its own tile').toBeNull();

  world().updateWorldMapObj(city('a', 14, 30));
  expect([at(10, 20), at(10, 18), at(14, 30)]).toEqual([undefined, undefined, 'a']);
  world().deleteWorldMapObj('a');
  expect([at(14, 30), world().getUnitByID('a')]).toEqual([undefined, null]);
  expect(told, 'the old place, the new one, and when it goes').toHaveLength(3);
});

test('a list moves the view only when the player asked to go there', () => {
  const goes = vi.fn();
  vi.spyOn(CGame, 'map', 'get').mockReturnValue({ ChangeSceneView: goes } as never);
  listen(e.e20034);
  const list = (x: number, y: number) => ({ x, y, objects: [], buildings: [] });
  world().setWorldMapRefreshFlag(true);
  world().syncWorldMap(false, list(50, 60));
  expect([goes.mock.calls, told.length], 'what is around the view is renewed').toEqual([[], 1]);
  world().syncWorldMap(false, list(70, 80));
  expect(goes).toHaveBeenLastCalledWith(CMapIndex.WORLD_MAP, 70, 80);
  // Home again: a late answer to the last question must not bring the world back.
  world().currentMap = CMapIndex.CITY_MAP;
  world().setWorldMapRefreshFlag(true);
  world().syncWorldMap(false, list(70, 80));
  expect(goes).toHaveBeenCalledTimes(1);
  vi.restoreAllMocks();
});

test('a list tells its part of the land anew: what was seen farther away stays', () => {
  const tell = (x: number, objects: WorldMapData[], view = x): void => {
    world().setCurrentViewPos(view, 60);
    world().setWorldMapRefreshFlag(true);
    world().syncWorldMap(false, { x, y: 60, objects, buildings: [] });
  };
  const known = (): string[] => [...world().getWorldUnits().keys()].sort();
  tell(50, [city('far', 38, 60), city('near', 55, 60), city('mover', 40, 60)]);
  tell(62, [city('new', 70, 60), city('mover', 64, 90)]);
  expect(known(), 'one has gone, one has moved').toEqual(['far', 'mover', 'new']);
  expect(world().getWorldUnitAt(40, 60)).toBeNull();
  tell(200, [city('elsewhere', 200, 60)]);
  expect(known()).toEqual(['elsewhere']);
  tell(50, [], 200);
  expect(known(), 'a late list of where the view was').toEqual(['elsewhere']);
  world().currentMap = CMapIndex.CITY_MAP;
  tell(190, []);
  expect(known(), 'the world is entered anew').toEqual([]);
});

test('own marches count against the limit; turning home is told once', () => {
  listen(e.e20037, e.e20038, e.e20039, e.e20100);
  expect(world().updateWorldMarch(march())).toBe(true);
  expect(world().updateWorldMarch(march({ Id: 'other', UId: 5 }))).toBe(false);
  world().syncWorldMarchList([{ A: 'm1', B: MarchType.Monster, C: ArrowType.Return, L: PLAYER }]);
  world().updateWorldMarch(march({ Arrow: ArrowType.Return }));
  expect(told.map(([id]) => id)).toEqual([
    ...[e.e20038, e.e20037, e.e20038, e.e20037],
    // The list knows only his own, and comes before the news of it.
    ...[e.e20039, e.e20100, e.e20037],
  ]);
  expect([...world().getSelfMarchList().keys()]).toEqual(['m1']);
  App.P.getAttrib().formatFromData({ MarchQueue: 1 } as never);
  expect(world().IsCanBattle(), 'all are out').toBe(false);
  let left = -1;
  CGame.event.on(e.e20087, () => (left = world().getSelfMarchList().size), listen);
  expect(world().getSelfMarchByPos(30, 40), 'on its way home').toBeNull();
  world().deleteWorldMarch('m1');
  expect([left, world().IsCanBattle()], 'the list hears of it').toEqual([0, true]);
});

test('a warning follows its march, and keeps what is known of the troops', () => {
  const Info = { Plan: [{ Arm: { CId: 1, Num: 4 } }] };
  const comes = march({ Id: 'foe', UId: 5, EndUId: PLAYER, Type: MarchType.Player });
  world().updateFSMarchList([{ ...comes, Info }]);
  const heard = vi.fn();
  CGame.event.on(e.e10023, heard, listen);
  world().updateWorldMarch({ ...comes, ETime: NOW + 40, SpeedUp: [[10, 60]] });
  const [warning] = world().getFSAttackList();
  expect([warning?.endTime, warning?.addSpeedReport, warning?.getTotalArmyCount()]).toEqual([
    ...[NOW + 40, [[10, 60]]],
    4,
  ]);
  expect(heard).toHaveBeenCalledOnce();
});

test('a threat that the player ignores stays in his lists; the screen no longer flashes for it', () => {
  const comes = { UId: 5, EndUId: PLAYER, Type: MarchType.Player };
  world().updateFSMarchList([march({ ...comes, Id: 'foe' }), march({ ...comes, Id: 'other' })]);
  const seen = (): unknown[] => [
    world()
      .getFSAttackList()
      .map(({ isShowTip }) => isShowTip),
    ...[true, false].map((withIgnored) => world().IsHasFSAttack(withIgnored)),
  ];
  world().setFSMarchCancel(['foe']);
  expect(seen()).toEqual([[false, true], true, true]);
  world().setFSMarchCancel(['other']);
  expect(seen()).toEqual([[false, false], true, false]);
});

test.each<[what: string, speedUps: [number, number][], after: number, share: number]>([
  ['half the time', [], 50, 0.5],
  ['long over', [], 500, 1],
  ['a speed-up shortens what is left', [[20, 30]], 40, 0.52],
  ['one that takes all the rest', [[20, 80]], 21, 1],
])('how far a march has come: %s', (_, SpeedUp, after, share) => {
  expect(WorldMarchData.from(march({ SpeedUp })).progressAt(after)).toBeCloseTo(share, 5);
});

test('a tower brings its land as soon as it’s finished, and loses it when it’s to be torn down', () => {
  App.P.setGangId(7);
  const tower = (changes: { BGood: boolean; Check: number }): WorldMapData => {
    const BuildInfo = { ...changes, HpCur: 1, HpMax: 1, Do: 0, DoTime: NOW, Arms: 0, MaxArms: 0 };
    const Pagoda = { Id: 't', CId: 1, Pos: { X: 40, Y: 40 }, BuildInfo, Time: NOW, Exp: 0 };
    const Gang = { Id: 7, Name: '', Code: '', Flag: 1, Color: 1, Pagoda };
    return { ...city('t', 40, 40), Type: MapObjType.GangPagoda, Gang };
  };
  const isOurs = () => world().IsSelfGangLandTile(40, 40);
  const states = [
    { BGood: false, Check: 0 },
    { BGood: true, Check: 0 },
    { BGood: true, Check: 9 },
  ].map((state) => {
    world().updateWorldMapObj(tower(state));
    return isOurs();
  });
  expect(states).toEqual([false, true, false]);
});

test('the border of an alliance’s land: corners, sides and the inside', () => {
  const land = new CGangRecData(7, 1);
  land.addTiles(TMapSpace.getBuildRecFullArray(20, 40, 4, 1));
  const pieces = [...land.fullTiles.values()].map(({ arrow }) => arrow - 200).sort((a, b) => a - b);
  App.P.setGangId(7);
  const colours = new Set([...land.fullTiles.values()].map(({ arrow }) => Math.floor(arrow / 100)));
  expect([...colours], 'the player has joined its alliance').toEqual([1]);
  expect(pieces).toEqual([0, 0, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 6, 7, 8]);
});
