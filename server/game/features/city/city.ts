// The board of the city: building, moving, joining, repairing and raising what stands on it.
import type { Point } from '#protocol/common';
import { ArmState, BuildType, type MainCityObj } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { kinds, rowOf } from '../../../../content/city/buildings';
import type { Answers, Push } from '../../answers';
import { addUnit, roomIn, sizeOf, unitsOf } from '../../city/board';
import { bedWounded } from '../../city/healing';
import { payAnyhow } from '../../city/missing';
import { hasResearched } from '../../city/research';
import { type Building, building, research, troops } from '../../city/rows';
import { countAttributes, countPower, learn, raiseCity } from '../../city/standing';
import { settleIn } from '../../city/start';
import { openCamp } from '../../city/supply';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';

const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];
/** Kinds of which there may be several. */
const MANY = { [BuildType.House]: Number.POSITIVE_INFINITY, [BuildType.Prison]: 3 } as Record<number, number>;
const EXPERIENCE = { build: 15, upgrade: 40, merge: 5, repair: 30 };

const typeOf = ({ Type, CId }: MainCityObj): BuildType | undefined =>
  Type === MapObjType.Build ? building(CId)?.Type : undefined;

const countOf = (player: Player, type: BuildType): number =>
  Object.values(unitsOf(player)).filter((unit) => typeOf(unit) === type).length;

/** What follows from a building that has come, grown or been repaired. */
export function settle(player: Player, { Type, Value, Level }: Building, push: Push): void {
  if (CAMPS.includes(Type)) {
    openCamp(player, Type, Value);
    push('S2C_ArmVal', { ArmVal: player.user.ArmVal });
  }
  if (Type === BuildType.MainCity) raiseCity(player, Level, push);
  countAttributes(player, push);
  countPower(player, push);
  if (Type === BuildType.Hospital) bedWounded(player, push);
}

/** Research lets new houses begin higher. */
const newRow = ({ user }: Player, type: BuildType): number =>
  (type === BuildType.House && user.Build.List?.[type]?.CId) || rowOf(type, 1);

/** Why a player may not build one, or nothing. */
function mayBuild(player: Player, type: BuildType, count: number): boolean {
  const kind = kinds.find((one) => one.type === type);
  if (!kind?.from || player.user.IdentityLv < kind.from) return false;
  if (player.user.MainLv < (kind.feature?.city ?? 0)) return false;
  if (type === BuildType.BeastAltar && player.user.GodBeast.Lock !== 1) return false;
  return countOf(player, type) + count <= (MANY[type] ?? 1);
}

/** Fits each place and takes it at once, so that two don't share one. */
function build(player: Player, type: BuildType, places: readonly Point[]): MainCityObj[] | undefined {
  const CId = newRow(player, type);
  const added: MainCityObj[] = [];
  for (const Pos of places) {
    const unit = { Type: MapObjType.Build, CId, Pos, Time: now() };
    if (!roomIn(player)(Pos, sizeOf(unit))) {
      for (const { Id } of added) delete unitsOf(player)[Id];
      return undefined;
    }
    added.push(addUnit(player, unit));
  }
  return added;
}

// Joining -------------------------------------------------------------------------------------------------

/** `most` at once: who leaves them standing has the next when there's room. */
const CRATES = { every: 6, most: 6, look: 1001 };

/** The highest level that research allows to join to. */
function limitOf({ user }: Player, unit: MainCityObj): number {
  const line = unit.Type === MapObjType.Build ? 5 : 2 + (troops(unit.CId)?.Type ?? 0);
  return research(user.College.List?.[line]?.CId ?? 0)?.Value ?? 0;
}

