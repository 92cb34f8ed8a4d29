// Troops: made from a camp's supplies, and kept in reserve on the drill grounds.
import type { ById } from '#protocol/common';
import { ArmState, BuildType, type MainCityObj, type SquareObj } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import type { Answers, Push } from '../../answers';
import { addUnit, roomIn, unitsOf } from '../../city/board';
import { building, research, type Troops, troops } from '../../city/rows';
import { buyTime, TRAINING } from '../../city/speedUp';
import { countPower } from '../../city/standing';
import { suppliesOf } from '../../city/supply';
import type { Player } from '../../players';
import { pairsOf, pay } from '../../purse';

/**
 * Names of the attributes that hold each ground's room. The position in this list is also the type
 * of the troops that belong there.
 */
const ROOM = ['BSquare', 'QSquare', 'YSquare'] as const;

/**
 * Only soldiers on standby may go into reserve or be dismissed from the board.
 */
const isReady = ({ Type, ArmState: state }: MainCityObj): boolean =>
  Type === MapObjType.Arm && state === ArmState.Standby;

/** Troops that a drill ground is for, if the player has it. */
function troopsOfGround(player: Player, ground: BuildType): number | undefined {
  // The ground must stand; one with another State than 0 doesn't count.
  const owns = Object.values(unitsOf(player)).some(
    (unit) => unit.Type === MapObjType.Build && building(unit.CId)?.Type === ground && unit.State === 0,
  );
  // Relies on the three grounds being numbered in a row in the same order as ROOM: the one two
  // above InfantryGround is for type 2, and the next number is refused.
  const type = ground - BuildType.InfantryGround;
  return owns && type >= 0 && type < ROOM.length ? type : undefined;
}

function reserves({ user }: Player): ById<SquareObj> {
  // Stored on first use, so that changes to the returned object stay with the user.
  user.MainCity.Square ??= {};
  return user.MainCity.Square;
}

/** For how many a drill ground has room. The card for life lifts the limit. */
export const reservesOf = ({ user: { Attr, LifeTime } }: Player, room: (typeof ROOM)[number]): number =>
  LifeTime > 0 ? Number.POSITIVE_INFINITY : (Attr[room] ?? 0);

const heldOf = (player: Player, type: number): SquareObj[] =>
  Object.values(reserves(player)).filter(({ CId }) => troops(CId)?.Type === type);

/** Adds to those who stand ready, or takes from them, and tells of it. */
function changeReserves(player: Player, changes: ById<number>, push: Push): void {
  // Doesn't check amounts itself: callers that take soldiers away must first make sure that enough
  // stand ready.
  const all = reserves(player);
  const [changed, gone]: [SquareObj[], number[]] = [[], []];
  for (const [id, by] of Object.entries(changes)) {
    const kind = all[id] ?? { CId: Number(id), Num: 0, Standby: 0, SetOut: 0, Hurt: 0 };
    // Num and Standby move together, so the counts of those who set out or are hurt stay
    // untouched.
    kind.Num += by;
    kind.Standby += by;
    // A kind with nobody left is removed and told of in a push of its own, as the update only
    // carries rows that still exist.
    if (kind.Num > 0) {
      all[id] = kind;
      changed.push(kind);
    } else {
      delete all[id];
      gone.push(Number(id));
    }
  }
  if (changed.length > 0) push('S2C_SquareObjUp', { List: changed });
  if (gone.length > 0) push('S2C_SquareObjDel', { CIds: gone });
}

/** Amounts that are there, or nothing at all. */
function available(player: Player, wanted: ById<number>, type?: number): boolean {
  // At least one amount must be above zero, so an empty request is refused. Negative amounts are
  // ruled out because, once negated, they would add soldiers. Without a type, all kinds may be
  // mixed.
  const amounts = Object.entries(wanted);
  return (
    amounts.some(([, amount]) => amount > 0) &&
    amounts.every(
      ([id, amount]) =>
        Number.isInteger(amount) &&
        amount >= 0 &&
        (reserves(player)[id]?.Standby ?? 0) >= amount &&
        (type === undefined || troops(Number(id))?.Type === type),
    )
  );
}

