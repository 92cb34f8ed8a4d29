// The player's friends, who would like to be one, and whom he doesn't want to hear.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import type { ById, FriendBaseInfo, FriendPointObj, VisitTarInfo } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { changed, counted } from '../counted';
import { isOpen } from '../progress/FunOpen';
import { storeOf } from '../stores';

type People = ById<FriendBaseInfo>;

/** `Get`: a friendship point waits. */
const WAITS = 1;

/**
 * Keeps three maps by player id, for friends, applicants and blocked players, which the servers'
 * messages replace as a whole or change in single entries. `IsFriendPointRedFlag` is counted from
 * `friends`, so what changes the list or its points has to call `changed('friends')`. Applications
 * and blocked players don't enter that count and are stored without it.
 */
export class FriendData {
  static {
    register('FriendData', this);
  }

  private friends: People = {};
  private applications: People = {};
  private blocked: People = {};
  /** Applications haven't been looked at. */
  applyFlag = false;
  /** Friendship points taken today. */
  private taken = 0;

  static it(): FriendData {
    return storeOf(FriendData);
  }

  // ---- friends -----------------------------------------------------------------------------------------------------

  setFriendList(friends: People = {}): void {
    // A missing list empties the old one. The map is kept as it was passed, not copied.
    this.friends = friends;
    changed('friends');
  }

  getFriendData(): People {
    return this.friends;
  }

  isFriend(userId: string): boolean {
    return userId in this.friends;
  }

  getFriendInfo(userId: string | number): FriendBaseInfo | null {
    return this.friends[userId] ?? null;
  }

  /** Who is there, who has a gift, the strongest. */
  getFriendList(): FriendBaseInfo[] {
    // Whether there is a gift is found out once for each friend, before sorting, and not again at
    // each comparison. The keys are spread into a new array, so sorting doesn't touch the stored
    // map.
    const gifts = new Map(Object.values(this.friends).map((friend) => [friend, this.IsHasGift(friend)]));
    // Each rule decides only when those before it are equal: somebody online without a gift and
    // with power 5 stands before somebody offline with a gift and power 900. The id comes last and
    // keeps the order of equals steady.
    return [...gifts.keys()].sort(
      (a, b) =>
        Number(!b.OffLine) - Number(!a.OffLine) ||
        Number(gifts.get(b)) - Number(gifts.get(a)) ||
        b.Power - a.Power ||
        a.FriendId - b.FriendId,
    );
  }

  /** A visit to his city still gives something. */
  IsHasGift(friend: FriendBaseInfo | null): boolean {
    // The player's own visits have to be left too, whoever the friend is. While `App.M` isn't
    // there they count as 0, so nobody has a gift.
    if (!friend || !((App.M?.getVisitMainCityAwardLastNum() ?? 0) > 0)) return false;
    // A friend without `TarInfo` counts as not visited yet. With a limit of 3, two awarded visits
    // still leave a gift and three don't.
    return (friend.TarInfo?.BVisitAwardNum ?? 0) < Global.it().getVisitMaxBCityAwardNum();
  }

  IsCanHelp(friend: FriendBaseInfo | null): boolean {
    if (!friend) return false;
    const {
      BHelpArmNum = 0,
      BHelpCollegeNum = 0,
      BHelpGodBeastNum = 0,
      BHelpHospitalNum = 0,
    } = friend.TarInfo ?? {};
    const most = Global.it();
    // One kind of help below its limit is enough, even if the other three are used up. Missing
    // numbers count as 0.
    return (
      BHelpArmNum < most.getVisitBHelpArmNum() ||
      BHelpCollegeNum < most.getVisitBHelpCollegeNum() ||
      BHelpGodBeastNum < most.getVisitBHelpGodBeastNum() ||
      BHelpHospitalNum < most.getVisitBHelpHosptialNum()
    );
  }

  /** What his city has had of visitors today. */
  updateTarInfo(userId: number, visits: VisitTarInfo): void {
    const friend = this.getFriendInfo(userId);
    // The friend is changed in place, and an unknown id is passed over. `changed` isn't needed, as
    // the counted red point reads only `Send` and `Get`.
    if (friend) friend.TarInfo = visits;
  }

  // ---- friendship points -------------------------------------------------------------------------------------------

  updateFriendGetFlag(userId: number): void {
    const friend = this.getFriendInfo(userId);
    if (friend) friend.Get = WAITS;
    changed('friends');
  }

  updateFriendPointOnce({ UId, Get, Send }: FriendPointObj): void {
    const friend = this.getFriendInfo(UId);
    // Both fields are overwritten together. With `Send` 1 and `Get` 2 the friend no longer lights
    // the red point: something was sent, and `Get` isn't `WAITS`.
    if (friend) Object.assign(friend, { Get, Send });
    changed('friends');
  }

  updateFrindPointList(points: readonly FriendPointObj[] = []): void {
    for (const point of points) this.updateFriendPointOnce(point);
  }

  updateFriendDayPointNum(taken: number): void {
    // This is the whole number for today, which replaces the old one and isn't added to it.
    this.taken = taken;
    changed('friends');
  }

  getFriendDayPoint(): number {
    return this.taken;
  }

  // ---- applications and blocked players ------------------------------------------------------------------------------

  setApplyList(applications: People = {}): void {
    this.applications = applications;
    // Set anew with each list, so an empty or missing one puts the flag out. `IsFriendRedFlag`
    // reads it directly at each call, outside of what is counted.
    this.applyFlag = Object.keys(applications).length > 0;
  }

  getApplyList(): FriendBaseInfo[] {
    return Object.values(this.applications);
  }

  updateBlackUserMap(blocked: People = {}): void {
    this.blocked = blocked;
  }

  deleteBlackUser(userId: number): void {
    // Removes the player from the very map that `getBlackFriendData` hands out. An id that isn't
    // there changes nothing.
    delete this.blocked[userId];
  }

  getBlackFriendData(): People {
    return this.blocked;
  }

  getBlackFriendList(): FriendBaseInfo[] {
    return Object.values(this.blocked);
  }

  isBlackFriend(userId: string): boolean {
    return userId in this.blocked;
  }

  // ---- red points --------------------------------------------------------------------------------------------------

  /** A point can be sent or taken. */
  readonly IsFriendPointRedFlag = counted(['friends'], () =>
    Object.values(this.friends).some(({ Send, Get }) => !Send || Get === WAITS),
  );

  IsFriendRedFlag(): boolean {
    // While the feature is closed, neither applications nor points show a red point.
    return isOpen(FunOpenType.TYPE_1041) && (this.applyFlag || this.IsFriendPointRedFlag());
  }
}
