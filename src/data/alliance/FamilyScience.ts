// What the alliance has learnt, its shop, and the player's hunt for it.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { type ById, Donation, type DShopShow, type GangSkillData, type Time } from '#protocol/index';
import { changed } from '../counted';
import { FamilyMembers } from './FamilyMembers';

/** Ids are 100000 × kind + 1000 × sub-kind + level: levels of one science begin alike. */
const isSame = (a: number, b: number): boolean => Math.floor(a / 1000) === Math.floor(b / 1000);

/**
 * Adds learnt sciences, the shop and hunting counts to the membership data it extends. Sciences
 * and offers are held here, but the player's own skills, purchases and hunting scores live in the
 * member record of the base class. Until that record is there, their setters do nothing and the
 * purchase and hunting getters give 0.
 */
export class FamilyScience extends FamilyMembers {
  private sciences: GangSkillData[] = [];
  private offers: readonly DShopShow[] = [];
  /**
   * Null until a first list has come, so that updateDRandomShopInfo can tell a shop that isn't
   * loaded from an empty one: the former takes the offers whole, the latter ignores them.
   */
  private changingOffers: DShopShow[] | null = null;
  private shopTimes: readonly [update: Time, refresh: Time] = [0, 0];

  // ---- science -----------------------------------------------------------------------------------------------------

  setAllGangSkills(sciences: GangSkillData[] = []): void {
    this.sciences = sciences;
    changed('alliance');
  }

  setGangSkill(science: GangSkillData): void {
    // One entry is kept for each science, whatever its level. 122002 takes the place of 122001, as
    // both give 122 when divided by 1000 and rounded down, while 121001 gives 121 and is appended.
    const index = this.sciences.findIndex(({ ConfID }) => isSame(ConfID, science.ConfID));
    if (index >= 0) this.sciences[index] = science;
    else this.sciences.push(science);
    changed('alliance');
  }

  private scienceLike(id: number): GangSkillData | undefined {
    return this.sciences.find(({ ConfID }) => isSame(ConfID, id));
  }

  /** The level that was reached; -1 where nothing was. So are the next two. */
  getGangSkillById(id: number): number {
    // The whole id comes back, such as 122002, not the bare level 2.
    return this.scienceLike(id)?.ConfID ?? -1;
  }

  getGangSkillExplById(id: number): number {
    return this.scienceLike(id)?.CurExp ?? -1;
  }

  getGangSkillUpCd(id: number): Time {
    return this.scienceLike(id)?.CD ?? -1;
  }

  getGangSkillMinType(id: number): number {
    // For 122003 the remainder is 22003, which gives 22.
    return Math.floor((id % 100_000) / 1000);
  }

  /** This level, or a higher one. */
  isStudyGangSkillState(id: number): boolean {
    // Just the highest level is held, so lower ones have to count through the comparison: with
    // 122002 held, 122001 is true and 122003 is false.
    return this.sciences.some(({ ConfID }) => isSame(ConfID, id) && ConfID >= id);
  }

  getGangSkillByType(type: number): number {
    // Gives the first held science of the type. An id without a table row counts as type 0.
    return this.sciences.find(({ ConfID }) => typeOf(ConfID) === type)?.ConfID ?? -1;
  }

  /** The most that a learnt level of the type gives. */
  protected bestOf(type: number): number {
    const learnt = csvMgr
      .getDataArr('GangScienceSkill', { Type: type })
      .filter(({ Id }) => this.isStudyGangSkillState(Id));
    // Add is the total of a level, not a step, so the largest is taken instead of the sum: learnt
    // levels with 1 and 2 give 2. The leading 0 keeps Math.max from returning -Infinity when
    // nothing is learnt.
    return Math.max(0, ...learnt.map(({ Add }) => Add));
  }

  /** -1: any type. */
  IsCanFreeUpgradeSkill(type = -1): boolean {
    const used = App.P.getMemberSkillFree();
    return this.sciences.some(({ ConfID, CurExp }) => {
      // The row is that of the level held now, so both limits below change as soon as setGangSkill
      // brings the next level. Sciences without a row are passed over.
      const row = csvMgr.getCsvData('GangScienceSkill')?.[ConfID];
      if (!row || (type !== -1 && row.Type !== type)) return false;
      // Both limits are strict: 10 of 10 experience is full, and with Num2 at 3 a third used
      // donation ends it.
      return CurExp < row.UpExp && row.Num2 > used;
    });
  }