function joinedRow(player: Player, units: readonly MainCityObj[]): number {
  const [first] = units;
  if (!first || units.length < 2 || new Set(units.map(({ Id }) => Id)).size < units.length) return 0;
  const isAlike = units.every(
    (unit) =>
      unit.Type === first.Type &&
      unit.CId === first.CId &&
      unit.State === 0 &&
      unit.ArmState === ArmState.Standby,
  );
  const canJoin = first.Type === MapObjType.Arm || typeOf(first) === BuildType.House;
  const row = first.Type === MapObjType.Arm ? troops(first.CId) : building(first.CId);
  return isAlike && canJoin && row && row.Level < limitOf(player, first) ? row.NextId : 0;
}

/** Every so often soldiers who join bring a box along. */
function bringBox(player: Player, place: Point | undefined): MainCityObj[] {
  const boxes = kept(player, 'boxes', () => ({ joined: 0 }));
  const standing = Object.values(unitsOf(player)).filter(({ Type }) => Type === MapObjType.MapBox).length;
  if (!place || ++boxes.joined < CRATES.every || standing >= CRATES.most) return [];
  boxes.joined = 0;
  return [addUnit(player, { Type: MapObjType.MapBox, CId: CRATES.look, Pos: place })];
}

const isSame = (a: Point, b: Point): boolean => a.X === b.X && a.Y === b.Y;

// Boxes ---------------------------------------------------------------------------------------------------

/** What boxes hold, in turn. */
const BOXES: readonly (readonly [item: number, amount: number])[] = [
  [ItemId.Wood, 1500],
  [ItemId.Food, 2000],
  [ItemId.DrillDrum5Min, 1],
  [ItemId.Iron, 400],
  [ItemId.Gold, 1000],
  [ItemId.SpeedUp5Min, 1],
];

export const begin = settleIn;

