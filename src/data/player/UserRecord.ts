// The player record and what changes in it by more than one plain value.
import type {
  ActivityProgressList,
  ById,
  CastleInfo,
  ChatToChatLog,
  HeroTJObj,
  TaskData,
  TriggerGiftObj,
  UserData,
} from '#protocol/index';
import { changed } from '../counted';
import { getPlayerHeadUrl } from '../items/names';
import { UserFields } from './UserFields';

const deviceSeconds = (): number => Math.floor(Date.now() / 1000);

/** Alliances of the system's own have ids below this. */
const FIRST_PLAYER_ALLIANCE = 10_000;

type MapField = {
  [Field in keyof UserData]-?: NonNullable<UserData[Field]> extends ById<unknown> ? Field : never;
}[keyof UserData];

export class UserRecord extends UserFields {
  getUserData(): UserData | null {
    return this.user;
  }

  /** A map of the record to write into; a lost one while there is no record. */
  private map<Field extends MapField>(field: Field): NonNullable<UserData[Field]> {
    const user: Partial<UserData> = this.written ?? {};
    user[field] ??= {} as UserData[Field];
    return user[field] as NonNullable<UserData[Field]>;
  }

  /** Plain fields that come together. */
  writeFields(fields: Partial<UserData>): void {
    if (this.written) Object.assign(this.written, fields);
  }

  /** Counted each second: red points don't follow from it, so they aren't counted again. */
  setOnlineSecond(seconds: number): void {
    if (this.user) this.user.OnlineSecond = seconds;
  }

  getHeadUrl(): string {
    return getPlayerHeadUrl(this.getUserHead());
  }

  get IsNeedShowClientRepair(): boolean {
    return !!this.user?.VersionRepairFlag;
  }

  // ---- VIP, recharge, offers ----------------------------------------------------------------------------------------

  setVipAward(level: number): void {
    const user = this.written;
    if (user) user.VipAward = withEntry(user.VipAward, level);
  }

  /** How often a recharge was bought. */
  getRechargeNum(id: number): number {
    return this.user?.RechArr?.find(([rechargeId]) => rechargeId === id)?.[1] ?? 0;
  }

  setRechargeNum(id: number, times: number): void {
    const user = this.written;
    if (!user) return;
    user.RechArr ??= [];
    const entry = user.RechArr.find(([rechargeId]) => rechargeId === id);
    if (entry) entry[1] = times;
    else user.RechArr.push([id, times]);
  }

  setTriggerGift(offer: TriggerGiftObj): void {
    const user = this.written;
    if (!user) return;
    user.TriggerGift ??= {};
    user.TriggerGift.List ??= {};
    user.TriggerGift.List[offer.CId] = offer;
  }

  setArmValGet(index: number, value: 0 | 1): void {
    const user = this.written;
    if (!user) return;
    user.ArmValGet ??= [];
    user.ArmValGet[index] = value;
  }

  // ---- alliance -----------------------------------------------------------------------------------------------------

  getIsSystemFamily(): boolean {
    return this.getGangId() > 0 && this.getGangId() < FIRST_PLAYER_ALLIANCE;
  }

  updateHuntingHeros(heroId: number): void {
    const user = this.written;
    if (user) user.HuntingLs = [...(user.HuntingLs ?? []), heroId];
  }

  updateHuntingInfo(times: number, heroIds: number[]): void {
    const user = this.written;
    if (!user) return;
    user.HuntingNum = times;
    user.HuntingLs = heroIds;
  }

  /** Puts a hero on one place of a post that exists. */
  setDangeAppoints(post: number, place: number, heroId: number): void {
    const places = this.written?.Appoints?.[post];
    if (places && place in places) places[place] = heroId;
  }

  // ---- chat and social ----------------------------------------------------------------------------------------------

  /** Files a private message under both players. False: it's there already, since servers may send one twice. */
  setChatToChatLog(log: ChatToChatLog): boolean {
    const lists = this.map('ChatToChatList');
    const said = lists[log.SendUser.Userid] ?? [];
    if (said.some((other) => isSame(other, log))) return false;
    for (const { Userid } of [log.ReceUser, log.SendUser]) {
      lists[Userid] ??= [];
      lists[Userid].push(log);
    }
    return true;
  }

