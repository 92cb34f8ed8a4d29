// The player's research.
import type { ById, College, CollegeObj } from '#protocol/index';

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
}
