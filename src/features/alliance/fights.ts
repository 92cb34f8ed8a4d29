// A fight of the alliance as its list shows it: who is on which side, what is fought over, and how long it takes.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { guardOf } from '#data/famousCities/FamousCities';
import { MCData } from '#data/famousCities/MCData';
import { getPlayerHeadUrl } from '#data/items/names';
import { buildPoints } from '#map/data/buildPoints';
import { CMapData } from '#map/data/CMapData';
import {
  ArrowType,
  type GangBuildInfo,
  type GangMuster,
  MapObjType,
  type MarchData,
  MarchType,
  MusterType,
  type Point,
  type Time,
  type WorldMapData,
} from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import type { TextKey } from '#ui/bindings/texts';

/** "[{0}] {1} ({2})" */
const SIDE = 21224;
const NOBODY = 21230;
/** "{0} ({1})": whom bandits follow, and how many there are. */
const BAND = 20231;
const EMPTY_GROUND = 21234;
const ARRIVES = 21225;
const SETS_OFF = 21226;
const FALLS_TO_US = 21227;
const WE_LOSE_IT = 21228;

export interface Countdown {
  text: TextKey;
  /** 0: none. */
  end: Time;
}

export const marchesOf = (fight: GangMuster): { attack: MarchData[]; defence: MarchData[] } => ({
  attack: App.F.getMusterMarch(fight.Marches),
  defence: App.F.getMusterMarch(fight.DefMarches),
});

/** The player's alliance attacks. */
export function isOurs(fight: GangMuster): boolean {
  const [leader] = marchesOf(fight).attack;
  return leader !== undefined && leader.GangId === App.P.getGangId();
}

/** The player's own side, and the other one. */
export function sidesOf(fight: GangMuster): { own: MarchData[]; other: MarchData[] } {
  const { attack, defence } = marchesOf(fight);
  return isOurs(fight) ? { own: attack, other: defence } : { own: defence, other: attack };
}

const named = (tag: string | undefined, name: string): string => (tag ? LMgr.Targs(TAGGED, tag, name) : name);

const led = (tag: string | undefined, name: string, count: number | string): string =>
  tag ? LMgr.Targs(SIDE, tag, playerText(name), count) : name;

/** Who leads a side, and how many march with him. */
function sideText([first, ...others]: readonly MarchData[], most = 0): string {
  if (!first) return '';
  const count = 1 + others.length;
  return led(first.GangId > 0 ? first.GangCode : '', first.UName, most > 0 ? `${count}/${most}` : count);
}

/** Who has taken a famous city; until then its own hero guards it. */
function cityHolder(id: number): string {
  const city = MCData.it().getCityInfoByID(id);
  return city && city.gangID > 0 ? named(city.gangCode, city.gangName) : guardOf(id);
}

function bandText(id: number): string {
  const row = csvMgr.getDataById('WorldMapMonster', id);
  const count = App.U.getWorldMonsterTotalArms(id);
  return row && count ? LMgr.Targs(BAND, LMgr.TC(row.Name), count) : '';
}

/** Who lives where the fight is, camps there, or holds it without an army that we know of. */
function holderText(fight: GangMuster): string {
  const { Tar } = fight;
  if (!Tar) return '';
  if (Tar.Type === MapObjType.Player) return led(Tar.Gang?.Code, Tar.Name ?? '', 1);
  if (isMonster(Tar)) return bandText(Tar.CId);
  if (marchesOf(fight).defence.length > 0) return '';
  if (Tar.Type === MapObjType.FamousCity) return cityHolder(Tar.CId);
  return Tar.UId ? named(Tar.Gang?.Code, Tar.Name ?? '') : '';
}

/** What stands above the armies of both sides. */
export function sideTexts(fight: GangMuster): { own: string; other: string } {
  const { own, other } = sidesOf(fight);
  const holder = holderText(fight);
  const [left, right] = isOurs(fight)
    ? [sideText(own, fight.Obj?.XNum), holder || sideText(other)]
    : [holder || sideText(own), sideText(other, fight.Obj?.XNum)];
  return { own: left || LMgr.TN(NOBODY), other: right || LMgr.TN(NOBODY) };
}