  /** One more message of a player waits to be read; without `keep` all of his are read. */
  setChatToChatWait(userId: number, keep = true): void {
    const waiting = this.map('ChatToChatWait');
    if (keep) waiting[userId] = (waiting[userId] ?? 0) + 1;
    else delete waiting[userId];
  }

  setReferrerAwardPrevious(reply: { AwardId: number; Flag1User: number }): void {
    stamp(this.map('ReferrerAwardPrevious'), reply);
  }

  setReferrerAwardNext(reply: { AwardId: number; Flag1User: number }): void {
    stamp(this.map('ReferrerAwardNext'), reply);
  }

  /** An advert's reward was taken; `reset` forgets all others. */
  setLookAd(id: number, reset = false): void {
    const user = this.written;
    if (user) user.LookAd = { ...(reset ? {} : user.LookAd), [id]: deviceSeconds() };
  }

  setActivityCommMap(key: number, value: ActivityProgressList): void {
    this.map('ActivityCommMap')[key] = value;
  }

  // ---- tasks and flags ----------------------------------------------------------------------------------------------

  setOpenFlag(ids: readonly number[]): void {
    const flags: ById<number> = this.map('OpenFlag');
    for (const id of ids) flags[id] = id;
  }

  setOneFlag(key: string | number, value: string): void {
    this.map('OneFlag')[key] = value;
  }

  /** Tasks that the player doesn't have are left out. */
  setPTaskDatas(tasks: readonly TaskData[]): void {
    const held = this.written?.PTaskDatas ?? [];
    for (const task of tasks) {
      const index = held.findIndex(({ Id }) => Id === task.Id);
      if (index >= 0) held[index] = task;
    }
    changed('tasks');
  }

  setMSTaskData(index: number, task: TaskData): void {
    const user = this.written;
    if (!user) return;
    user.MSTaskDatas ??= [];
    user.MSTaskDatas[index] = task;
  }

  setMSTaskState(index: number, state: TaskData['Do']): void {
    const task = this.written?.MSTaskDatas?.[index];
    if (task) task.Do = state;
  }

  updateTaskDOkBox(id: number): void {
    const user = this.written;
    if (user) user.DTaskOkBox = withEntry(user.DTaskOkBox, id);
  }

  setHeroTJObj(heroes: readonly HeroTJObj[]): void {
    const user = this.written;
    if (!user) return;
    user.HeroTJ ??= {};
    user.HeroTJ.List ??= {};
    for (const hero of heroes) user.HeroTJ.List[hero.CId] = hero;
  }

  // ---- city, expedition ---------------------------------------------------------------------------------------------

  setCastleInfo(skin: CastleInfo): void {
    this.map('CastleInfos')[skin.CId] = skin;
  }

  removeCastleInfo(skinId: number): void {
    delete this.map('CastleInfos')[skinId];
  }

  /** Marks the skins that the castle wears. */
  setCastleInfo_2(): void {
    const { CId, MCId } = this.getCastle() ?? {};
    for (const skin of Object.values(this.getCastleInfo()))
      skin.State = skin.CId === CId || skin.CId === MCId ? 1 : 0;
  }

  setChapterAward(id: number): void {
    this.takeExpeditionAward('ChapterAward', id);
  }

  setMingAward(id: number): void {
    this.takeExpeditionAward('MingAward', id);
  }

  private takeExpeditionAward(kind: 'ChapterAward' | 'MingAward', id: number): void {
    const expedition = this.written?.Expedition;
    if (expedition) expedition[kind] = { ...expedition[kind], [id]: 1 };
  }

  /** End of the march queue that new players get. */
  getNewRoleTeamTime(): number {
    return this.user?.NewRoleQueue?.Time ?? 0;
  }

  getMusterSetFlag(): boolean {
    return this.user?.MusterSet?.Flag === 1;
  }
}

const withEntry = (list: readonly number[] = [], entry: number): number[] =>
  list.includes(entry) ? [...list] : [...list, entry];

const isSame = (one: ChatToChatLog, other: ChatToChatLog): boolean =>
  one.ChatTime === other.ChatTime &&
  one.Txt === other.Txt &&
  one.SendUser.Userid === other.SendUser.Userid &&
  one.ReceUser.Userid === other.ReceUser.Userid;

function stamp(
  awards: ById<ById<number>>,
  { AwardId, Flag1User }: { AwardId: number; Flag1User: number },
): void {
  awards[AwardId] = { ...awards[AwardId], [Flag1User]: deviceSeconds() };
}
