// A talent that the player has learned.
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '../attributes/AttributeData';

export class PlayerCollegeCellInfo {
  constructor(
    readonly id: number,
    readonly level: number,
  ) {}

  getConfig(): Row<'PlayerCollege'> | null {
    return csvMgr.getCsvData('PlayerCollege')?.[this.id] ?? null;
  }

  get maxLevel(): number {
    return this.getConfig()?.Level ?? 1;
  }

  get type(): number {
    return this.getConfig()?.Type ?? 0;
  }

  get isComplete(): boolean {
    return this.level === this.maxLevel;
  }

  /** What it gives at a level; without one at its own. */
  getAttribString(level = 0): string {
    const row = this.getConfig();
    const gain = row && new AttributeData().formatFromConfigID(row.AttrId).getFirstValue();
    return gain ? gain.getValueString(gain.value * (level || this.level)) : '';
  }
}
