// What is written under the objects of the world: whose they are, and what happens there just now.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { MCData } from '#data/famousCities/MCData';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { ArrowType, MapObjType, MarchType, type MonsterStatus } from '#protocol/index';
import { buildInfoOf, buildPoints } from '../data/buildPoints';
import { CMapData } from '../data/CMapData';
import { objectTables } from '../data/objectTables';
import { ownCity } from '../data/ownCity';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';

const OWN_CITY = 20816;
const PEACE = 20755;
const WAR = 20756;
const NO_WAR = 55022;
const CAPTIVE_OF = 'world.captiveOf';
/** Kind of office. */
const MOCKING = 2;
const EMPEROR = 55020;
const NO_EMPEROR = 52007;
const HELD_BY = 20788;
const TAKEN_BY = 21703;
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

export const enum Tone {
  Plain = 0,
  Danger = 1,
  /** Offices of the court, and those that mock their holder. */
  Honour = 2,
  Shame = 3,
}

/** Below the name, smaller. */
export interface PlateLine {
  text: string;
  tone?: Tone;
}

export interface PlateText {
  name: string;
  owner: Owner;
  lines?: readonly PlateLine[];
  /** Of the alliance: its ground and its symbol. */
  emblem?: readonly [ground: number, symbol: number];
  /** Of a beast that all hunt. */
  life?: MonsterStatus;
}

const withTag = (tag: string, name: string): string => (tag && name ? LMgr.Targs(TAGGED, tag, name) : name);

function ownerOf(userId: number, gangId: number): Owner {
  if (userId > 0 && userId === App.P.getUserId()) return Owner.Player;
  if (gangId > 0 && gangId === ownCity.getBanner()) return Owner.Ally;
  return userId > 0 || gangId > 0 ? Owner.Other : Owner.Nobody;
}

type Write = (unit: WorldMapUnitData) => PlateText;

const ownName = ({ type, cfgID }: WorldMapUnitData): string => objectTables.getCfgTypeName(type, cfgID);

const emblemOf = ({ gangColor, gangFlag }: WorldMapUnitData) =>
  [Math.max(1, gangColor), Math.max(1, gangFlag)] as const;

/** Given at court, and worn while nobody fights for the throne. */
function officeOf(userID: number): PlateLine[] {
  const court = EmperorData.it();
  const office = court.emperorOpenActivity.isOpen ? null : court.getJobPlayerIdData(userID);
  const row = office && csvMgr.getDataById('EmperorCityPos', office.Pos);
  if (!row) return [];
  return [{ text: LMgr.TC(row.Name), tone: row.JobMaxType === MOCKING ? Tone.Shame : Tone.Honour }];
}

/** Seconds for which a city can't be moved, or the player's own is protected in a war. */
function heldFor({ userID, csCId, csCoverTime, fixedTime }: WorldMapUnitData): number {
  const isOwn = userID === App.P.getUserId();
  const covered = isOwn && csCId > 0 ? CGame.time.getLastSec(csCoverTime) : 0;
  return covered || CGame.time.getLastSec(fixedTime);
}

const city: Write = (unit) => {
  const { userID, userName, gangId, gangCode, masterInfo: captor } = unit;
  const owner = ownerOf(userID, gangId);
  const held = heldFor(unit);
  const lines: PlateLine[] = officeOf(userID);
  if (captor) {
    const name = withTag((captor.GId ?? 0) > 0 ? (captor.GCode ?? '') : '', captor.UName ?? '');
    lines.push({ text: LMgr.Targs(CAPTIVE_OF, name), tone: Tone.Danger });
  }
  if (held > 0) lines.push({ text: CGame.time.formatSec(held, true), tone: Tone.Danger });
  return { name: withTag(gangCode, owner === Owner.Player ? LMgr.TN(OWN_CITY) : userName), owner, lines };
};

/** Whoever has an army there. */
const holder: Write = ({ userID, userName, gangId, gangCode }) => ({
  name: userID > 0 ? withTag(gangCode, userName) : '',
  owner: ownerOf(userID, gangId),
});

const building: Write = (unit) => ({
  name: withTag(unit.gangCode, ownName(unit)),
  owner: ownerOf(0, unit.gangId),
  lines: stateOf(unit),
  emblem: emblemOf(unit),
});

