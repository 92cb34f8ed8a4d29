// What the map model answers about the player's city.
import { expect, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { useTables } from '#data/testing';
import { ArmState, BuildType, Item_Type, MapObjType } from '#protocol/index';
import { sampleItem } from '#protocol/samples/user';
import { RefreshType } from '#types/cdef/index';
import { e } from '#types/events';
import { TMapLayerType, TMapSpecialID } from '#types/map';
import { UnlockState } from './cityAreas';
import { openCity, unit } from './testing';

const HALL = unit('hall', 11001, [5, 14]);

test('a tile finds who stands on it, and only free ground takes somebody new', () => {
  const city = openCity([HALL, unit('house', 4001, [8, 10]), unit('man', 2001, [3, 8])]);
  expect(city.getUnitByPos(5, 14)?.objId).toBe('hall');
  expect(city.getUnitByPos(5, 12), 'covered, not anchored').toBeNull();
  expect(city.getUnitIncludePosOnce(5, 12)?.objId).toBe('hall');
  expect(city.getHitUnit(8, 11, 4)?.objId).toBe('house');
  expect(city.getHitUnit(8, 11, 4, 'house')).toBeNull();

  expect(city.checkIsCanUse(8, 11, 4)).toBeNull();
  city.selectUnitID = 'house';
  expect(city.checkIsCanUse(8, 11, 4), 'nobody is in his own way').toEqual([8, 11]);
  expect(city.checkIsCanUse(0, 11, 1), 'the rim').toBeNull();
  expect(city.checkIsCanUse(5, 28, 1), 'mist').toBeNull();
  expect(city.findPoint(8 * 120, 10 * 30, 1)).not.toBeNull();
});

test('the map hears of new and changed units, and finds them changed', () => {
  const city = openCity([unit('man', 2001, [3, 8], { ArmState: ArmState.Hurt })]);
  const heard: unknown[] = [];
  const owner = {};
  CGame.event.on(
    e.e20020,
    (id, ...flags) => heard.push([id, ...flags, city.getCityUnitByID('man')?.statue]),
    owner,
  );
  CGame.event.on(e.e20023, (id) => heard.push([id, city.getUnitByPos(4, 8)?.objId]), owner);
  city.updateUnitData(unit('man', 2001, [3, 8]), true);
  city.updateUnitData(unit('man', 2001, [3, 8]), true);
  city.updateUnitData(unit('new', 2001, [4, 8]), true);
  city.updateUnitData(unit('drilled', 2001, [-1, -1]), true);
  expect(heard).toEqual([
    ['man', false, true, false, ArmState.Standby],
    ['new', 'new'],
  ]);
  expect(city.getCityUnitByID('drilled')?.IsInSchoolYard).toBe(true);
  CGame.event.clear(owner);
});

test('equal units merge as far as research allows', () => {
  const city = openCity([unit('a', 2001, [3, 8]), unit('b', 2001, [4, 8]), unit('c', 2002, [5, 8])]);
  const a = city.getCityUnitByID('a');
  expect(a && city.getCellsList(a)).toEqual(['a', 'b']);
  expect(city.getTileUpgradeInfo(MapObjType.Arm, 2001)?.IsCanUpgrade()).toBe(true);
  expect(city.getTileUpgradeInfo(MapObjType.Arm, 2002), 'the highest level').toBeNull();
  expect(city.getTileUpgradeInfo(MapObjType.Build, 4002)?.IsCanUpgrade()).toBe(false);
  expect(city.getTileUpgradeInfo(MapObjType.Build, 11001)).toBeNull();
  expect([city.getGroupArmyByType(0), city.getGroupBuildByType(4, 1)]).toEqual([2001, 0]);
});

test('who would merge further than research allows is offered the step that he can begin', () => {
  const city = openCity([unit('a', 2001, [3, 8])]);
  const showPanel = vi.fn();
  vi.spyOn(CGame, 'ui', 'get').mockReturnValue({ showPanel } as never);
  useTables({ College: [{ Id: 20, Value: 1, NextId: 21 }, { Id: 21 }] });
  city.getTileUpgradeInfo(MapObjType.Arm, 2001)?.ShowCollegeUpgradePanel();
  expect(showPanel.mock.calls).toEqual([['CollegeUpgradeWnd', 20]]);
  vi.restoreAllMocks();
});

test('on the way to a larger house the largest pair below it is merged', () => {
  const houses = (...rows: number[]) =>
    openCity(rows.map((row, i) => unit(`${i}`, row, [3 + (i % 3) * 2, 8 + 4 * Math.floor(i / 3)])));
  expect(houses(4001, 4001, 4002, 4002).getPairBelow(4002)).toBe(4001);
  expect(houses(4001, 4002, 4002).getPairBelow(4002), 'what is large enough stays').toBe(0);
});

test('a camp gathers supplies while the server says nothing', () => {
  CGame.time.syncServerTime(1000);
  const List = { [BuildType.InfantryCamp]: { Cur: 5, Max: 12, Time: 1000, Second: 3 } };
  const city = openCity([], { ArmVal: { List } } as never);
  const supplies = () => city.getArmyBuildInfoByType(BuildType.InfantryCamp);
  CGame.time.syncServerTime(1011);
  expect(supplies()).toMatchObject({ Cur: 8, Time: 1009 });
  CGame.time.syncServerTime(2000);
  expect(supplies()?.Cur, 'no more than it holds').toBe(12);
});

test('units that wait for an answer are held until it comes, or is given up', () => {
  const city = openCity([unit('a', 2001, [3, 8])]);
  const key = city.addMapActInfo(['a']);
  expect(city.checkIsActLocked('a')).toBe(true);
  expect(city.syncMapActLockedList()).toEqual([]);
  city.delMapActInfo(key);
  expect(city.checkIsActLocked('a')).toBe(false);
  city.addMapActInfo(['a']);
  city.setRefreshLockedFlag(RefreshType.HOSPITAL_REPAIR, true);
  expect(city.getRefreshLockedFlag()).toBe(true);
  const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 60_000);
  expect(city.getRefreshLockedFlag(), 'panels draw again').toBe(false);
  expect(city.syncMapActLockedList()).toEqual(['a']);
  expect(city.checkIsActLocked('a')).toBe(false);
  clock.mockRestore();
});

