// Buildings that have a level of their own instead of being merged.
import type { Build, BuildType } from '#protocol/index';

type Level = NonNullable<Build['List']>[string];

export class BuildData {
  private readonly list: Record<string, Level>;

  /** `builds` is the player record's own and is written in place. */
  constructor(builds: Build = {}) {
    builds.List ??= {};
    this.list = builds.List;
  }

  setData(level: Level): void {
    this.list[level.Type] = level;
  }

  /** The row of the building table that was reached, or 0. */
  getData(type: BuildType): number {
    return this.list[type]?.CId ?? 0;
  }
}
