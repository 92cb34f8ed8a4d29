// A talent that the player has learned.
import { csvMgr } from '#core/tables/csvMgr';
import { AttributeData } from '../attributes/AttributeData';
import type { TalentRow } from './tables';

export class PlayerCollegeCellInfo {
  constructor(
    readonly id: number,
    readonly level: number,
  ) {}

  getConfig(): TalentRow | null {
    return csvMgr.getCsvData('PlayerCollege')?.[this.id] ?? null;
  }

  get maxLevel(): number {
    return Number(this.getConfig()?.Level ?? 1);
  }

  get type(): number {
    return Number(this.getConfig()?.Type ?? 0);
  }

  get isComplete(): boolean {
    return this.level === this.maxLevel;
  }

  /** What it gives at a level; without one at its own. */
  getAttribString(level = 0): string {
    const row = this.getConfig();
    const gain = row && new AttributeData().formatFromConfigID(Number(row.AttrId)).getFirstValue();
    return gain ? gain.getValueString(gain.value * (level || this.level)) : '';
  }
}
