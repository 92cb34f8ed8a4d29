// A hero of the player: what follows from his record, and whether something can be done for him (the red points).

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { starsOf, stepsOf } from '#data/heroes/stars';
import { type HeroObj, HeroState, type ItemPair } from '#protocol/index';
import { getTotalAmount } from '../items/amounts';
import { itemInfo } from '../items/itemInfo';
import { HeroSkillInfoData } from './HeroSkillInfoData';
import { huntingRate } from './huntingRate';
import { heroLevelRow, skillLevelRow } from './levelRows';

const ownedExp = (items: readonly ItemPair[]): number =>
  items.reduce((sum, [id, each]) => sum + getTotalAmount(id) * each, 0);

export class HeroInfoData {
  readonly cfgID: number;
  level: number;
  exp: number;
  star: number;
  state: HeroState;
  power: number;
  /** The post that he holds; 0 is none. */
  appoint: number;
  /** War, development and support. */
  attr: readonly number[];
  /** By slot. */
  lstSkills: HeroSkillInfoData[];

  constructor(hero: HeroObj) {
    this.cfgID = Number(hero.Id);
    this.level = Number(hero.Lv);
    this.exp = Number(hero.Exp);
    this.star = Number(hero.Star);
    this.state = hero.State ?? HeroState.Standby;
    this.power = Number(hero.Power);
    this.appoint = Number(hero.Appoint ?? 0);
    this.attr = hero.Attr ?? [];
    this.lstSkills = (hero.Skills ?? []).map((skill) => new HeroSkillInfoData(skill));
  }

  private get row(): Row<'Hero'> | null {
    return csvMgr.getCsvData('Hero')?.[this.cfgID] ?? null;
  }

  get attWar(): number {
    return this.attr[0] ?? 0;
  }

  get attGrow(): number {
    return this.attr[1] ?? 0;
  }

  get attAux(): number {
    return this.attr[2] ?? 0;
  }

  get type(): number {
    return this.row?.Type ?? 0;
  }

  get quality(): number {
    return this.row?.Quality ?? 0;
  }

  /** The big star shown, and the small ones within it. */
  get starBig(): number {
    return starsOf(this.star);
  }

  get starRank(): number {
    return stepsOf(this.star);
  }

  /** Troops that he can lead; -1 for a hero that the table lacks. */
  get armyCount(): number {
    const { row } = this;
    return row ? row.MarchNum + Math.floor(this.attWar / Global.it().getHeroBaseAttrOdds()) : -1;
  }

  get maxSkills(): number {
    return listCell(this.row?.SkillId).length;
  }

  getName(): string {
    const { row } = this;
    return row ? LMgr.TC(row.Name) : '';
  }

  /** Not strict: defending counts as free. */
  IsFree(strict = true): boolean {
    return this.state === HeroState.Standby || (!strict && this.state === HeroState.Defend);
  }

  // ---- skills ------------------------------------------------------------------------------------------------------

  private get ownSkill(): number {
    return listCell<number>(this.row?.SkillId)[0] ?? 0;
  }

  getFirstSkillConfig(): Row<'Item'> | null {
    return itemInfo(this.ownSkill)?.row ?? null;
  }

  getFistSkillData(): HeroSkillInfoData | null {
    const { ownSkill } = this;
    return this.lstSkills.find(({ cfgID }) => cfgID === ownSkill) ?? null;
  }

  getAllSkillPower(): number {
    return this.lstSkills.reduce((sum, skill) => sum + skill.getPower(), 0);
  }

  /** An open slot is empty, and there is a book that he doesn't know. */
  IsCanLearnSkill(checkFree = false, checkBooks = true): boolean {
    if (!checkBooks || (checkFree && !this.IsFree()) || !this.hasOpenSlot()) return false;
    return App.B.getHaveSkills(0).some((book) => !this.lstSkills.some(({ cfgID }) => cfgID === book));
  }

  private hasOpenSlot(): boolean {
    for (let slot = 1; slot < this.maxSkills; slot++) {
      const unlock = Global.it().getHeroSkillUnlockLevel(slot);
      if (unlock > 0 && this.level >= unlock && !this.lstSkills[slot]?.cfgID) return true;
    }
    return false;
  }

  /** The level that a skill would reach with all experience items that the player has. */
  getSkillMaxLev(skill: HeroSkillInfoData, starBig: number): number {
    const cap = Global.it().getHeroSkillMaxLevelByStar(starBig);
    let exp = ownedExp(Global.it().getHeroUpgradeSkillItems()) + skill.exp;
    let reached = skill.level;
    for (let level = skill.level; level < cap; level++) {
      const row = skillLevelRow(skill.cfgID, level);
      if (!row) continue;
      exp -= row.Exp;
      if (exp < 0) break;
      reached = level + 1;
    }
    return reached;
  }

  /** His first skill could rise by two levels. */
  IsCanLevelUpSkill(): boolean {
    const [skill] = this.lstSkills;
    return skill !== undefined && this.getSkillMaxLev(skill, this.starBig) >= skill.level + 2;
  }

  // ---- levels and stars --------------------------------------------------------------------------------------------

  private get levelCap(): number {
    return Global.it().getHeroMaxLevelByStar(this.starBig);
  }

  IsMaxLevel(): boolean {
    return !heroLevelRow(this.quality, this.level + 1) || this.level >= this.levelCap;
  }

  IsMaxStar(): boolean {
    const { row } = this;
    return row !== null && this.star >= listCell(row.StarCost).length;
  }

  /** How much of the experience would be lost at the highest level. */
  GetUpgradeExp(amount: number): number {
    const { quality } = this;
    let held = this.exp;
    let left = amount;
    for (let level = this.level; level < this.levelCap; level++) {
      const needed = heroLevelRow(quality, level)?.Exp ?? Number.NaN;
      if (Number.isNaN(needed) || !heroLevelRow(quality, level + 1)) continue;
      if (left + held <= needed) return 0;
      if (held < needed) {
        left -= needed - held;
        held = 0;
      } else left -= needed;
    }
    return left;
  }

  /** With the experience items that the player has. */
  IsCanLevelUp(): boolean {
    if (this.IsMaxLevel()) return false;
    const needed = Number(heroLevelRow(this.quality, this.level + 1)?.Exp) - this.exp;
    return ownedExp(Global.it().getHeroUpgradeLevelItems()) >= needed;
  }

  IsCanUpgradeStar(checkFree = false): boolean {
    const { row } = this;
    if (!row || this.IsMaxStar() || (checkFree && !this.IsFree())) return false;
    const needed = listCell<number>(row.StarCost)[this.star] ?? 0;
    return getTotalAmount(row.Fragment) >= needed;
  }

  // ---- alliance ----------------------------------------------------------------------------------------------------

  /** What he multiplies in the alliance's hunt. */
  getUnionHuntingRate(): number {
    return huntingRate(this.level, this.starBig, this.quality);
  }
}