/** Held by whoever is there: armies that wait there fight for it together. */
const HELD: readonly MapObjType[] = [
  ...[MapObjType.GangLand, MapObjType.GangPagoda],
  ...[MapObjType.EmperorCity, MapObjType.EmperorCityTa, MapObjType.FamousCity],
];

/** One army marches at one ruler or place: they face each other. */
export function isDuel({ Obj, Tar, Marches, DefMarches }: GangMuster): boolean {
  const [leader] = App.F.getMusterMarch(Marches);
  const isHeld = Tar !== undefined && HELD.includes(Tar.Type) && leader?.Arrow === ArrowType.Stop;
  return leader !== undefined && !Obj && !isHeld && App.F.getMusterMarch(DefMarches).length <= 1;
}

// ---- the target --------------------------------------------------------------------------------------------------

export const isMonster = ({ Type }: WorldMapData): boolean =>
  Type === MapObjType.Monster || Type === MapObjType.DragonComing;

export interface Target {
  name: string;
  picture: string;
  isPlayer: boolean;
  /** Of a ruler. */
  level: number;
  place: Point;
}

const buildingOf = ({ Gang }: WorldMapData): GangBuildInfo | undefined =>
  (Gang?.Land ?? Gang?.Pagoda ?? Gang?.Iron ?? Gang?.Bag)?.BuildInfo;

const BUILDINGS: readonly MapObjType[] = [
  ...[MapObjType.GangLand, MapObjType.GangPagoda, MapObjType.GangIron, MapObjType.GangBag],
];

function pictureOf(target: WorldMapData): string {
  const row = BUILDINGS.includes(target.Type) ? csvMgr.getDataById('GangBuild', target.CId) : null;
  if (!row) return CMapData.it().getResURL(target.Type, target.CId);
  return ConstUI.getWorldResourceResPath(buildingOf(target)?.BGood ? row.FResId : row.BResId);
}

export function targetOf({ Tar, Pos, Obj }: GangMuster): Target {
  if (!Tar)
    return { name: LMgr.TN(EMPTY_GROUND), picture: '', isPlayer: false, level: 0, place: Obj?.Pos ?? Pos };
  const isPlayer = Tar.Type === MapObjType.Player;
  return {
    isPlayer,
    name: isPlayer ? named(Tar.Gang?.Code, Tar.Name ?? '') : CMapData.it().getCfgTypeName(Tar.Type, Tar.CId),
    picture: isPlayer ? getPlayerHeadUrl(Tar.Head ?? '') : pictureOf(Tar),
    level: isPlayer ? (Tar.Lv ?? 0) : 0,
    place: Tar.Pos,
  };
}

/** Left or right. */
export type Side = 0 | 1;

/** Who faces whom in a duel: the player's side stands on the left. */
export function opponents(fight: GangMuster): readonly [Target, Target] {
  const target = targetOf(fight);
  const [leader] = marchesOf(fight).attack;
  if (!leader) return [target, target];
  const attacker: Target = {
    name: named(leader.GangId > 0 ? leader.GangCode : '', leader.UName),
    picture: getPlayerHeadUrl(leader.UHead),
    isPlayer: true,
    level: leader.ULv,
    place: leader.UPos ?? leader.Sta,
  };
  return isOurs(fight) ? [attacker, target] : [target, attacker];
}

export const isOwnCity = ({ Tar }: GangMuster): boolean =>
  Tar?.Type === MapObjType.Player && Tar.UId === App.P.getUserId();

// ---- the clock ---------------------------------------------------------------------------------------------------

/** Until the building falls, if it's being torn down; else until the first army arrives or sets off. */
export function countdownOf(fight: GangMuster): Countdown {
  const info = fight.Tar && buildingOf(fight.Tar);
  if (info && info.Do < 0) {
    const { now, most, left } = buildPoints(info);
    const text = isOurs(fight) ? FALLS_TO_US : WE_LOSE_IT;
    return { text, end: now < most ? CGame.time.serverTime + left : 0 };
  }
  const [leader] = marchesOf(fight).attack;
  const waits = leader?.Arrow === ArrowType.Muster || leader?.Arrow === ArrowType.Stop;
  const isGathering = leader?.Type === MarchType.Muster && waits;
  return { text: isGathering ? SETS_OFF : ARRIVES, end: App.U.getMarchLastSec(leader) };
}

export const hasSetOff = ({ Obj }: GangMuster): boolean => Obj?.State === MusterType.Go;
