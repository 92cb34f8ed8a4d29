// The troops of a plan: who is there, how many go, and how many more may.
import { TroopOrder } from '#data/battle/FightData';
import type { BattleArm } from '#protocol/index';
import type { FightNewArmyInfo } from './FightNewArmyInfo';

/** Kinds of troops in one battle. */
export const MOST_KINDS = 6;

export interface TroopRow {
  readonly info: FightNewArmyInfo;
  count: number;
}

const BY: Record<TroopOrder, readonly ((info: FightNewArmyInfo) => number)[]> = {
  [TroopOrder.Count]: [({ armyCount }) => armyCount, ({ armyLevel }) => armyLevel],
  [TroopOrder.Level]: [({ armyLevel }) => armyLevel, ({ armyCount }) => armyCount],
  [TroopOrder.Speed]: [({ armySpeed }) => armySpeed, ({ armyCount }) => armyCount],
};

const isWanted = ({ armySetNum }: FightNewArmyInfo): number => Number(armySetNum > 0);

function inOrder(keys: (typeof BY)[TroopOrder]) {
  return (a: FightNewArmyInfo, b: FightNewArmyInfo): number => {
    for (const key of keys) if (key(a) !== key(b)) return key(b) - key(a);
    return 0;
  };
}

export class Troops {
  rows: readonly TroopRow[] = [];
  /** How many may go at most. */
  capacity = 0;

  /** `isKept`: of a team for later, to which those belong, too, who are out now. */
  constructor(private readonly isKept = false) {}

  /** Who was chosen stays chosen, as far as he is still there or his team waits for him. */
  offer(infos: readonly FightNewArmyInfo[], order: TroopOrder, wanted: ReadonlyMap<number, number>): void {
    const chosen = new Map(this.rows.map(({ info, count }) => [info.armyCfgID, count]));
    // What a line-up that fights on its own wants stands first.
    const keys = this.isKept ? BY[order] : [isWanted, ...BY[order]];
    this.rows = [...infos].sort(inOrder(keys)).map((info) => {
      const count = wanted.get(info.armyCfgID) ?? chosen.get(info.armyCfgID) ?? 0;
      return { info, count: Math.min(count, info.most) };
    });
  }

  get chosen(): readonly TroopRow[] {
    return this.rows.filter(({ count }) => count > 0);
  }

  private available({ armyCount, most }: FightNewArmyInfo): number {
    return this.isKept ? most : armyCount;
  }

  /** Those who can go. */
  get used(): number {
    return this.rows.reduce((sum, { info, count }) => sum + Math.min(count, this.available(info)), 0);
  }

  /** A kept line-up wants soldiers who are out. */
  get isShort(): boolean {
    return this.chosen.some(({ info, count }) => count > info.armyCount);
  }

  /** How many of a kind may go, with those who already do. */
  mostOf(row: TroopRow): number {
    if (row.count === 0 && this.chosen.length >= MOST_KINDS) return 0;
    return Math.max(0, Math.min(row.info.most, this.capacity - this.used + row.count));
  }

  choose(row: TroopRow, count: number): void {
    row.count = Math.min(Math.max(0, count), this.mostOf(row));
  }

  clear(): void {
    for (const row of this.rows) row.count = 0;
  }

  /** From the first kind on, as many as may go. Who is out joins a team for later where there's room left. */
  fill(): void {
    this.clear();
    for (const row of this.rows) this.choose(row, row.info.armyCount);
    for (const row of this.rows) this.choose(row, this.available(row.info));
  }

  /**
   * For a field with so much left, of which one soldier carries what `load` tells: no more than can carry it. Who
   * carries nothing stays at home.
   */
  fillToCarry(left: number, load: (info: FightNewArmyInfo) => number): void {
    this.clear();
    let rest = left;
    for (const row of this.rows) {
      const each = load(row.info);
      if (rest <= 0 || each <= 0) continue;
      this.choose(row, Math.ceil(rest / each));
      rest -= row.count * each;
    }
  }

  sum(of: (info: FightNewArmyInfo) => number): number {
    return this.rows.reduce((sum, { info, count }) => sum + of(info) * count, 0);
  }

  toPlan(): BattleArm[] {
    return this.chosen.map(({ info, count }) => ({ CId: info.armyCfgID, Hp: 0, Num: count }));
  }
}
