// The player's research.
import { type ArmType, BuildType, type ById, type College, type CollegeObj } from '#protocol/index';
import { CollegeType } from '#types/CollegeType';

export class CollegeData {
  private readonly list: ById<CollegeObj>;

  /** `research` is the player record's own and is written in place. */
  constructor(research: College = { MaxNum: 0 }) {
    research.List ??= {};
    this.list = research.List;
  }

  setData(line: CollegeObj): void {
    this.list[line.Type] = line;
  }

  /** Null for a line that hasn't been started. */
  getData(type: number): CollegeObj | null {
    return this.list[type] ?? null;
  }

  /** The row of table College that sets the highest level of a kind of troops, or 0. */
  getArmyMaxGroupLev(type: ArmType): number {
    return this.getData(CollegeType.TYPE_2 + type)?.CId ?? 0;
  }

  /** The same for buildings that are merged: camps and houses. */
  getBuildMaxGroupLev(type: BuildType): number {
    const line = type === BuildType.House ? CollegeType.TYPE_5 : CollegeType.TYPE_5 + type;
    return type <= BuildType.House ? (this.getData(line)?.CId ?? 0) : 0;
  }
}
