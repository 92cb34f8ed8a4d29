// One skill of a hero.
import { LMgr } from '#core/language/LMgr';
import type { SkillObj } from '#protocol/index';
import { itemInfo } from '../items/itemInfo';
import { skillLevelRow } from './levelRows';

export class HeroSkillInfoData {
  /** The skill's item; 0 is an empty slot. */
  cfgID: number;
  level: number;
  exp: number;

  /**
   * Without a skill all three fields become 0, which is how an empty slot looks.
   */
  constructor(skill?: SkillObj | null) {
    this.cfgID = Number(skill?.Id ?? 0);
    this.level = Number(skill?.Lv ?? 0);
    this.exp = Number(skill?.Exp ?? 0);
  }

  getName(): string {
    const item = itemInfo(this.cfgID);
    return item ? LMgr.TC(item.row.Name) : '';
  }

  getSkillType(): number {
    return itemInfo(this.cfgID)?.skillType ?? 0;
  }

  /**
   * Looked up by skill and current level. Where the table has no such row it is 0, so the slot
   * adds nothing to the hero's total skill power.
   */
  getPower(): number {
    return skillLevelRow(this.cfgID, this.level)?.Power ?? 0;
  }
}