test('mist opens over an unlocked area, and stays while a battle stands on it', () => {
  const city = openCity([HALL]);
  const mist = (x: number, y: number) => city.cityMapData.getLayerData(TMapLayerType.MASK, x, y);
  expect(city.getNextUnlockPos()).toEqual([6, 30]);
  expect([mist(6, 30), mist(6, 28), mist(6, 24)].every((id) => id > 0)).toBe(true);

  App.P.getChapterData().setData({ CId: 1, Pos: { X: 6, Y: 30 }, Stage: 0 } as never);
  city.setUnlocked([1]);
  city.updateCityMapMaskData();
  expect([mist(6, 30), mist(6, 28) > 0]).toEqual([TMapSpecialID.MASK_DUPLICATE, true]);
  expect([city.getFirstDuplicateIndex(), city.checkIsNearIndex(2)]).toEqual([1, false]);

  App.P.getChapterData().delData(1);
  city.updateCityMapMaskData();
  expect([mist(6, 30), mist(6, 28), mist(6, 24)]).toEqual([0, 0, 0]);
  expect([city.checkIsNearIndex(2), city.checkIsNearIndex(1)]).toEqual([true, false]);
  expect(city.getNextUnlockPos()).toEqual([3, 30]);
  App.P.setMainCityLev(2);
  expect(city.checkIsCanUnlock().type).toBe(UnlockState.LevelTooLow);
  App.P.setMainCityLev(3);
  useTables({ Item: [{ Id: 1, Type: Item_Type.Mate }] });
  const has = (amount: number) => App.B.itemUpdate({ 1: sampleItem(1, amount) });
  has(199);
  expect(city.checkIsCanUnlock().type).toBe(UnlockState.TooExpensive);
  has(200);
  expect(city.checkIsCanUnlock().type).toBe(UnlockState.Ready);

  city.cleanData();
  expect(mist(6, 30), 'as the file has it').toBeGreaterThan(0);
});

test('houses are offered as the server builds them, however high the best one is', () => {
  const city = openCity([unit('merged', 4002, [8, 10])]);
  expect(city.getBuildID(BuildType.House)).toBe(4001);
  city.initBuildLevData({ List: { [BuildType.House]: { Type: BuildType.House, CId: 4002 } } });
  expect(city.getBuildID(BuildType.House)).toBe(4002);
});

test('a house that can be collected is found first', () => {
  CGame.time.syncServerTime(1000);
  const city = openCity([
    unit('early', 4001, [8, 10], { Time: 990 }),
    unit('due', 4002, [8, 16], { Time: 100 }),
  ]);
  expect(city.getBuildUnitByType(BuildType.House)?.objId).toBe('due');
  App.P.getAttrib().formatFromData({ Gold: 550 } as never);
  expect(
    [city.getTotalHouseOutput(), city.getMaxHouseOutput()],
    'what is added counts house by house',
  ).toEqual([31 + 73, 70]);
});
