// Where a task is done, by its line and type: the soft guide that leads there, and what that guide is about.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { tell } from '#data/tell';
import { cityAreas } from '#map/data/cityAreas';
import { cityArmies } from '#map/data/cityArmies';
import { cityBuildings } from '#map/data/cityBuildings';
import { ownCity } from '#map/data/ownCity';
import { BuildType, DTaskType, MTaskType } from '#protocol/index';
import { WorldMonsterType } from '#types/cdef/index';
import { GuideSoftType } from '#types/guide';

/** Lines of tasks. */
export const enum TaskLine {
  Main = 1,
  Daily = 2,
  /** Of the story and the road: their types have numbers only. */
  Story = 3,
  Weekly = 4,
}

/** Null: there is no way, or the player has been told why not yet. */
export type Place = readonly [node: GuideSoftType, about: number] | null;
type Finder = (target: number, type: number) => Place;

const NEEDS_CITY_LEVEL = 20841;
const FOOD = 20613;
const WOOD = 20612;
const NO_ACADEMY = 20724;
const NO_TAX_HALL = 20848;

/** At least two can be merged. */
const PAIR = 2;
const GROUNDS = [BuildType.InfantryGround, BuildType.CavalryGround, BuildType.ArcherGround];

const to =
  (node: GuideSoftType, about = 0): Finder =>
  () => [node, about];

const refuse = (text: number, ...args: (string | number)[]): null => {
  tell(text, ...args);
  return null;
};

// ---- buildings ---------------------------------------------------------------------------------------------------------

/** A building may be asked for by its row or by its type. */
function typeOf(target: number): number {
  const type = cityBuildings.getBuildTypeByID(target);
  return type < 0 ? target : type;
}

const build: Finder = (target) => [GuideSoftType.CREATE_BUILD, typeOf(target)];

/** The battle that holds an area, or the next area in the mist. */
function toNextArea(): Place {
  const battle = App.P.getChapterData().IsHasDuplicate() ? cityAreas.getFirstDuplicateIndex() : 0;
  return battle > 0
    ? [GuideSoftType.DUPLICATE, battle]
    : [GuideSoftType.UNLOCK_TILE, cityAreas.getFirstNearUnlockIndex()];
}

/** Some buildings are found in areas that are still to be freed. */
function isFoundLater(row: number): boolean {
  const type = csvMgr.getCsvData('Build')?.[row] ? cityBuildings.getBuildTypeByID(row) : -1;
  return type > 0 && !cityAreas.IsBuildUnLockedByType(type) && cityAreas.IsBuildInChapter(type);
}

const CAMPS: readonly number[] = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];
/** They are raised by their own menu, wherever they come from. */
const RAISED: readonly number[] = [
  ...CAMPS,
  ...GROUNDS,
  BuildType.Hospital,
  BuildType.TaxHall,
  BuildType.MainCity,
  BuildType.SupplyHall,
  BuildType.WarHall,
  BuildType.Harvester,
  BuildType.Mine,
];

const own: Finder = (target) => {
  const type = cityBuildings.getBuildTypeByID(target);
  if (RAISED.includes(type)) {
    const isMissing = CAMPS.includes(type) && !cityBuildings.isHasBuildBuilding(type);
    return [isMissing ? GuideSoftType.CREATE_BUILD : GuideSoftType.UPGRADE_BUILD, type];
  }
  if (isFoundLater(target)) return toNextArea();
  if (type <= 0) return [GuideSoftType.CREATE_BUILD, target];
  const group =
    target > cityBuildings.getMaxBuildIDByType(type) ? cityBuildings.getGroupBuildByType(target, PAIR) : 0;
  return group > 0 ? [GuideSoftType.GROUP_BUILD, group] : [GuideSoftType.CREATE_BUILD, type];
};

const raise: Finder = (target) =>
  isFoundLater(target) ? toNextArea() : [GuideSoftType.UPGRADE_BUILD, typeOf(target)];

const raiseGround: Finder = (target) =>
  raise(GROUNDS.map((type) => cityBuildings.getBuildID(type)).find((row) => row > 0) ?? target, 0);

const mergeBuildings: Finder = (target, type) => {
  const group = cityBuildings.getGroupBuildByType(target, PAIR);
  return group > 0 ? [GuideSoftType.GROUP_BUILD, group] : build(target, type);
};

// ---- troops ------------------------------------------------------------------------------------------------------------

const armyTypeOf = (target: number): number =>
  target < 10 ? target : Number(csvMgr.getDataById('Arms', target)?.Type ?? 0);

const train: Finder = (target) => {
  const armyType = armyTypeOf(target);
  const hasCamp = cityBuildings.getMaxArmyBuildIDByType(armyType) > 0;
  return [
    hasCamp ? GuideSoftType.CREATE_ARMY : GuideSoftType.CREATE_BUILD,
    BuildType.InfantryCamp + armyType,
  ];
};

const mergeTroops: Finder = (target, type) => {
  const group = cityArmies.getGroupArmyByType(target);
  return group > 0 ? [GuideSoftType.GROUP_ARMY, group] : train(target, type);
};