const negative = (amounts: ById<number>): ById<number> =>
  Object.fromEntries(Object.entries(amounts).map(([id, amount]) => [id, -amount]));

/** Joins two by two, from the lowest level up, as far as research allows. */
function joinAll(
  held: ById<number>,
  kindOf: (id: number) => Troops | undefined,
  limit: number,
): ById<number> {
  // A copy, so that the caller can still compare the result with what was held.
  const left: Record<number, number> = { ...held };
  const byLevel = Object.keys(left).map(Number);
  // The list grows while it is walked, so soldiers made here are joined further in the same run.
  // With five of level 1 and a limit of 3, two pairs leave one of level 1 and make two of level 2,
  // which make one of level 3.
  for (let i = 0; i < byLevel.length; i++) {
    // Sorted again each time, because a kind added at the end may belong before higher ones still
    // waiting.
    byLevel.sort((a, b) => (kindOf(a)?.Level ?? 0) - (kindOf(b)?.Level ?? 0));
    const id = byLevel[i] as number;
    const kind = kindOf(id);
    const pairs = Math.floor((left[id] ?? 0) / 2);
    // Passed over are unknown kinds, those with nothing above them, those already at the limit,
    // and those with fewer than two soldiers.
    if (!kind || kind.NextId === 0 || kind.Level >= limit || pairs === 0) continue;
    left[id] = (left[id] ?? 0) - 2 * pairs;
    if (!byLevel.includes(kind.NextId)) byLevel.push(kind.NextId);
    left[kind.NextId] = (left[kind.NextId] ?? 0) + pairs;
  }
  return left;
}

