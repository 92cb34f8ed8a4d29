// The academy: research of the city, weapons for its armies, which take time, and the parts of their gear.
import { cashForTime } from '#data/city/cash';
import { BuildType, type CollegeObj } from '#protocol/records/city';
import { WITH_CASH } from '#protocol/supplement/numbers';
import settings from '../../../content/settings/limits/research.json' with { type: 'json' };
import { researchTime } from '../../../src/data/research/researchTime';
import type { Answers, Push } from '../answers';
import { giveBonus } from '../bonuses';
import { unitsOf } from '../city/board';
import { payAnyhow } from '../city/missing';
import { partGains, partPower, parts } from '../city/parts';
import { countResearch, finish, hasResearched, linesOf, runningLines, watchResearch } from '../city/research';
import { building, research } from '../city/rows';
import { buyTime, RESEARCH } from '../city/speedUp';
import { setPower } from '../city/standing';
import { now, type Player } from '../players';
import { earn, owned, pairsOf, pay } from '../purse';
import { tables } from '../tables';

/**
 * The place in this list is the number of the army, as `mayFit` looks it up.
 */
const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];
/**
 * The answer to a refused request: the client gets an empty line instead of none.
 */
const NO_LINE: CollegeObj = { CId: 0, Type: 0, Time: 0 };

/** `Type` of `C2S_ArmEnhance`. */
const enum Way {
  Start = 0,
  FinishWithCash = 1,
  /**
   * `C2S_ArmEnhance` treats any value besides the other three like this one.
   */
  HurryWithItems = 2,
  HurryWithCash = 3,
}

/** Everything that can be researched has begun. */
export function begin(player: Player): void {
  // What the player already has is spread last and wins, so calling this again adds lines that are
  // absent and resets none.
  const first = Object.fromEntries(firstRows.map(({ Type, Id }) => [Type, { Type, CId: Id, Time: 0 }]));
  player.user.College.List = { ...first, ...player.user.College.List };
  countResearch(player);
}

/**
 * Keeps the first row of each `Type`, so the order of the table decides where a line begins.
 */
const firstRows = tables.College.filter(
  ({ Type }, i, rows) => rows.findIndex((row) => row.Type === Type) === i,
);

/**
 * A building counts while its `State` is 0; in any other state it doesn't open research.
 */
const hasBuilding = (player: Player, type: number): boolean =>
  Object.values(unitsOf(player)).some(({ CId, State }) => State === 0 && building(CId)?.Type === type);

/** What the step from a line's level to the next needs besides its cost. */
function stepOf(player: Player, id: number) {
  // `id` is the row at which the line stands now, not the one it goes to. An id that is no line's
  // present row finds nothing.
  const line = linesOf(player).find(({ CId }) => CId === id);
  const row = research(id);
  const next = research(row?.NextId ?? 0);
  // The level of the main hall is asked of the present row, while the building and the earlier
  // research are asked of the next. At the end of a line there is no next row, so the step is
  // refused.
  if (!line || !row || !next || player.user.MainLv < row.MainLv) return undefined;
  if (next.OpenBuildType > 0 && !hasBuilding(player, next.OpenBuildType)) return undefined;
  return hasResearched(player, next.OpenLimit) ? { line, row } : undefined;
}

/** With what makes the academy faster. */
export const researchSeconds = ({ user }: Player, seconds: number): number =>
  researchTime(seconds, user.Attr.CollegeSpeed ?? 0);

/**
 * Gives the changed line, or undefined when nothing was begun or paid. `Way.FinishWithCash`
 * completes the step at once and doesn't need a free team; any other way starts the clock.
 */
function startOrFinish(player: Player, id: number, way: Way, push: Push): CollegeObj | undefined {
  const step = stepOf(player, id);
  // A `Time` above 0 means that the line is already running, and it can't be started or paid a
  // second time.
  if (!step || step.line.Time > 0) return undefined;
  const { line, row } = step;
  if (way === Way.FinishWithCash) {
    if (!payAnyhow(player, row, push, cashForTime(row.LvTime, RESEARCH.secondsPerCash))) return undefined;
    finish(player, line, push);
    return line;
  }
  const teams = player.user.College.MaxNum;
  // The teams are counted before the payment, so nothing is taken when all of them are busy.
  if (runningLines(player).length >= teams || !pay(player, pairsOf(row.LvCost), push)) return undefined;
  // `Time` holds the moment of the end, not a duration. `hurry` relies on this when it works out
  // what is left.
  line.Time = now() + researchSeconds(player, row.LvTime);
  return line;
}