export const answers: Answers = {
  C2S_MCBuild(player, { Type, Pos }, push) {
    const failed = { Ret: 0, Type, Pos, Id: '' };
    const row = building(newRow(player, Type));
    const cost = pairsOf(row?.Cost, Pos.length);
    if (!row || Pos.length === 0 || !mayBuild(player, Type, Pos.length)) return failed;
    const added = build(player, Type, Pos);
    if (!added) return failed;
    if (!pay(player, cost, push)) {
      for (const { Id } of added) delete unitsOf(player)[Id];
      return failed;
    }
    push('S2C_MCUp', { List: added });
    settle(player, row, push);
    learn(player, EXPERIENCE.build * Pos.length, push);
    return { Ret: 1, Type, Pos, Id: added.length === 1 ? (added[0]?.Id ?? '') : '' };
  },

  C2S_MCMove(player, { Id, Pos, ActKey }) {
    const unit = unitsOf(player)[Id];
    const fits = unit && roomIn(player, [Id])(Pos, sizeOf(unit));
    if (fits) unit.Pos = { X: Pos.X, Y: Pos.Y };
    return { Ret: fits ? 1 : 0, Id, Pos: unit?.Pos ?? Pos, ActKey };
  },

  C2S_MCSwap(player, { Id, TId, ActKey }) {
    const { [Id]: one, [TId]: other } = unitsOf(player);
    const fits = one && other && one !== other && sizeOf(one) === sizeOf(other);
    if (fits) [one.Pos, other.Pos] = [other.Pos, one.Pos];
    return { Ret: fits ? 1 : 0, Id, TId, ActKey };
  },

  C2S_MCMerge(player, { Ids, Pos, FreePos, ActKey }, push) {
    const units = unitsOf(player);
    const joining = Ids.flatMap((id) => units[id] ?? []);
    const next = joining.length === Ids.length ? joinedRow(player, joining) : 0;
    const places = joining.map((unit) => unit.Pos);
    const isTheirs = [...Pos, ...FreePos].every((place) => places.some((own) => isSame(own, place)));
    const pairs = Math.floor(Ids.length / 2);
    const staying = joining.slice(0, Math.ceil(Ids.length / 2));
    if (next === 0 || !isTheirs || Pos.length < staying.length)
      return { Ret: 0, Objs: [], Dels: [], Adds: [], ActKey };

    staying.forEach((unit, i) => {
      unit.Pos = { ...(Pos[i] as Point) };
      // The last of an odd number only moves.
      if (i < pairs) unit.CId = next;
    });
    const Dels = joining.slice(staying.length).map(({ Id }) => Id);
    for (const id of Dels) delete units[id];
    const Adds = joining[0]?.Type === MapObjType.Arm ? bringBox(player, FreePos[0]) : [];
    countPower(player, push);
    learn(player, EXPERIENCE.merge * pairs, push);
    return { Ret: 1, Objs: staying, Dels, Adds, ActKey };
  },

  C2S_MCDel(player, { Id }, push) {
    const units = unitsOf(player);
    const unit = units[Id];
    const row = building(unit?.CId ?? 0);
    const isBuilding = unit?.Type === MapObjType.Build;
    const isFixed = isBuilding && row?.Type !== BuildType.Prison && (row?.LvType ?? 1) > 0;
    if (!unit || isFixed || unit.ArmState === ArmState.SetOut) return { Ret: 0, Ids: [] };
    delete units[Id];
    countPower(player, push);
    return { Ret: 1, Ids: [Id] };
  },

  C2S_MCRepair(player, { BId }, push) {
    const unit = unitsOf(player)[BId];
    const row = building(unit?.CId ?? 0);
    if (!unit || !row || unit.State !== 1) return { Ret: 0, BId };
    unit.State = 0;
    unit.Time = now();
    push('S2C_MCUp', { List: [unit] });
    settle(player, row, push);
    learn(player, EXPERIENCE.repair, push);
    return { Ret: 1, BId };
  },

  C2S_BuildLevel(player, { Type: withCash, CId }, push) {
    const { user } = player;
    const row = building(CId);
    const unit = Object.values(unitsOf(player)).find(
      (one) => one.Type === MapObjType.Build && one.CId === CId && one.State === 0,
    );
    const failed = { Ret: 0, Type: row?.Type ?? BuildType.MainCity, CId };
    if (!row || !unit || row.LvType !== 1 || row.NextId === 0 || !isAllowed(player, row)) return failed;
    if (!(withCash ? payAnyhow(player, row, push) : pay(player, pairsOf(row.LvCost), push))) return failed;

    unit.CId = row.NextId;
    user.Build.List ??= {};
    user.Build.List[row.Type] = { Type: row.Type, CId: row.NextId };
    push('S2C_MCUp', { List: [unit] });
    push('S2C_Build', { Build: user.Build });
    settle(player, building(row.NextId) as Building, push);
    learn(player, EXPERIENCE.upgrade * row.Level, push);
    return { Ret: 1, Type: row.Type, CId: row.NextId };
  },

  C2S_MapBox(player, { Id }, push) {
    const units = unitsOf(player);
    if (units[Id]?.Type !== MapObjType.MapBox) return { Ret: 0, Id, Award: [] };
    delete units[Id];
    const opened = kept(player, 'openedBoxes', () => ({ count: 0 }));
    const [item, amount] = BOXES[opened.count++ % BOXES.length] as (typeof BOXES)[number];
    const Award: [number, number][] = [[item, amount * (item > 400000 ? player.user.MainLv : 1)]];
    earn(player, Award, push);
    return { Ret: 1, Id, Award };
  },
};

/** What the next level needs besides its cost. */
function isAllowed(player: Player, { LvLimit, MakeLimit, CollegeLimit, Level }: Building): boolean {
  const before = Level > 1 ? building(MakeLimit) : undefined;
  const reached = Object.values(unitsOf(player)).some(
    (unit) => before && typeOf(unit) === before.Type && (building(unit.CId)?.Level ?? 0) >= before.Level,
  );
  return player.user.MainLv >= LvLimit && (!before || reached) && hasResearched(player, CollegeLimit);
}
