// One kind of troops and how many of it go, for windows without a plan behind them.
import type { FightNewArmyInfo } from '#battle/plan/FightNewArmyInfo';
import { FightNewPlanArmyCell } from '#battle/plan/FightNewPlanArmyCell';
import { register } from '#core/registry';

export class GuideFightNewPlanArmyCell extends FightNewPlanArmyCell {
  static {
    register('GuideFightNewPlanArmyCell', this);
  }

  private troops: FightNewArmyInfo | null = null;
  private chosen = 0;
  private needed = Number.POSITIVE_INFINITY;
  private onChanged: () => unknown = () => {};
  /** Whether they beat the enemy or are beaten by him, and what a tap on that sign does. */
  private beats: boolean | null = null;
  private onSign: () => unknown = () => {};

  override onInit(): void {
    super.onInit((_, count) => {
      this.count = count;
      this.onChanged();
    });
  }

  setArmyInfo(troops: FightNewArmyInfo): void {
    this.troops = troops;
    this.count = troops.armySetNum;
  }

  /** No more than these go. */
  setNeedValue(count: number): void {
    this.needed = Math.max(0, count);
    this.count = this.chosen;
  }

  setCallBack(call: () => unknown, owner: object): void {
    this.onChanged = () => call.call(owner);
  }

  setCB(call: () => unknown, owner: object): void {
    this.onSign = () => call.call(owner);
  }

  /** 1 beats, 2 beaten. */
  setShowFlag(kind: number): void {
    this.beats = kind === 1 ? true : kind === 2 ? false : null;
    this.count = this.chosen;
  }

  get count(): number {
    return this.chosen;
  }

  set count(count: number) {
    const { troops, needed } = this;
    if (!troops) return;
    this.chosen = Math.min(count, troops.most, needed);
    const counter = this.beats === null ? null : { keZhiState: this.beats, desStr: '' };
    this.show({ info: troops, count: this.chosen }, counter, () => this.onSign());
  }
}
