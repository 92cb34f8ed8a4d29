// Who goes into battle: what the player has said, as far as those are there and may go.
import { csvMgr } from '#core/tables/csvMgr';
import { TroopOrder } from '#data/battle/FightData';
import type { BattleArm, BattleInfo } from '#protocol/index';
import type { FightNewArmyInfo } from './FightNewArmyInfo';
import type { Pool } from './pools';

/** Kinds of troops in one battle. */
export const MOST_KINDS = 6;

/** By row of table Arms. */
export type Counts = ReadonlyMap<number, number>;

/**
 * What the player has said: so many of these and those; as many of them as may go, before that was known; or the best,
 * which are the first in an order.
 */
export type Wish = Counts | { readonly upTo: Counts } | { readonly best: TroopOrder };

export interface TroopRow {
  readonly info: FightNewArmyInfo;
  readonly count: number;
}

export interface LineUp {
  /** Whom he can choose from. */
  readonly rows: readonly TroopRow[];
  readonly chosen: readonly TroopRow[];
  /** Those of them who can go. */
  readonly used: number;
  /** How many may. */
  readonly capacity: number;
  /** Some are chosen who are out, and awaited. */
  readonly isShort: boolean;
}

export interface Limits {
  readonly capacity: number;
  /** Soldiers come with the heroes: others of their kind take the place of those who aren't there. */
  readonly isLent?: boolean | undefined;
  /** What is left of a field, and how much of it one soldier carries. */
  readonly harvest?: { readonly left: number; each(info: FightNewArmyInfo): number } | null;
}

const EVERYBODY = { left: Number.POSITIVE_INFINITY, each: () => 1 };

const BY: Record<TroopOrder, readonly ((info: FightNewArmyInfo) => number)[]> = {
  [TroopOrder.Count]: [({ armyCount }) => armyCount, ({ armyLevel }) => armyLevel],
  [TroopOrder.Level]: [({ armyLevel }) => armyLevel, ({ armyCount }) => armyCount],
  [TroopOrder.Speed]: [({ armySpeed }) => armySpeed, ({ armyCount }) => armyCount],
};

/** Those whom a line-up that fights on its own wants stand first. */
function sorted(pool: Pool, order: TroopOrder): Pool {
  const keys = [({ armySetNum }: FightNewArmyInfo) => Number(armySetNum > 0), ...BY[order]];
  return [...pool].sort((a, b) => {
    for (const key of keys) if (key(a) !== key(b)) return key(b) - key(a);
    return 0;
  });
}

/** From the first kind on, as many as may go; of a field no more than can carry it. Who is out joins where there's room left. */
function theFirst(pool: Pool, { capacity, harvest }: Limits): Counts {
  const { each, left } = harvest ?? EVERYBODY;
  const counts = new Map<number, number>();
  let [room, rest] = [capacity, left];
  for (const there of ['armyCount', 'available'] as const)
    for (const info of pool) {
      const had = counts.get(info.armyCfgID) ?? 0;
      const load = each(info);
      if (load <= 0 || (had === 0 && counts.size >= MOST_KINDS)) continue;
      const more = Math.min(info[there] - had, room, Math.ceil(rest / load));
      if (more <= 0) continue;
      counts.set(info.armyCfgID, had + more);
      room -= more;
      rest -= more * load;
    }
  return counts;
}

/** The best of each kind, in the same parts as those who are wanted, also where there is less room. */
function standIns(pool: Pool, wanted: Counts, room: number): Counts {
  const counts = new Map<number, number>();
  const size = [...wanted.values()].reduce((sum, count) => sum + count, 0);
  for (const [id, count] of wanted) {
    const kind = csvMgr.getDataById('Arms', id)?.Type;
    const { armyCfgID } =
      pool.find((info) => info.armyCfgID === id) ?? pool.find(({ armyType }) => armyType === kind) ?? {};
    if (armyCfgID === undefined) continue;
    const fitting = Math.floor(count * Math.min(1, room / size));
    counts.set(armyCfgID, (counts.get(armyCfgID) ?? 0) + fitting);
  }
  return counts;
}

function asFarAsFits(counts: Counts, room: number): Counts {
  let left = room;
  return new Map(
    [...counts].map(([id, count]) => {
      const fitting = Math.min(count, left);
      left -= fitting;
      return [id, fitting];
    }),
  );
}

function countsOf(pool: Pool, wish: Wish, limits: Limits): Counts {
  if ('best' in wish) return theFirst(sorted(pool, wish.best), limits);
  if ('upTo' in wish) return asFarAsFits(wish.upTo, limits.capacity);
  return limits.isLent ? standIns(pool, wish, limits.capacity) : wish;
}

export function lineUp(pool: Pool, wish: Wish, order: TroopOrder, limits: Limits): LineUp {
  const counts = countsOf(pool, wish, limits);
  const rows = sorted(pool, order).map((info) => ({
    info,
    count: Math.min(counts.get(info.armyCfgID) ?? 0, info.most),
  }));
  const chosen = rows.filter(({ count }) => count > 0);
  const used = chosen.reduce((sum, { info, count }) => sum + Math.min(count, info.available), 0);
  const isShort = chosen.some(({ info, count }) => count > info.available);
  return { rows, chosen, used, capacity: limits.capacity, isShort };
}

/** How many of a kind may go, with those who already do. */
export function mostOf({ chosen, used, capacity }: LineUp, { info, count }: TroopRow): number {
  if (count === 0 && chosen.length >= MOST_KINDS) return 0;
  return Math.max(0, Math.min(info.most, capacity - used + count));
}

/** The same with so many of one kind, as far as more may go; without end for as many as may. */
export function withCount(troops: LineUp, row: TroopRow, count: number): Counts {
  const others = troops.chosen.filter(({ info }) => info.armyCfgID !== row.info.armyCfgID);
  const counts = new Map(others.map((other) => [other.info.armyCfgID, other.count]));
  const room = mostOf(troops, row);
  // Where there are too many already, neither "+" nor a slip on the slider sends anybody home.
  const fitting = Math.min(count, count < Number.POSITIVE_INFINITY ? Math.max(row.count, room) : room);
  return fitting > 0 ? counts.set(row.info.armyCfgID, fitting) : counts;
}

export const sumOf = ({ chosen }: LineUp, of: (info: FightNewArmyInfo) => number): number =>
  chosen.reduce((sum, { info, count }) => sum + of(info) * count, 0);

export const countsIn = (team: BattleInfo | null): Counts =>
  new Map((team?.Plan ?? []).map(({ CId, Num }) => [CId, Num]));

export const toPlan = ({ chosen }: LineUp): BattleArm[] =>
  chosen.map(({ info, count }) => ({ CId: info.armyCfgID, Hp: 0, Num: count }));