// ---- the world ---------------------------------------------------------------------------------------------------------

/** Gathering opens with the level of the palace. */
function gather(type: number, name: string): Place {
  const needed = Global.it().getResourceUnlockLev(type);
  return App.P.getMainCityLev() < needed
    ? refuse(NEEDS_CITY_LEVEL, needed, name)
    : [GuideSoftType.BATTLE_RESOURCE, 0];
}

const gatherOf: Finder = (target) => {
  const row = csvMgr.getCsvData('WorldMapResource')?.[target];
  return row ? gather(Number(row.Type), LMgr.TC(row.Name)) : null;
};

const food: Finder = () => gather(1, LMgr.TN(FOOD));
const wood: Finder = () => gather(2, LMgr.TN(WOOD));
const monster = to(GuideSoftType.BATTLE_MONSTER);

/** The search opens at the level that the task asks for, as soon as it's in reach. */
const monsterOfLevel: Finder = (target) => {
  const search = ownCity.searchData;
  if (target > 0 && target <= search.maxBattleMonsterLev + 1) search.saveMonsterLev = target;
  return [GuideSoftType.BATTLE_MONSTER, 0];
};

const monsterOfKind: Finder = (target) => [
  target === WorldMonsterType.TYPE_4 ? GuideSoftType.BATTLE_MONSTER_EX : GuideSoftType.BATTLE_MONSTER,
  0,
];

// ---- the rest ----------------------------------------------------------------------------------------------------------

const study =
  (about: (target: number) => number): Finder =>
  (target) =>
    cityBuildings.isHasBuildBuilding(BuildType.Research)
      ? [GuideSoftType.UPGRADE_COLLEGE, about(target)]
      : refuse(NO_ACADEMY);

const studyRow = study((target) => App.C.getCollegeTypeByID(target) ?? 0);

const tax: Finder = () =>
  cityBuildings.isHasBuildBuilding(BuildType.TaxHall) ? [GuideSoftType.GET_GOLD, 0] : refuse(NO_TAX_HALL);

const PLACES: { readonly [Line in TaskLine]?: { readonly [type: number]: Finder } } = {
  [TaskLine.Main]: {
    [MTaskType.MBuild]: build,
    [MTaskType.MArms]: train,
    [MTaskType.MArmsNum]: train,
    [MTaskType.HaveArms]: train,
    [MTaskType.MonsterNum]: monster,
    [MTaskType.MonsterId]: monster,
    [MTaskType.MonsterLev]: monster,
    [MTaskType.MonsterType]: monster,
    [MTaskType.Gold]: to(GuideSoftType.BATTLE_RESOURCE),
    [MTaskType.Food]: food,
    [MTaskType.Wood]: wood,
    [MTaskType.BuildM]: mergeBuildings,
    [MTaskType.ArmsM]: mergeTroops,
    [MTaskType.HaveBuild]: own,
    [MTaskType.CollegeLevel]: studyRow,
    [MTaskType.MCUnlock]: toNextArea,
    [MTaskType.BuildUp]: raise,
  },
  [TaskLine.Daily]: {
    [DTaskType.MBuild]: build,
    [DTaskType.MArms]: train,
    [DTaskType.MonsterNum]: monster,
    [DTaskType.GoldNum]: to(GuideSoftType.BATTLE_RESOURCE),
    [DTaskType.GoldCount]: to(GuideSoftType.BATTLE_RESOURCE),
    [DTaskType.ResCount]: to(GuideSoftType.BATTLE_RESOURCE),
    [DTaskType.FoodNum]: food,
    [DTaskType.FoodCount]: food,
    [DTaskType.WoodNum]: wood,
    [DTaskType.WoodCount]: wood,
    [DTaskType.TaxNum]: tax,
    [DTaskType.ShopCount]: to(GuideSoftType.UPGRADE_BUILD, BuildType.GiftShop),
    [DTaskType.CircusTroupCount]: to(GuideSoftType.UPGRADE_BUILD, BuildType.GameHall),
  },
  [TaskLine.Story]: {
    1: own,
    2: monsterOfLevel,
    3: train,
    6: to(GuideSoftType.HERO_UPGRADE_LEV),
    7: gatherOf,
    9: mergeTroops,
    10: mergeTroops,
    11: build,
    12: toNextArea,
    14: monsterOfKind,
    15: gatherOf,
    16: train,
    29: to(GuideSoftType.HERO_SPECIAL_PUB),
    32: tax,
    33: mergeBuildings,
    34: raiseGround,
    35: studyRow,
    36: monster,
    37: to(GuideSoftType.HOSTOPAL),
    38: study((target) => target),
    48: to(GuideSoftType.UPGRADE_BUILD, BuildType.GameHall),
    49: to(GuideSoftType.WORLD_TALK),
  },
};

export const placeOfTask = (line: TaskLine, type: number, target: number): Place =>
  PLACES[line]?.[type]?.(target, type) ?? null;