export const answers: Answers = {
  C2S_ArmMakeEx(player, { BId, Pos }, push) {
    const refused = { Ret: 0, BId, Id: '' };
    const camp = building(unitsOf(player)[BId]?.CId ?? 0);
    const kind = troops(camp?.Production ?? 0);
    const supply = camp && suppliesOf(player, camp.Type);
    // A soldier uses up supplies equal to his MakeTime: with 10 in the camp and a MakeTime of 4,
    // two can be made and 2 remain. Supplies and room are checked before paying, so a refusal
    // takes no goods.
    if (!kind || !supply || supply.Cur < kind.MakeTime || !roomIn(player)(Pos, 1)) return refused;
    if (!pay(player, pairsOf(kind.Cost), push)) return refused;
    supply.Cur -= kind.MakeTime;
    push('S2C_ArmVal', { ArmVal: player.user.ArmVal });
    const unit = addUnit(player, { Type: MapObjType.Arm, CId: kind.Id, Pos });
    push('S2C_MCUp', { List: [unit] });
    // Counted after the soldier is on the board, so that he is included.
    countPower(player, push);
    return { Ret: 1, BId, Id: unit.Id };
  },

  C2S_ArmFastEx(player, { Type, Idx, Num }, push) {
    const supply = suppliesOf(player, Type);
    if (!supply) return { Ret: 0 };
    // Time until the camp is full: at 40 of 100, with 3 seconds for each, 180 seconds are left to
    // buy.
    const left = (supply.Max - supply.Cur) * supply.Second;
    const bought = buyTime(player, { Idx, Num, left }, TRAINING, push);
    if (bought === 0) return { Ret: 0 };
    // Bought time moves the supply's clock back. The call after it is made for its effect on the
    // stored supply, not for its result, and comes before the push that shows the supplies.
    supply.Time -= bought;
    suppliesOf(player, Type);
    push('S2C_ArmVal', { ArmVal: player.user.ArmVal });
    return { Ret: 1 };
  },

  C2S_SquareIn(player, { Type }, push) {
    const type = troopsOfGround(player, Type);
    // Without a ground the index is -1, which finds no room and leads to the refusal.
    const room = ROOM[type ?? -1];
    if (type === undefined || !room) return { Ret: 0, Type };
    // Counts Num and not Standby, so soldiers who are out or hurt still take up their places.
    const held = heldOf(player, type).reduce((sum, { Num }) => sum + Num, 0);
    const units = unitsOf(player);
    // Highest CId first, so those go in when places are short. The lower bound of 0 matters: with
    // more held than there is room for, a negative end would make slice count from the back and
    // let soldiers in. Endless room takes them all.
    const coming = Object.values(units)
      .filter((unit) => isReady(unit) && troops(unit.CId)?.Type === type)
      .sort((a, b) => b.CId - a.CId)
      .slice(0, Math.max(0, reservesOf(player, room) - held));
    if (coming.length === 0) return { Ret: 0, Type };
    const amounts: ById<number> = {};
    // Each soldier leaves the board as he is counted for the reserve, so he is never in both.
    for (const { Id, CId } of coming) {
      delete units[Id];
      amounts[CId] = (amounts[CId] ?? 0) + 1;
    }
    push('S2C_MCDel', { Ret: 1, Ids: coming.map(({ Id }) => Id) });
    changeReserves(player, amounts, push);
    return { Ret: 1, Type };
  },

  C2S_SquareOut(player, { Type, Arms, Pos }, push) {
    const type = troopsOfGround(player, Type);
    // One entry for each soldier: two of kind 1001 become [1001, 1001], to be matched with
    // positions by index. A negative amount would make Array throw, so it counts as none here and
    // is refused by available().
    const leaving = Object.entries(Arms).flatMap(([id, amount]) =>
      Array(Math.max(0, amount)).fill(Number(id)),
    );
    const fits = roomIn(player);
    // Room is judged on the board before anyone is placed, so two soldiers sent to the same spot
    // would both fit. Counting distinct positions catches that: two soldiers with one spot give 1
    // against 2.
    const isRoom =
      new Set(Pos.map(({ X, Y }) => `${X}_${Y}`)).size === leaving.length && Pos.every((at) => fits(at, 1));
    if (type === undefined || !isRoom || !available(player, Arms, type)) return { Ret: 0, Type };
    // Taken out of the reserve first, then placed; all checks are done by now.
    changeReserves(player, negative(Arms), push);
    const List = leaving.map((CId, i) =>
      addUnit(player, { Type: MapObjType.Arm, CId, Pos: Pos[i] as (typeof Pos)[number] }),
    );
    push('S2C_MCUp', { List });
    return { Ret: 1, Type };
  },

  C2S_SquareMerge(player, { Type }, push) {
    const type = troopsOfGround(player, Type);
    if (type === undefined) return { Ret: 0, Type, Arms: {} };
    // Only those who stand ready are joined, not those who are out or hurt.
    const held = Object.fromEntries(heldOf(player, type).map(({ CId, Standby }) => [CId, Standby]));
    // The highest level that joining may reach, from the research line kept for this type of
    // troops. Without that research it is 0, which stops every kind with a level of 0 or more.
    const limit = research(player.user.College.List?.[2 + type]?.CId ?? 0)?.Value ?? 0;
    const left = joinAll(held, troops, limit);
    // Turns amounts into differences: five of level 1 that end as one of level 1 and one of level
    // 3 give -4 and +1. A level passed through on the way comes to 0 and is dropped.
    const changes = Object.fromEntries(
      Object.entries(left)
        .map(([id, amount]): [string, number] => [id, amount - (held[id] ?? 0)])
        .filter(([, by]) => by !== 0),
    );
    if (Object.keys(changes).length === 0) return { Ret: 0, Type, Arms: {} };
    changeReserves(player, changes, push);
    countPower(player, push);
    // The reply names only what was gained; losses reach the client through the pushes of
    // changeReserves.
    return { Ret: 1, Type, Arms: Object.fromEntries(Object.entries(changes).filter(([, by]) => by > 0)) };
  },

  C2S_SquareDel(player, { Arms }, push) {
    // No ground is asked for, so kinds of several types can be dismissed in one request.
    if (!available(player, Arms)) return { Ret: 0 };
    changeReserves(player, negative(Arms), push);
    countPower(player, push);
    return { Ret: 1 };
  },

  C2S_ArmDel(player, { Id }, push) {
    const units = unitsOf(player);
    const unit = units[Id];
    // Buildings, and soldiers who aren't on standby, stay; the empty list is the refusal.
    if (!unit || !isReady(unit)) return { Ids: [] };
    delete units[Id];
    countPower(player, push);
    return { Ids: [Id] };
  },
};
