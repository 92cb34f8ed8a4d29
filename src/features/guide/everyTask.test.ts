// No task leads nowhere: whoever asks the way is shown something that is there, or hears what is missing.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import type { TableName } from '#core/tables/Tables';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { takeLogin } from '#data/player/newRecord';
import { isOpen } from '#data/progress/FunOpen';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { CMapData } from '#map/data/CMapData';
import { cityBuildings } from '#map/data/cityBuildings';
import { cityUnits } from '#map/data/cityUnits';
import { newBuildings } from '#map/data/newBuildings';
import { MapMgr } from '#map/messages/MapMgr';
import { BuildType, CollectType, MapObjType, type Point } from '#protocol/index';
import { UnionTaskModel } from '#types/cdef/index';
import { FunOpenType } from '#types/features';
import { GuideKey, GuideSoftType } from '#types/guide';
import { CMapIndex } from '#types/map';
import { readTexts } from '../../../content/build/readTexts';
import { type Area, tileAt } from '../../../content/city/areas';
import { cityMap } from '../../../content/city/map';
import { OPEN_AT_FIRST } from '../../../content/city/tables';
import { openArea, reveal } from '../../../server/game/features/city/areas';
import * as city from '../../../server/game/features/city/city';
import { tables } from '../../../server/game/tables';
import { playWith } from '../../../server/game/testing';
import { GuideManage } from './GuideManage';

const guide = GuideManage.it();
const seen = useWindows();
const texts = new Map(readTexts().map(([key = '', , , english = '']) => [key, english]));
/** What is said where nobody knows the way: tasks of ours shouldn't need it. */
const NO_WAY = texts.get('guide.noWay');
/** Of the story: to open areas. */
const FIRST_TASK = 101;

const goOut = vi.spyOn(MapMgr.it(), 'sendWorldMapInfo');

beforeEach(() => {
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  goOut.mockImplementation(() => {});
  vi.spyOn(App, 'getKey').mockImplementation((key) => texts.get(String(key)) ?? '');
});

/** Moves a ruler in who has opened so many areas and mended all that he has found. `held`: the one he fights for. */
function comeHome(ruler: number, palace: number, areas: number, held = 0): void {
  forgetTables();
  resetStores();
  useTables(tables as never);
  csvMgr.txt.maincitymap_json = JSON.stringify(cityMap);
  const { player, user, push } = playWith([city], { IdentityLv: ruler, MainLv: palace, GangId: 7 });
  for (let order = OPEN_AT_FIRST + 1; order <= OPEN_AT_FIRST + areas; order++) {
    openArea(player, order);
    reveal(player, order, push);
  }
  user.MainLv = palace;
  const area = held > 0 ? openArea(player, held) : undefined;
  const Pos = area && placeOf(area);
  user.Chapter = { List: Pos ? { [held]: { CId: held, Pos, Stage: 0 } } : {} };
  const map = CMapData.it();
  map.cityMapData.clean();
  map.cleanData();
  takeLogin(user);
  App.P.initBaseData();
  map.currentMap = CMapIndex.CITY_MAP;
  map.updateCityMapMaskData();
  guide.cleanData(true);
  guide.updateGuidHistory([GuideKey.MAIN_GUIDE_END_IDX]);
}

const placeOf = ({ head }: Area): Point => {
  const { x, y } = tileAt(head);
  return { X: x, Y: y };
};

const stands = (type: BuildType) => (): boolean => cityBuildings.isHasBuildBuilding(type);
const standsOf = (type: number): boolean => cityBuildings.isHasBuildBuilding(type);
const isPair = (row: number): boolean =>
  [...cityUnits.getAllUnit().values()].filter(({ cfgID }) => cfgID === row).length >= 2;
const world = (): boolean => isOpen(FunOpenType.TYPE_1006);

/** Whether there's anything at which the hand can point. */
const IS_THERE: { readonly [place: number]: (about: number) => boolean } = {
  [GuideSoftType.CREATE_BUILD]: (type) =>
    newBuildings.isOffered(type) && !newBuildings.getFunOpenData(type)?.lack,
  [GuideSoftType.CREATE_ARMY]: standsOf,
  [GuideSoftType.UPGRADE_BUILD]: standsOf,
  [GuideSoftType.GROUP_ARMY]: isPair,
  [GuideSoftType.GROUP_BUILD]: isPair,
  [GuideSoftType.UPGRADE_COLLEGE]: stands(BuildType.Research),
  [GuideSoftType.GET_GOLD]: stands(BuildType.TaxHall),
  [GuideSoftType.HOSTOPAL]: stands(BuildType.Hospital),
  [GuideSoftType.HERO_SPECIAL_PUB]: stands(BuildType.HeroPub),
  [GuideSoftType.HERO_UPGRADE_LEV]: () => isOpen(FunOpenType.TYPE_1003),
  [GuideSoftType.WORLD_TALK]: () => isOpen(FunOpenType.TYPE_1039),
  [GuideSoftType.UNLOCK_TILE]: (area) => area > 0,
  [GuideSoftType.DUPLICATE]: (area) => area > 0,
  [GuideSoftType.BATTLE_MONSTER]: world,
  [GuideSoftType.BATTLE_MONSTER_EX]: world,
  [GuideSoftType.BATTLE_RESOURCE]: world,
};

