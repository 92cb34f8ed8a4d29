// Where a task is done, by its line and type: the soft guide that leads there, and what that guide is about.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { cityAreas } from '#map/data/cityAreas';
import { cityArmies } from '#map/data/cityArmies';
import { cityBuildings } from '#map/data/cityBuildings';
import { newBuildings } from '#map/data/newBuildings';
import { ownCity } from '#map/data/ownCity';
import { BuildType, CollectType, DTaskType, MTaskType } from '#protocol/index';
import { WorldMonsterType } from '#types/cdef/index';
import { FunOpenType } from '#types/features';
import { GuideSoftType } from '#types/guide';
import type { TextKey } from '#ui/bindings/texts';
import { isMatchFor, wayToStrength } from './nextBattle';

/** Lines of tasks. */
export const enum TaskLine {
  Main = 1,
  Daily = 2,
  /** Of the story and the road: their types have numbers only. */
  Story = 3,
  Weekly = 4,
}

/** Null: there is no way, or the player has been told why not yet. `why` he is led elsewhere first is a text. */
export type Place = readonly [node: GuideSoftType, about: number, why?: TextKey] | null;
type Finder = (target: number, type: number) => Place;

const NEEDS_CITY_LEVEL = 20841;
const FOOD = 20613;
const WOOD = 20612;
const IRON = 20614;
const NO_ACADEMY = 20724;
const NO_TAX_HALL = 20848;
const CLOSED = 20557;
const IN_MIST = 'guide.inMist';
const NO_WAY = 'guide.noWay';
const TOO_WEAK = 'guide.tooWeak';

const GROUNDS = [BuildType.InfantryGround, BuildType.CavalryGround, BuildType.ArcherGround];

const refuse = (text: TextKey, ...args: (string | number)[]): null => {
  tell(text, ...args);
  return null;
};

/** Where a feature is needed the player hears what opens it. */
const whenOpen =
  (feature: FunOpenType, find: Finder): Finder =>
  (target, type) =>
    FunOpen.it().IsFunOpen(feature, true, true) ? find(target, type) : null;

const to =
  (node: GuideSoftType): Finder =>
  () => [node, 0];

// ---- buildings ---------------------------------------------------------------------------------------------------------

/** A building may be asked for by its row or by its type. */
function typeOf(target: number): BuildType {
  const type = cityBuildings.getBuildTypeByID(target);
  return type < 0 ? target : type;
}

/** The battle that holds an area and what it takes to win it, or the next area in the mist. */
function toNextArea(): Place {
  const battle = App.P.getChapterData().IsHasDuplicate() ? cityAreas.getFirstDuplicateIndex() : 0;
  if (battle <= 0) return [GuideSoftType.UNLOCK_TILE, cityAreas.getFirstNearUnlockIndex()];
  return isMatchFor(battle) ? [GuideSoftType.DUPLICATE, battle] : [...wayToStrength(), TOO_WEAK];
}

/** To the list of buildings, or through the mist under which it lies. */
function toNew(type: BuildType): Place {
  if (newBuildings.isOffered(type)) {
    const isOpen = newBuildings.getFunOpenData(type)?.IsOpen(true, true) ?? true;
    return isOpen ? [GuideSoftType.CREATE_BUILD, type] : null;
  }
  if (!cityAreas.IsBuildInChapter(type)) return refuse(CLOSED);
  tell(IN_MIST, LMgr.TC(csvMgr.getDataBy('Build', { Type: type, Level: 1 })?.Name ?? ''));
  return toNextArea();
}

/** What is done at a building leads to what brings it while there's none. */
const at = (type: BuildType, node: GuideSoftType): Place =>
  cityBuildings.isHasBuildBuilding(type) ? [node, type] : toNew(type);

const atThe =
  (type: BuildType, node: GuideSoftType): Finder =>
  () =>
    at(type, node);

const build: Finder = (target) => toNew(typeOf(target));

const raise: Finder = (target) => at(typeOf(target), GuideSoftType.UPGRADE_BUILD);

const raiseGround: Finder = (target) =>
  raise(GROUNDS.map((type) => cityBuildings.getBuildID(type)).find((row) => row > 0) ?? target, 0);

/** Houses grow by merging two: those below the level that is asked for. */
const own: Finder = (target, type) => {
  if (typeOf(target) !== BuildType.House) return raise(target, type);
  const pair = cityBuildings.getPairBelow(target);
  return pair > 0 ? [GuideSoftType.GROUP_BUILD, pair] : build(target, type);
};

const mergeBuildings: Finder = (target, type) => {
  const group = cityBuildings.getGroupBuildByType(target, 2);
  return group > 0 ? [GuideSoftType.GROUP_BUILD, group] : build(target, type);
};

// ---- troops ------------------------------------------------------------------------------------------------------------

const armyTypeOf = (target: number): number =>
  target < 10 ? target : (csvMgr.getDataById('Arms', target)?.Type ?? 0);

const train: Finder = (target) => at(BuildType.InfantryCamp + armyTypeOf(target), GuideSoftType.CREATE_ARMY);

