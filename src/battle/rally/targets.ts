// What the player is told of the place that he calls a rally to, or sends an army to dig at.
import { App } from '#core/hub/App';
import { ALLIANCE_IS, POWER_IS, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { guardOf } from '#data/famousCities/FamousCities';
import { MCData } from '#data/famousCities/MCData';
import { getPlayerHeadUrl } from '#data/items/names';
import { objectTables } from '#map/data/objectTables';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapObjType } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

const NONE = 20564;
const HELD_BY = 20792;
const NOBODY = 20780;
const TREASURE_LOST_IN = 53144;
const HELD_FOR = 20793;
const RUINS_GONE_IN = 20867;

export interface TargetCard {
  name: string;
  /** Of a player: his head in place of a picture. */
  head?: string;
  level?: number;
  state?: string;
  /** Server's time of what happens next, s, and the text that counts down to it. */
  until?: number;
  countdown?: TextKey;
  /** The player's rally setting counts for it. */
  isMonster?: boolean;
  /** It moves. */
  isBeast?: boolean;
}

type Describe = (unit: WorldMapUnitData) => Partial<TargetCard>;

const allianceOf = ({ gangName }: WorldMapUnitData): string =>
  LMgr.Targs(ALLIANCE_IS, gangName || LMgr.TN(NONE));

const holder = (tag: string, name: string): string =>
  name ? LMgr.Targs(HELD_BY, LMgr.Targs(TAGGED, tag, name)) : LMgr.TN(NOBODY);

const monster: Describe = (unit) => ({
  state: LMgr.Targs(POWER_IS, CMath.numToString(unit.getForce())),
  isMonster: true,
});
const building: Describe = (unit) => ({ state: allianceOf(unit) });
const throne: Describe = ({ gangCode, userName, clearTime }) => ({
  state: holder(gangCode, userName),
  until: clearTime,
  countdown: HELD_FOR,
});

const KINDS: { readonly [Type in MapObjType]?: Describe } = {
  [MapObjType.Player]: (unit) => ({
    name: unit.userName,
    head: getPlayerHeadUrl(unit.faceUrl),
    level: unit.userLev,
    state: allianceOf(unit),
  }),
  [MapObjType.Monster]: monster,
  [MapObjType.DragonComing]: () => ({ isMonster: true, isBeast: true }),
  [MapObjType.GangLand]: building,
  [MapObjType.GangPagoda]: building,
  [MapObjType.Treasure]: ({ objId }) => ({
    until: App.F.getTeamTreasureListData()[objId]?.ETime ?? 0,
    countdown: TREASURE_LOST_IN,
  }),
  [MapObjType.FamousCity]: ({ cfgID, gangCode, userName }) => {
    const city = MCData.it().getCityInfoByID(cfgID);
    const name = city?.userName ?? userName;
    const guard = city?.hasDefPlayer ? guardOf(cfgID) : '';
    return {
      state: !name && guard ? LMgr.Targs(HELD_BY, guard) : holder(city?.gangCode ?? gangCode, name),
      until: city?.battleTime ?? 0,
      countdown: HELD_FOR,
    };
  },
  [MapObjType.EmperorCity]: throne,
  [MapObjType.EmperorCityTa]: throne,
  [MapObjType.Ruins]: ({ clearTime }) => ({ until: clearTime, countdown: RUINS_GONE_IN }),
};

export const describeTarget = (unit: WorldMapUnitData): TargetCard => ({
  name: objectTables.getCfgTypeName(unit.type, unit.cfgID),
  ...KINDS[unit.type]?.(unit),
});