const LINES: readonly (readonly [table: TableName, go: (id: number) => void])[] = [
  ['Task', (id) => guide.showTaskGuide(id)],
  ['TaskDay', (id) => guide.showTaskDayGuide(id)],
  ['TaskPlot', (id) => guide.showPlotTaskDayGuide(id)],
  ['TaskRoad', (id) => guide.showRoadTaskGuide(id)],
  ['ActivityTeamTaskDay', (id) => guide.showTeamTaskGuide(id)],
  ['GangTask', (id) => guide.showUnionTaskGuide(UnionTaskModel.MAIN_TASK, id)],
  ['GangTaskDay', (id) => guide.showUnionTaskGuide(UnionTaskModel.DAY_TASK, id)],
  ['GangTaskWeek', (id) => guide.showUnionTaskGuide(UnionTaskModel.WEEK_TASK, id)],
  ['GangProbe', (id) => guide.showGangProbeTaskGuide(id)],
];

interface Task {
  Id: number;
  Jump?: number;
  PlotOk?: number;
  Deed?: string;
  Describe: string;
}

/** Chapters only pay, and who reads of coming to his city has come. */
const isAsked = ({ PlotOk, Deed }: Task): boolean => PlotOk !== 1 && Deed !== 'login';

function leadsNowhere(go: (id: number) => void, { Id, Jump = 0 }: Task): boolean {
  for (const list of [seen.told, seen.opened, goOut.mock.calls]) list.length = 0;
  guide.stopGuideStep();
  if (Jump > 0) NewJumpData.jumpByID(Jump);
  else go(Id);
  const { softNode, target, isIdle } = guide.position;
  if (!isIdle) return !IS_THERE[softNode]?.(target);
  return (
    seen.told.includes(NO_WAY ?? '') || seen.told.length + seen.opened.length + goOut.mock.calls.length === 0
  );
}

test.each([
  ['who has just begun', 1, 1, 1],
  ['of the first evening', 5, 2, 4],
  ['who has found the infirmary and the tax hall', 7, 3, 6],
  ['of the second day', 9, 4, 7],
  ['who knows the tavern', 12, 5, 12],
  ['who has nearly all', 30, 8, 34],
])('no task leads a ruler %s nowhere', (_, ruler, palace, areas) => {
  comeHome(ruler, palace, areas);
  const dead = LINES.flatMap(([table, go]) =>
    (tables[table] as readonly Task[])
      .filter((row) => isAsked(row) && leadsNowhere(go, row))
      .map(({ Id, Describe }) => `${table} ${Id} ${Describe}: ${guide.position.softNode}`),
  );
  expect(dead).toEqual([]);
});

test('who is no match for the guards of an area is led to what makes his army grow', () => {
  const leadToBattle = (held: number): number => {
    comeHome(5, 2, 0, held);
    seen.told.length = 0;
    guide.showPlotTaskDayGuide(FIRST_TASK);
    return guide.position.softNode;
  };
  expect(leadToBattle(OPEN_AT_FIRST + 1)).toBe(GuideSoftType.DUPLICATE);
  expect(seen.told).toEqual([]);
  expect(leadToBattle(OPEN_AT_FIRST + 9)).toBe(GuideSoftType.CREATE_ARMY);
  expect(seen.told).toEqual([texts.get('guide.tooWeak')]);
});

test('who can’t win the first battle is led to soldiers, and back to its lesson once he has them', () => {
  const lesson = GuideKey.FirstDuplicateCheckIdx;
  comeHome(1, 1, 0, OPEN_AT_FIRST + 1);
  guide.cleanData(true);
  guide.updateGuidHistory([lesson - 1]);
  const lead = (): void => guide.showPlotTaskDayGuide(FIRST_TASK);
  lead();
  expect([guide.position.isMain, guide.position.node]).toEqual([true, lesson]);

  const units = Object.values(App.P.getUserData()?.MainCity?.List ?? {});
  const soldiers = units.filter(({ Type }) => Type === MapObjType.Arm);
  for (const { Id } of soldiers) cityUnits.delUnit(Id);
  lead();
  expect([guide.position.isMain, guide.position.softNode]).toEqual([false, GuideSoftType.CREATE_ARMY]);
  guide.stopGuideStep();
  guide.takeUpLesson();
  expect(guide.position.isMain).toBe(false);
  for (const soldier of soldiers) cityUnits.addUnit(soldier);
  guide.takeUpLesson();
  expect([guide.position.isMain, guide.position.node]).toEqual([true, lesson]);
});

test('who is asked for wood finds the search at wood, though he looked for gold before', () => {
  comeHome(9, 4, 7);
  const { searchData } = CMapData.it();
  searchData.saveResourceType = CollectType.Gold;
  guide.showPlotTaskDayGuide(Number(tables.TaskPlot?.find(({ Deed }) => Deed === 'gatherWood')?.Id));
  expect(searchData.saveResourceType).toBe(CollectType.Wood);
});
