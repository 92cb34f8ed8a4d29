// What stores and windows hand each other: entries of lists, tabs, placements. Records with rules of their own stand in
// `data/records/`, rows of tables beside the stores that read them.
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { ItemPair } from '#protocol/common';
import type { PVPBattleInfo } from '#protocol/records/battle';
import type { PVPMailReportArm, PVPMailReportInfo } from '#protocol/records/mail';
import type { ArrowType, MarchCollect, MarchType } from '#protocol/records/world';
import type { WPlaceType } from './cdef/world';
import type { WorldCityArmyViewType } from './map';

// ---- lists and tabs --------------------------------------------------------------------------------------------------

export interface TabData {
  tabName: string;
  tabType: number;
  hideRed?: boolean;
  redType?: number;
  redNum?: number;
  data?: unknown;
}

/** A line of the power window. */
export interface PowerIRData {
  name: string;
  value: string;
}

export interface HUDMoreMenuInfo {
  type: number;
  name: string;
  isDisabled: boolean;
}

/** A cell of a tree of talents: the shape of its lines, and the talent that stands there (0: none). */
export interface PCollegeCellData {
  nLineModel: number;
  nCType: number;
}

// ---- city and world --------------------------------------------------------------------------------------------------

/** A kind of building that the player can put up. */
export interface HCInfo {
  cfgID: number;
  buildType: number;
  isUnlocked: boolean;
}

/** Troops of one kind. */
export interface MArmyInfo {
  armyID: number;
  total: number;
  /** Marching. */
  work: number;
  hospital: number;
  free: number;
}

export interface MArmyCountInfo {
  total: MArmyInfo;
  /** Infantry, cavalry, ranged. */
  armyType: [MArmyInfo, MArmyInfo, MArmyInfo];
  dicArms: Record<number, MArmyInfo>;
}

/** What changed when a unit of the city was updated. */
export interface CMapUnitState {
  objectId: string;
  isAddExp: boolean;
  /** Troops came back from the hospital. */
  isSafeModel: boolean;
  isComplete: boolean;
  isNew: boolean;
}

/** A tile that something would cover, and whether it's free. */
export interface CMapDot {
  xTile: number;
  yTile: number;
  isSuccess: boolean;
}

/** A place of the world map that the player keeps. */
export interface TFData {
  id: string;
  /** 0 to 2: the page that lists it. */
  type: number;
  posX: number;
  posY: number;
  /** Of what stood there; 0 is unknown. */
  serverId: number;
  /** What stood there; null on free ground. */
  mapData: WorldMapUnitData | null;
  isSelected: boolean;
}

/** A line of the army list of a world city: a title, or a march by its id. */
export interface WorldCityArmyViewData {
  viewType: WorldCityArmyViewType;
  strData: string;
}

/** Something that the player is placing on the world map. */
export interface WPlaceData {
  xTile: number;
  yTile: number;
  type: WPlaceType;
  cfgId: number;
  unitId: string;
}

export interface UnionBuildUnitData {
  cfgId: number;
  xTile: number;
  yTile: number;
  objId: string;
  isSelected: boolean;
}

// ---- heroes, teams, games --------------------------------------------------------------------------------------------

export interface HeroSkillLearnData {
  itemCfgID: number;
  skillType: number;
}

/** A place for a saved team. */
export interface FightTeamData {
  cfgID: number;
  /** It may be used. */
  isLocked: boolean;
  hasData: boolean;
}

export interface MiniGameResultData {
  gameID: number;
  score: number;
  /** Best score before. */
  log: number;
  exData: number;
  awards: readonly ItemPair[];
}

/** One page of the hero catalogue: what the player has of it. */
export interface HeroTJTypeData {
  typeIndex: number;
  heroData: { heroId: number; lv: number; starNum: number }[];
  isBuy: boolean;
  getStarNum: number;
  maxStarNum: number;
  getHeroNum: number;
  maxHeroNum: number;
  redState: boolean;
  redNum: number;
}

/** One kind of troops of one side, in the report of a battle. */
export interface VMailArmData {
  userInfo: PVPMailReportInfo;
  armInfo: PVPMailReportArm;
}

// ---- shops and chance ------------------------------------------------------------------------------------------------

/** A slot of the time-limited shop. */
export interface TimeLimitedShopData {
  index: number;
  shopCfgID: number;
  /** Bought. */
  isSell: boolean;
}

/** Buying what is missing of a cost. */
export interface EasyBuyData {
  /** 1 a building, 2 a research; `cfgID` is its row, `index` the place in its costs. */
  type: 1 | 2;
  cfgID: number;
  index: number;
  num: number;
  eMoney: number;
}

/** One of several that chance picks, by weight. */
export interface RandomData {
  id: number;
  rate: number;
}

/** What windows ask of one of the player's marches. */
export interface OwnMarch {
  readonly objID: string;
  readonly type: MarchType;
  readonly arrow: ArrowType;
  /** Its troops are known. */
  readonly isFullInfo: boolean;
  /** The leader's march of its rally. */
  readonly teamMasterMarchID: string;
  /** 1: brings something to the alliance's warehouse. */
  readonly gangBagT: number;
  readonly battleInfo: PVPBattleInfo | null;
  /** What it gathers where it stands. */
  readonly collectInfo: MarchCollect | null;
}