const mergeTroops: Finder = (target, type) => {
  const group = cityArmies.getGroupArmyByType(target);
  return group > 0 ? [GuideSoftType.GROUP_ARMY, group] : train(target, type);
};

// ---- the world ---------------------------------------------------------------------------------------------------------

const inWorld = (find: Finder): Finder => whenOpen(FunOpenType.TYPE_1006, find);

const anyResource = inWorld(to(GuideSoftType.BATTLE_RESOURCE));

/** The search opens with what the task asks for. */
function seek(type: number): Place {
  ownCity.searchData.saveResourceType = type;
  return anyResource(0, 0);
}

/** Gathering opens with the level of the palace. */
function gather(type: number, name: string): Place {
  const needed = Global.it().getResourceUnlockLev(type);
  return App.P.getMainCityLev() < needed ? refuse(NEEDS_CITY_LEVEL, needed, name) : seek(type);
}

const gatherOf: Finder = (target) => {
  const row = csvMgr.getCsvData('WorldMapResource')?.[target];
  return row ? gather(row.Type, LMgr.TC(row.Name)) : anyResource(0, 0);
};

const gold: Finder = () => seek(CollectType.Gold);
const food: Finder = () => gather(CollectType.Food, LMgr.TN(FOOD));
const wood: Finder = () => gather(CollectType.Wood, LMgr.TN(WOOD));
const iron: Finder = () => gather(CollectType.Iron, LMgr.TN(IRON));
const monster = inWorld(to(GuideSoftType.BATTLE_MONSTER));

/** The search opens at the level that the task asks for, as soon as it's in reach. */
const monsterOfLevel: Finder = (target, type) => {
  const search = ownCity.searchData;
  if (target > 0 && target <= search.maxBattleMonsterLev + 1) search.saveMonsterLev = target;
  return monster(target, type);
};

const boss = inWorld(to(GuideSoftType.BATTLE_MONSTER_EX));
const monsterOfKind: Finder = (target, type) =>
  (target === WorldMonsterType.TYPE_4 ? boss : monster)(target, type);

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

const recruit = atThe(BuildType.HeroPub, GuideSoftType.HERO_SPECIAL_PUB);
const heal = atThe(BuildType.Hospital, GuideSoftType.HOSTOPAL);
const shop = atThe(BuildType.GiftShop, GuideSoftType.UPGRADE_BUILD);
const games = atThe(BuildType.GameHall, GuideSoftType.UPGRADE_BUILD);
const speak = whenOpen(FunOpenType.TYPE_1039, to(GuideSoftType.WORLD_TALK));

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
    [MTaskType.Gold]: gold,
    [MTaskType.Food]: food,
    [MTaskType.Wood]: wood,
    [MTaskType.BuildM]: mergeBuildings,
    [MTaskType.ArmsM]: mergeTroops,
    [MTaskType.HaveBuild]: own,
    [MTaskType.CollegeLevel]: studyRow,
    [MTaskType.MCUnlock]: toNextArea,
    [MTaskType.BuildUp]: raise,
    [MTaskType.HospitalNum]: heal,
    [MTaskType.HeroGetNum]: recruit,
  },
  [TaskLine.Daily]: {
    [DTaskType.MBuild]: build,
    [DTaskType.MArms]: train,
    [DTaskType.MonsterNum]: monster,
    [DTaskType.GoldNum]: gold,
    [DTaskType.GoldCount]: gold,
    [DTaskType.ResCount]: anyResource,
    [DTaskType.FoodNum]: food,
    [DTaskType.FoodCount]: food,
    [DTaskType.WoodNum]: wood,
    [DTaskType.WoodCount]: wood,
    [DTaskType.IronNum]: iron,
    [DTaskType.IronCount]: iron,
    [DTaskType.TaxNum]: tax,
    [DTaskType.ShopCount]: shop,
    [DTaskType.CircusTroupCount]: games,
    [DTaskType.WorldChat]: speak,
    [DTaskType.HeroGJGet]: recruit,
    [DTaskType.HospitalNum]: heal,
    [DTaskType.College]: studyRow,
  },
  [TaskLine.Story]: {
    1: own,
    2: monsterOfLevel,
    3: train,
    6: whenOpen(FunOpenType.TYPE_1003, to(GuideSoftType.HERO_UPGRADE_LEV)),
    7: gatherOf,
    9: mergeTroops,
    10: mergeTroops,
    11: build,
    12: toNextArea,
    14: monsterOfKind,
    15: gatherOf,
    16: train,
    29: recruit,
    32: tax,
    33: mergeBuildings,
    34: raiseGround,
    35: studyRow,
    36: monster,
    37: heal,
    38: study((target) => target),
    48: games,
    49: speak,
  },
};

/** Nobody taps in vain: where no way is known, the player hears that he needs none. */
export function placeOfTask(line: TaskLine, type: number, target: number): Place {
  const find = PLACES[line]?.[type];
  return find ? find(target, type) : refuse(NO_WAY);
}
