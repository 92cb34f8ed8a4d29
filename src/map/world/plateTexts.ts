// What is written under the objects of the world: whose they are, and what happens there just now.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { MCData } from '#data/famousCity/MCData';
import { MapObjType } from '#protocol/index';
import { buildInfoOf, buildPoints } from '../data/buildPoints';
import { objectTables } from '../data/objectTables';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';

const OWN_CITY = 20816;
const WITH_TAG = 20643;
const WAR_ENDS = 20783;
const WAR = 20756;
const EMPEROR = 55020;
const HELD_BY = 20788;
const GOES_UP = 21184;
const FALLS = 21185;
const GUARDED = 21186;
const GONE_IN = 21204;

export const enum Owner {
  Nobody = 0,
  Player = 1,
  Ally = 2,
  Other = 3,
}

export interface PlateText {
  name: string;
  /** Below the name, smaller. */
  news?: string;
  owner: Owner;
}

const withTag = (tag: string, name: string): string => (tag && name ? LMgr.Targs(WITH_TAG, tag, name) : name);

function ownerOf(userId: number, gangId: number): Owner {
  if (userId > 0 && userId === App.P.getUserId()) return Owner.Player;
  if (gangId > 0 && gangId === App.P.getGangId()) return Owner.Ally;
  return userId > 0 || gangId > 0 ? Owner.Other : Owner.Nobody;
}

type Write = (unit: WorldMapUnitData) => PlateText;

const ownName = ({ type, cfgID }: WorldMapUnitData): string => objectTables.getCfgTypeName(type, cfgID);

const city: Write = ({ userID, userName, gangId, gangCode }) => {
  const owner = ownerOf(userID, gangId);
  return { name: withTag(gangCode, owner === Owner.Player ? LMgr.TN(OWN_CITY) : userName), owner };
};

/** Whoever has an army there. */
const holder: Write = ({ userID, userName, gangId, gangCode }) => ({
  name: userID > 0 ? withTag(gangCode, userName) : '',
  owner: ownerOf(userID, gangId),
});

const building: Write = (unit) => ({
  name: withTag(unit.gangCode, ownName(unit)),
  news: stateOf(unit),
  owner: ownerOf(0, unit.gangId),
});

function stateOf(unit: WorldMapUnitData): string {
  const info = buildInfoOf(unit);
  if (!info) return '';
  if ((info.Check ?? 0) > 0) {
    const left = CGame.time.formatSec(CGame.time.getLastSec(info.Check ?? 0));
    return LMgr.Targs(GONE_IN, left);
  }
  const { speed } = buildPoints(info);
  if (speed !== 0) return LMgr.TN(speed > 0 ? GOES_UP : FALLS);
  return (info.Arms ?? 0) > 0 ? LMgr.TN(GUARDED) : '';
}

/** While alliances fight for the throne the colour tells who holds it. */
const imperial: Write = (unit) => {
  const { isOpen, endTime } = EmperorData.it().emperorOpenActivity;
  const left = CGame.time.formatSec(CGame.time.getLastSec(endTime));
  const emperor = unit.type === MapObjType.EmperorCity ? EmperorData.it().isEmperorData() : null;
  return {
    name: ownName(unit),
    news: isOpen ? LMgr.Targs(WAR_ENDS, left) : emperor ? LMgr.Targs(EMPEROR, emperor.UName) : '',
    owner: isOpen ? ownerOf(unit.occupyTime, unit.occupyGangId) : Owner.Nobody,
  };
};

const famous: Write = (unit) => {
  const owner = MCData.it().getCityNowOwnerByID(unit.cfgID);
  const isWar = MCData.it().IsBattleState() && MCData.it().getCityInfoByID(unit.cfgID)?.IsBattleState();
  const news = owner?.UName ? LMgr.Targs(HELD_BY, owner.GCode ?? '', owner.UName) : '';
  return {
    name: ownName(unit),
    news: isWar ? LMgr.TN(WAR) : news,
    owner: ownerOf(0, owner?.GId ?? unit.gangId),
  };
};

const KINDS: Partial<Record<MapObjType, Write>> = {
  [MapObjType.Player]: city,
  [MapObjType.Resource]: holder,
  [MapObjType.Camp]: holder,
  [MapObjType.DarkFortress]: holder,
  [MapObjType.GangResource]: (unit) => ({ name: ownName(unit), owner: ownerOf(0, unit.gangId) }),
  [MapObjType.DragonComing]: (unit) => ({ name: ownName(unit), owner: Owner.Nobody }),
  [MapObjType.GangLand]: building,
  [MapObjType.GangPagoda]: building,
  [MapObjType.GangIron]: building,
  [MapObjType.GangBag]: building,
  [MapObjType.FamousCity]: famous,
  [MapObjType.EmperorCity]: imperial,
  [MapObjType.EmperorCityTa]: imperial,
};

const NOTHING: PlateText = { name: '', owner: Owner.Nobody };

export const plateOf = (unit: WorldMapUnitData): PlateText => KINDS[unit.type]?.(unit) ?? NOTHING;

/** What time changes, without a word from the server. */
export const isCounted = ({ type }: WorldMapUnitData): boolean =>
  KINDS[type] === building || KINDS[type] === imperial;