/**
 * Shortens a running line. With 1000 seconds left, buying 600 leaves 400; buying 1000 or more
 * finishes it in the same request.
 */
function hurry(player: Player, id: number, Idx: number, Num: number, push: Push): CollegeObj | undefined {
  const line = runningLines(player).find(({ CId }) => CId === id);
  const bought = line && buyTime(player, { Idx, Num, left: line.Time - now() }, RESEARCH, push);
  if (!bought) return undefined;
  line.Time -= bought;
  if (line.Time <= now()) finish(player, line, push);
  return line;
}

// Parts ---------------------------------------------------------------------------------------------------

export function countParts(player: Player, push?: Push): void {
  // Bonus and power are both worked out from all that is worn, not from the one change, so this
  // has to run after the slots are written.
  const worn = player.user.College.ArmPart ?? [];
  giveBonus(player, 'armyParts', partGains(worn), push);
  setPower(player, { ArmPart: partPower(worn) }, push);
}

/**
 * Whether part `id` may go into the slot; `id` 0 asks to take off what is there.
 */
function mayFit(player: Player, id: number, army: number, slot: number): boolean {
  const slots = player.user.College.ArmPart?.[army];
  // A slot without a level in the settings gets an infinite one, which no main hall reaches.
  const level = settings.College.ArmPart[army]?.[slot] ?? Number.POSITIVE_INFINITY;
  if (slots?.[slot] === undefined || player.user.MainLv < level || !hasBuilding(player, CAMPS[army] ?? -1))
    return false;
  // Taking off needs a part in the slot; an empty one is refused.
  if (id === 0) return slots[slot] > 0;
  const kind = parts.get(id)?.kind;
  // An army wears one part of a kind. The slot itself is left out, so a part can be replaced by
  // another of its own kind.
  const isTwice = slots.some((other, i) => i !== slot && other > 0 && parts.get(other)?.kind === kind);
  return kind !== undefined && !isTwice && owned(player, id) > 0;
}

export const answers: Answers = {
  C2S_CollegeLevel(player, { CId, Type }, push) {
    const step = stepOf(player, CId);
    // Weapons take time: they are made by the other request.
    if (!step || step.row.LvTime > 0) return { Ret: 0, CollegeObj: NO_LINE };
    const { line, row } = step;
    // With `Type` set, `payAnyhow` settles the cost; otherwise the plain price has to be at hand.
    const isPaid = Type ? payAnyhow(player, row, push) : pay(player, pairsOf(row.LvCost), push);
    if (!isPaid) return { Ret: 0, CollegeObj: NO_LINE };
    finish(player, line, push);
    return { Ret: 1, CollegeObj: line };
  },

  C2S_ArmEnhance(player, { CId, Type, Conf, Num }, push) {
    const starts = Type === Way.Start || Type === Way.FinishWithCash;
    const line = starts
      ? startOrFinish(player, CId, Type, push)
      : hurry(player, CId, Type === Way.HurryWithCash ? WITH_CASH : Conf, Num, push);
    // Runs after a refused request too, since it doesn't depend on `line`.
    watchResearch(player, push);
    return { Ret: line ? 1 : 0, CollegeObj: line ?? NO_LINE };
  },

  C2S_ArmPart(player, { CId, Flag, Slot }, push) {
    const slots = player.user.College.ArmPart?.[Flag];
    if (!slots || !mayFit(player, CId, Flag, Slot)) return { Ret: 0, Flag, Slot, CId };
    const old = slots[Slot] ?? 0;
    // `mayFit` has already seen that the player owns one. The new part leaves the bag and the old
    // one returns to it, so no part is doubled or lost.
    if (CId > 0) pay(player, [[CId, 1]], push);
    if (old > 0) earn(player, [[old, 1]], push);
    slots[Slot] = CId;
    // Comes after the slot is written, as it reads the slots again.
    countParts(player, push);
    return { Ret: 1, Flag, Slot, CId };
  },
};