  /** The player's own. */
  setMemberSkill(skill: { ConfID: number }): void {
    const self = this.getMyFamilyMemberInfo();
    if (!self) return;
    // Matches by the whole id, unlike setGangSkill, so two levels of one science would stand side
    // by side. The entry that was set last is at the end.
    self.MemberSkills = [...(self.MemberSkills ?? []).filter(({ ConfID }) => ConfID !== skill.ConfID), skill];
  }

  getMemberSkillDonateNum(kind: number): number {
    return kind === Donation.Resources ? App.P.getMemberSkillFree() : App.P.getMemberSkillCash();
  }

  /** When the next free donation is due; null when it is. */
  getGangSkillDonateCd(): Time | null {
    // A time of 0 becomes null as well as a missing one.
    return App.P.getMemberSkillFreeLook()[0] || null;
  }

  // ---- shop --------------------------------------------------------------------------------------------------------

  setDShopShows(offers: readonly DShopShow[] = []): void {
    this.offers = offers;
  }

  getDShopShows(): readonly DShopShow[] {
    return this.offers;
  }

  setDRandomShopShows(offers: DShopShow[] = []): void {
    this.changingOffers = offers;
  }

  getDRandomShopShows(): readonly DShopShow[] {
    return this.changingOffers ?? [];
  }

  /** Offers that aren't held are left out. */
  updateDRandomShopInfo(offers: DShopShow[]): void {
    const held = this.changingOffers;
    // A loaded list is changed in place, so the array given to setDRandomShopShows changes too.
    if (!held) this.changingOffers = offers;
    else for (const offer of offers) replace(held, offer);
  }

  setDShopUpTime(update: Time, refresh: Time): void {
    this.shopTimes = [update, refresh];
  }

  getNextShopTime(): Time {
    return this.shopTimes[0];
  }

  getNextDShopTime(): Time {
    return this.shopTimes[1];
  }

  updateSelfDShopBuyTimes(bought: ById<number>): void {
    const self = this.getMyFamilyMemberInfo();
    if (self) self.GDShop = bought;
  }

  getSelfDShopBuyTimes(offerId: number): number {
    return this.getMyFamilyMemberInfo()?.GDShop?.[offerId] ?? 0;
  }

  // ---- hunting -----------------------------------------------------------------------------------------------------

  /** The end of a hunt is told until the server has heard it, so its answer may come twice: only the first one counts. */
  isHuntAwaited = false;

  getSelfTodayHuntingScore(): number {
    return this.getMyFamilyMemberInfo()?.HuntingDayPoint ?? 0;
  }

  getSelfTodayExchangeFood(): number {
    return this.getMyFamilyMemberInfo()?.HuntingDayFood ?? 0;
  }

  updateSelfTodayHuntingInfo(score: number, food: number): void {
    const self = this.getMyFamilyMemberInfo();
    if (self) Object.assign(self, { HuntingDayPoint: score, HuntingDayFood: food });
  }

  updateSelfTodayHuntiongScore(score: number): void {
    // Adds to the score where the method above sets it: 40 and then 10 make 50. The food is passed
    // along unchanged because both are written together.
    this.updateSelfTodayHuntingInfo(this.getSelfTodayHuntingScore() + score, this.getSelfTodayExchangeFood());
  }
}

/**
 * Declared below the class that uses it, which works because the methods run only after the module
 * has been loaded.
 */
const typeOf = (id: number): number => csvMgr.getCsvData('GangScienceSkill')?.[id]?.Type ?? 0;

function replace(offers: DShopShow[], offer: DShopShow): void {
  const index = offers.findIndex(({ DShopId }) => DShopId === offer.DShopId);
  // The offer keeps its place in the list, so the order on display doesn't jump.
  if (index >= 0) offers[index] = offer;
}
