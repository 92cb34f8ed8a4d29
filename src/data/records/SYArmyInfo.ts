// Troops of one kind on the drill ground.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';

export class SYArmyInfo {
  readonly level: number;
  /** What they can be merged into, or 0. */
  readonly nextArmyID: number;
  private readonly type: number;

  constructor(
    readonly armyID: number,
    readonly amount: number,
  ) {
    const row = csvMgr.getDataById('Arms', armyID);
    this.level = row?.Level ?? 0;
    this.nextArmyID = Math.max(0, row?.NextId ?? 0);
    this.type = row?.Type ?? 0;
  }

  /** Research sets the highest level of each kind of troops. */
  IsCanUpgrade(): boolean {
    const research = App.C.getArmyMaxGroupLev(this.type);
    const highest = research > 0 ? csvMgr.getDataById('College', research)?.Value : 0;
    return this.nextArmyID > 0 && (highest ?? 0) > this.level;
  }
}
