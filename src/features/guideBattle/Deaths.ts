// Sees to it that exactly those fall whom the script lets fall, on both sides at a like pace.
import type { GuideFightNewRoleAI as Role } from './GuideFightNewRoleAI';
import { type ArmyRow, GuideFightNewDeadInfo } from './script';

/** Points of a hundred by which one side may be ahead in its losses. */
const MARGIN = { before: 20, after: 50 };

export class Deaths {
  readonly infos: GuideFightNewDeadInfo[] = [];
  /** How many fall in all, and how many have. */
  total = 0;
  fallen = 0;
  private readonly counted = new Set<Role>();

  constructor(
    infos: readonly GuideFightNewDeadInfo[],
    readonly isAttacker: boolean,
  ) {
    for (const info of infos) this.add(info);
  }

  private add(info: GuideFightNewDeadInfo): void {
    this.infos.push(info);
    this.total += info.deadCount;
  }

  /** More of them fall after the heroes have come. */
  extend(rows: readonly ArmyRow[]): void {
    for (const [id, count] of rows) {
      if (id === undefined || count === undefined) continue;
      const known = this.infos.filter(({ armyID }) => armyID === id);
      for (const info of known) info.deadCount += count;
      if (known.length > 0) this.total += count;
      else this.add(new GuideFightNewDeadInfo(this.isAttacker, id, count, 1, 2));
    }
  }

  get left(): number {
    return this.total - this.fallen;
  }

  get isComplete(): boolean {
    return this.fallen >= this.total;
  }

  /** Share of the losses that have come, in percent. */
  private get progress(): number {
    return this.total === 0 ? 100 : Math.ceil((100 * this.fallen) / this.total);
  }

  /** Part of the script that still has losses to come. */
  private get step(): number {
    let step = 0;
    for (const { lastCount, deadStep } of this.infos)
      if (lastCount > 0 && (step === 0 || deadStep < step)) step = deadStep;
    return step;
  }

  infoOf(armyID: number): GuideFightNewDeadInfo | null {
    let found: GuideFightNewDeadInfo | null = null;
    for (const info of this.infos)
      if (info.armyID === armyID && info.lastCount > 0 && (!found || info.deadStep < found.deadStep))
        found = info;
    return found;
  }

  /** Of which army somebody falls next: archers first. 0 for none. */
  get nextArmy(): number {
    let first = 0;
    for (const info of this.infos) {
      if (info.lastCount <= 0) continue;
      if (info.IsArmyLong()) return info.armyID;
      first ||= info.armyID;
    }
    return first;
  }

  /** Whether there's a point in striking one of them. */
  mayStrike(armyID: number): boolean {
    return this.infoOf(armyID) !== null || this.nextArmy === 0;
  }

  /** Whether this blow may kill; else it only counts. */
  takesBlow(role: Role, enemies: Deaths, isLate: boolean): boolean {
    const info = this.infoOf(role.armyID);
    if (!info) return false;
    if (role.hitCount < info.deadRound) {
      role.hitCount++;
      return false;
    }
    const margin = isLate ? MARGIN.after : MARGIN.before;
    const isAhead = this.progress - enemies.progress > margin;
    if (isAhead && info.deadStep >= Math.max(this.step, enemies.step)) return false;
    return !this.isComplete;
  }

  /** Each soldier once. */
  count(role: Role): void {
    if (this.counted.has(role)) return;
    this.counted.add(role);
    this.book(role.armyID, 1);
  }

  book(armyID: number, killed: number): void {
    this.infos.find((info) => info.armyID === armyID && info.lastCount >= killed)?.setKilViewCount(killed);
    this.fallen += killed;
  }
}
