// Marches over the world map as the planning window knows them.
import type { Enemies, Field, PlanKind } from '#battle/plan/PlanKind';
import { planKinds, roomIn } from '#battle/plan/planKinds';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { FightMgr } from '#data/battle/FightMgr';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { DragonComingMgr } from '#data/worldBoss/DragonComingMgr';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { worldObjects } from '#map/data/worldObjects';
import { MapMgr } from '#map/messages/MapMgr';
import { type BattleInfo, type GangMuster, MapObjType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import type { TextKey } from '#ui/bindings/texts';
import { type Check, checks, say } from './marchChecks';

/** The ruins won't be there long enough. */
const GONE_BEFORE = 52116;
/** The rally sets off before they are there. */
const TOO_LATE = 20569;
const GONE = 21322;
const isOpen = checks.isOpenTo(20716);
const isCaptive: Check = ({ masterInfo, userName }) =>
  (masterInfo?.UId ?? 0) > 0 || say('captive.title.3', playerText(userName));

/** Enemies' buildings, and those of allies who are attacked. */
const BUILDING_TITLES: { readonly [Type in MapObjType]?: TextKey } = {
  [MapObjType.GangLand]: 21232,
  [MapObjType.GangPagoda]: 21233,
};

type Send<More> = (x: number, y: number, info: BattleInfo, more: More, unit: WorldMapUnitData) => unknown;

interface Extras<More> {
  enemies?: (unit: WorldMapUnitData | null, more: More) => Enemies;
  /** Asks who is there already. */
  askRoom?: (unit: WorldMapUnitData) => void;
  /** What is gathered there. */
  field?: (unit: WorldMapUnitData) => Field;
  /** Asked again before the army goes. */
  stillOpen?: Check;
  /** The window stays until the server's answer closes it: what it sends is asked alone. */
  waits?: true;
}

/** The window knows the target by its id, or has its record: what allies fight for may stand far from here. */
const unitOf = (target: string | WorldMapUnitData): WorldMapUnitData | null =>
  typeof target === 'string'
    ? worldObjects.getWorldUnitByID(target)
    : (worldObjects.getWorldUnitByID(target.objId) ?? target);

function ifThere<T>(target: string | WorldMapUnitData, tell: (unit: WorldMapUnitData) => T): T | null {
  const unit = unitOf(target);
  return unit && tell(unit);
}

const toObject = <More = unknown>(
  title: TextKey,
  send: Send<More>,
  { enemies, askRoom, field, waits, stillOpen }: Extras<More> = {},
): PlanKind<string | WorldMapUnitData, More> => ({
  title,
  ...(enemies && { enemies: (target, more) => enemies(unitOf(target), more) }),
  ...(askRoom && { askRoom: (target) => ifThere(target, askRoom) }),
  ...(field && { field: (target) => ifThere(target, field) }),
  goal(target) {
    const unit = unitOf(target);
    return unit && { X: unit.xTile, Y: unit.yTile };
  },
  /** Much may have happened since the window opened. */
  send({ info }, target, more) {
    const unit = unitOf(target);
    if (!unit) say(GONE);
    if (!unit || !checks.hasSlot() || !(stillOpen?.(unit) ?? true)) return false;
    send(unit.xTile, unit.yTile, info, more, unit);
    return !waits;
  },
});

const attack: Send<unknown> = (x, y, info) => MapMgr.it().sendWorldAttack(x, y, info);
const toBuilding: Send<unknown> = (x, y, info) => UnionMgr.it().sendGangBuildHelp(x, y, info);
const toThrone = (title: TextKey, more: Extras<unknown> = {}): PlanKind<string | WorldMapUnitData> =>
  toObject(title, (x, y, info) => EmperorMgr.it().C2SEmperorCityGo(x, y, info), { ...more, waits: true });
/** Into a seat that allies hold, as far as it has room. */
const intoThrone = toThrone(20914, {
  askRoom: ({ xTile, yTile }) => EmperorMgr.it().C2SEmperorCityGoNum(xTile, yTile),
});
const rally = (title: TextKey) =>
  toObject<{ timeIndex: number }>(
    title,
    (x, y, info, { timeIndex }) => UnionMgr.it().C2SMusterStart(x, y, info, timeIndex),
    { stillOpen: isOpen },
  );

/** Armies gather in the leader's city; who comes too late stays behind. */
const joining: PlanKind<GangMuster> = {
  title: 20910,
  goal: ({ Obj }) => Obj?.LPos ?? null,
  /** Others may have joined since. */
  room: ({ Obj }) => roomIn(App.F.getObjMuster()[Obj?.Id ?? '']?.Obj ?? Obj ?? {}),
  doubt: ({ Obj }, march) => (CGame.time.getLastSec(Obj?.ETime ?? 0) > march ? 0 : TOO_LATE),
  send({ info }, { Obj }) {
    if (!Obj || !checks.hasSlot()) return false;
    UnionMgr.it().C2SMusterJoin(Obj.Id, info);
    return true;
  },
};

const bandits = (unit: WorldMapUnitData | null): Enemies =>
  listCell<readonly number[]>(csvMgr.getDataById('WorldMapMonster', unit?.cfgID ?? 0)?.Arms);

/** Where an army pitches its tents, or attacks those who have. */
const camp: PlanKind<{ x: number; y: number }> = {
  title: 20908,
  goal: ({ x, y }) => ({ X: x, Y: y }),
  send({ info }, { x, y }) {
    if (!checks.hasSlot()) return false;
    MapMgr.it().sendWMCamp(x, y, info);
    return true;
  },
};

Object.assign(planKinds, {
  [Kind.Type_5_WorldMonster]: toObject(20905, attack, { enemies: bandits, stillOpen: checks.hasStamina }),
  [Kind.Type_6_WorldReource]: toObject(20906, attack, {
    field: ({ cfgID, cityCastle, userID }) => ({
      type: csvMgr.getDataById('WorldMapResource', cfgID)?.Type ?? 0,
      left: cityCastle,
      isHeld: userID > 0 && userID !== App.P.getUserId(),
    }),
  }),
  [Kind.Type_8_WorldBattlePlayerCity]: toObject(20912, attack, { stillOpen: isOpen }),
  [Kind.Type_11_StartArmyGroup]: {
    ...rally(20910),
    /** To dig for a treasure, or to attack who digs there. */
    titleOf: (_, more?: { otherData?: number }) => (more?.otherData === 0 ? 53154 : 0),
  } satisfies PlanKind<unknown, never>,
  [Kind.Type_12_JoinArmyGroup]: joining,
  [Kind.TYPE_14_WorldCamp]: camp,
  [Kind.TYPE_15_MingChenSingleBattle]: toObject(20912, attack),
  [Kind.TYPE_17_WorldCityHelp]: toObject(
    20914,
    (x, y, info, _, { cfgID }) => MingChenMgr.it().sendCityGo(x, y, cfgID, info),
    { askRoom: ({ cfgID }) => MingChenMgr.it().sendQueryCityGoArmyNum(cfgID), waits: true },
  ),
  [Kind.TYPE_18_WorldRuins]: {
    ...toObject<{ timeIndex: number }>(
      20909,
      (x, y, info, { timeIndex }) => MapMgr.it().sendWorldRuinsWork(x, y, info, timeIndex),
      { waits: true },
    ),
    fault(target: string, { timeIndex }: { timeIndex: number }): number {
      const seconds = (Global.it().getRuinsTimes()[timeIndex] ?? 0) * 60;
      const goneAt = unitOf(target)?.clearTime ?? 0;
      // Some ruins stay until somebody has dug in them.
      return goneAt > 0 && seconds > CGame.time.getLastSec(goneAt) ? GONE_BEFORE : 0;
    },
  },
  [Kind.TYPE_19_WorldGangIron]: toObject(20911, (x, y, info) => UnionMgr.it().C2SWMGangIron(x, y, info), {
    field: ({ cfgID }) => ({
      type: csvMgr.getDataById('GangBuild', cfgID)?.SubType ?? 0,
      left: Number.POSITIVE_INFINITY,
    }),
  }),
  [Kind.TYPE_21_DarkFortressHelp]: toObject<Enemies>(
    52217,
    (x, y, info) => FightMgr.it().sendC2SWMDarkFortress(x, y, info),
    { enemies: (_, guards) => guards ?? [], waits: true },
  ),
  [Kind.TYPE_23_DragonComing]: toObject(
    20960,
    (x, y, info) => DragonComingMgr.it().sendBattleInfo(x, y, info),
    { waits: true },
  ),
  [Kind.TYPE_27_TeamTreasure]: toObject(53155, (x, y, info) => FightMgr.it().C2SWMTreasure(x, y, info), {
    waits: true,
  }),
  [Kind.TYPE_32_GangBuildHelp]: toObject(21180, toBuilding),
  [Kind.TYPE_33_GangBuildBattle]: {
    ...toObject(20912, toBuilding),
    titleOf: (target: string | WorldMapUnitData) => BUILDING_TITLES[unitOf(target)?.type ?? 0] ?? 0,
  },
  [Kind.TYPE_34_GangBuildGroup]: rally(20910),
  [Kind.TYPE_35_GangBuildJoinGroup]: joining,
  [Kind.TYPE_41_EmperorSingleBattle]: toThrone(20913),
  [Kind.TYPE_43_WorldCityHelp]: intoThrone,
  [Kind.TYPE_44_CaptureGangBattle]: toObject(
    21381,
    (x, y, info) => MapMgr.it().sendCaptureFightHelp(x, y, info),
    { stillOpen: isCaptive },
  ),
  [Kind.TYPE_45_EmperorTowersSingleBattle]: toThrone(55004),
  [Kind.TYPE_46_WorldCityHelp]: intoThrone,
});
