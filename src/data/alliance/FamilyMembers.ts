// The alliance itself: who it is, who belongs to it and in which position, and what waits to be taken or decided.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import {
  type ById,
  type GangApplyInfo,
  type GangDataBase,
  type GangMember,
  type GangMemberBase,
  GangPosition,
  type ItemPair,
} from '#protocol/index';
import { UNION_JOB_TEXTS } from '#types/UnionDef';
import { changed } from '../counted';

/** A gift for newcomers. */
export interface GuideGift {
  curCfg: Row<'GangGiftList'>;
  awardCfg: ItemPair | undefined;
}

/** By id. */
const guideGifts = fromTable('GangGiftList', [] as readonly GuideGift[], ({ list }) => {
  const gifts: GuideGift[] = [];
  for (const row of list.filter(({ Type }) => Type === 0))
    gifts[row.Id] = { curCfg: row, awardCfg: listCell<ItemPair>(row.Award)[0] };
  return gifts;
});

export class FamilyMembers {
  /** The only sign of membership in the whole client; empty without an alliance. */
  private curFamilyName = '';
  private base: GangDataBase | null = null;
  /** What the alliance's notice is to be; the server may only say whether it has taken it. */
  sentNotice = '';
  private power = 0;
  private self: GangMemberBase | null = null;
  private members: ById<GangMember> | null = null;
  private byLevel: GangMember[][] = [];
  private leader: GangMember | null = null;
  private inPosition: ById<number> = {};
  private applications: ById<GangApplyInfo> = {};
  /** Pictures of alliances as Base64 text. */
  private readonly pictures: Record<string, string> = {};
  /** Gifts that wait: common ones, rare ones, and those for newcomers. */
  private gifts = { common: 0, rare: 0, guide: 0 };
  /** The tutorial has still to advise joining one. */
  showJoinFamilyTip = true;

  // ---- identity ----------------------------------------------------------------------------------------------------

  setFamilyName(name: string): void {
    App.P.setGangName(name);
    this.curFamilyName = name;
    changed('alliance');
  }

  getFamilyName(): string {
    return this.curFamilyName;
  }

  /** `known`: and what the player is in it has come. */
  getHasFamily(known = false): boolean {
    return this.curFamilyName !== '' && (!known || this.self !== null);
  }

  setGangDataBase(base: GangDataBase | null): void {
    this.base = base;
  }

  getGangDataBase(): GangDataBase | null {
    return this.base;
  }

  updateNotice(notice: string): void {
    if (this.base) this.base.Notice = notice;
  }

  setLiveness(liveness: number): void {
    if (this.base) this.base.Liveness = liveness;
  }

  getFamilyOwerName(): string {
    return this.base?.OwerName ?? '';
  }

  setCurFamilyAllPower(power: number): void {
    this.power = power;
  }

  getCurFamilyAllPower(): number {
    return this.power;
  }

  /** The first picture of an id stays. */
  setGangQQunImgStrData(id: string, picture: string): void {
    this.pictures[id] ??= picture;
  }

  getGangQQunImgStrData(): Readonly<Record<string, string>> {
    return this.pictures;
  }

  // ---- members -----------------------------------------------------------------------------------------------------

  setMyFamilyMemberInfo(self: GangMemberBase | null): void {
    this.self = self;
    changed('alliance');
  }

  getMyFamilyMemberInfo(): GangMemberBase | null {
    return this.self;
  }

  setMyFamilyMemberList(members: ById<GangMember> | null): void {
    this.members = members;
    if (!members) return;
    this.byLevel = [];
    for (const member of Object.values(members)) {
      this.byLevel[member.MemberLevel] ??= [];
      this.byLevel[member.MemberLevel]?.push(member);
      if (member.Position === GangPosition.Owner) this.leader = member;
    }
  }

  getMyFamilyMemberList(): ById<GangMember> | null {
    return this.members;
  }

  /** By level; levels that nobody has are missing. */
  getSortLvFMemberList(): readonly (readonly GangMember[])[] {
    return this.byLevel;
  }

  getTotalMemberAmount(): number {
    return Object.keys(this.members ?? {}).length;
  }

  getFamilyMengBaseData(): GangMember | null {
    return this.leader;
  }

  getFamilyMengZhuOffTime(): number {
    return this.leader?.OffLine ?? 0;
  }

  // ---- positions ---------------------------------------------------------------------------------------------------

  /** -1 without an alliance. */
  getMyUnionJob(): GangPosition | -1 {
    return this.getHasFamily(true) ? (this.self?.Position ?? 0) : -1;
  }

  IsUnionMaster(): boolean {
    return this.getMyUnionJob() === GangPosition.Owner;
  }

  /** Leader and deputy place buildings, invite, and decide who belongs to the alliance. */
  IsUnionManageUser(): boolean {
    return this.getMyUnionJob() >= GangPosition.Elders;
  }

  getAllGangJob(): string[] {
    return UNION_JOB_TEXTS.map(LMgr.TN);
  }

  getJobNameStr(position: number): string {
    const text = UNION_JOB_TEXTS[position];
    return text ? LMgr.TN(text) : '';
  }

  setPosNumData(counts: ById<number> = {}): void {
    this.inPosition = counts;
  }

  getPosTypeNum(position: number): number {
    return this.inPosition[position] ?? 0;
  }

  /** -1: as many as there are. */
  getPosTypeLimitNum(position: number): number {
    const limit = Global.it()
      .getGangPosNum()
      .find(([id]) => id === position);
    return limit?.[1] ?? -1;
  }

  // ---- what waits --------------------------------------------------------------------------------------------------

  setUnionApplyListData(applications: ById<GangApplyInfo> = {}): void {
    this.applications = applications;
  }

  getUnionApplyListData(): ById<GangApplyInfo> {
    return this.applications;
  }

  /** Somebody waits for an answer that the player may give. */
  get hasApplicants(): boolean {
    return this.IsUnionManageUser() && Object.keys(this.applications).length > 0;
  }

  setGifts(gifts: Partial<typeof this.gifts>): void {
    this.gifts = { ...this.gifts, ...gifts };
  }

  /** Boxes that the alliance's keys have brought the player. */
  setGiftBoxes(count: number): void {
    if (this.self) this.self.MemberGiftBox = count;
  }

  getUnionPTGiftNum(): number {
    return this.gifts.common;
  }

  getUnionXYGiftNum(): number {
    return this.gifts.rare;
  }

  getGuidePTGiftNum(): number {
    return this.gifts.guide;
  }

  getHasGuidePTGift(): boolean {
    return this.gifts.guide > 0 && this.getHasFamily();
  }

  getGuidePTGiftData(): readonly GuideGift[] {
    return guideGifts();
  }
}