function stateOf(unit: WorldMapUnitData): PlateLine[] {
  const info = buildInfoOf(unit);
  if (!info) return [];
  if ((info.Check ?? 0) > 0) {
    const left = CGame.time.formatSec(CGame.time.getLastSec(info.Check ?? 0));
    return [{ text: LMgr.Targs(GONE_IN, left), tone: Tone.Danger }];
  }
  const { speed } = buildPoints(info);
  if (speed !== 0)
    return [speed > 0 ? { text: LMgr.TN(GOES_UP) } : { text: LMgr.TN(FALLS), tone: Tone.Danger }];
  return (info.Arms ?? 0) > 0 ? [{ text: LMgr.TN(GUARDED) }] : [];
}

/** While alliances fight for the throne the colour tells who holds it; whose the capital is stands there at all times. */
const imperial: Write = (unit) => {
  const { isOpen, endTime } = EmperorData.it().emperorOpenActivity;
  const left = CGame.time.formatSec(CGame.time.getLastSec(endTime));
  const isCapital = unit.type === MapObjType.EmperorCity;
  const isHeld = (isOpen || isCapital) && unit.gangCode !== '';
  const emperor = isOpen ? null : EmperorData.it().isEmperorData();
  const lines: PlateLine[] = [];
  if (emperor && isCapital) lines.push({ text: LMgr.Targs(EMPEROR, emperor.UName), tone: Tone.Honour });
  else if (isCapital) lines.push({ text: LMgr.TN(NO_EMPEROR) });
  if (isHeld) lines.push({ text: withTag(unit.gangCode, unit.gangName) });
  if (isCapital && !EmperorData.it().getEmperorFunOpen()) lines.push({ text: LMgr.TN(NO_WAR) });
  else if (isOpen || (isCapital && endTime > 0))
    lines.push({ text: `${LMgr.TN(isOpen ? WAR : PEACE)} ${left}` });
  return {
    name: ownName(unit),
    owner: isOpen ? ownerOf(unit.occupyTime, unit.occupyGangId) : Owner.Nobody,
    lines,
    ...(isHeld && { emblem: emblemOf(unit) }),
  };
};

const famous: Write = (unit) => {
  const governor = MCData.it().getCityNowOwnerByID(unit.cfgID);
  const city = MCData.it().getCityInfoByID(unit.cfgID);
  const lines: PlateLine[] = [];
  if (governor?.UName) lines.push({ text: LMgr.Targs(HELD_BY, governor.GCode ?? '', governor.UName) });
  else if (city && city.gangID > 0) lines.push({ text: LMgr.Targs(TAKEN_BY, city.gangName) });
  if (MCData.it().IsBattleState() && city?.IsBattleState()) lines.push({ text: LMgr.TN(WAR) });
  return {
    name: ownName(unit),
    owner: ownerOf(0, governor?.GId || (city?.gangID ?? 0)),
    lines,
  };
};

/** Only while somebody digs there: the player, an ally, or another. */
const dig =
  (type: MarchType): Write =>
  (unit) => {
    const there = CMapData.it().getMarchByPosAllData(unit.xTile, unit.yTile, type, ArrowType.Stop);
    const owners = there.map(({ userID, gangID }) => ownerOf(userID, gangID));
    const owner = owners.includes(Owner.Player) ? Owner.Player : (owners.at(-1) ?? Owner.Nobody);
    const isShown = type === MarchType.Ruins ? owner === Owner.Player : owner !== Owner.Nobody;
    return { name: isShown ? ownName(unit) : '', owner };
  };

const beast: Write = (unit) => {
  const life = DragonComingData.it().getMonsterInfo(unit.objId);
  return { name: ownName(unit), owner: Owner.Nobody, ...(life && { life }) };
};

const KINDS: Partial<Record<MapObjType, Write>> = {
  [MapObjType.Player]: city,
  [MapObjType.Resource]: holder,
  [MapObjType.Camp]: holder,
  [MapObjType.DarkFortress]: holder,
  [MapObjType.GangResource]: (unit) => ({ name: ownName(unit), owner: ownerOf(0, unit.gangId) }),
  [MapObjType.DragonComing]: beast,
  [MapObjType.Ruins]: dig(MarchType.Ruins),
  [MapObjType.Treasure]: dig(MarchType.Treasure),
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
export const isCounted = (unit: WorldMapUnitData): boolean => {
  const write = KINDS[unit.type];
  return (
    write === building ||
    write === imperial ||
    (write === city && Math.max(unit.fixedTime, unit.csCoverTime) > 0)
  );
};
