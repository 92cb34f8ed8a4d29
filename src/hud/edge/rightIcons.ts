// The icons at the right edge: shops, gifts and events. A new event is a row here.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityDZPData } from '#data/activities/ActivityDZPData';
import { OnlineSecsAwardData } from '#data/activities/OnlineSecsAwardData';
import { EmperorData } from '#data/emperor/EmperorData';
import { MCData } from '#data/famousCities/MCData';
import { OneFlagData } from '#data/player/OneFlagData';
import { isOpen } from '#data/progress/FunOpen';
import { FirstRechargeData } from '#data/recharge/FirstRechargeData';
import { GrandLoginData } from '#data/recharge/GrandLoginData';
import { NewShopData } from '#data/shops/NewShopData';
import { SuperShopData } from '#data/shops/SuperShopData';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { tutorial } from '#map/data/tutorial';
import { BuildType, RechType } from '#protocol/index';
import { ActivityGroup, ActivityPage, ActivityTab } from '#types/activities';
import { HUDMenuType as Icon } from '#types/cdef/screens';
import { FunOpenType } from '#types/features';
import { GiftShopPage } from '#types/shops';
import type { EdgeIcon } from './EdgeIcon';

const TO_DESKTOP = 51518;
const WHY_TO_DESKTOP = 51513;

/**
 * For moments on the server's clock. A moment that has just been reached, with 0 seconds left, is
 * no longer ahead.
 */
const isAhead = (time: number): boolean => CGame.time.getLastSec(time) > 0;

/** Red points of a group of activities. */
const newsOf = (group: ActivityGroup): number => ActivityData.it().getMainBtnTypeRPData(group).redNum;

/** Activities of one kind that run, by their ids. */
const runningOf = (group: ActivityGroup, page: ActivityPage) => (): number[] => [
  ...new Set(
    ActivityData.it()
      .getUITypeAllAcData(group, page)
      .map(({ cfg }) => Number(cfg.ActivityId)),
  ),
];
/**
 * Looks the entry up anew on each call. It may find nothing once the activity is gone, hence the
 * optional access in the rows that read it.
 */
const entryOf = (group: ActivityGroup, page: ActivityPage, id: number) =>
  ActivityData.it().getCurTypeAcData(group, page, id, 0);
/**
 * A wheel without an entry ends at 0. The row both shows the icon and counts down by this value.
 */
const wheelEnds = (id: number): number =>
  Number(entryOf(ActivityGroup.BigWheels, ActivityPage.BigWheel, id)?.serverData.RewardTime ?? 0);

const hasLimitedOffer = (): boolean => App.P.getShopData().IsShowTimeLimitRedHotFlag();

export function getShopRedNum(): number {
  // App.M may be absent, which counts as having no shop building.
  const hasShop = App.M?.isHasBuildBuilding(BuildType.GiftShop) ?? false;
  // The limited offer adds a single point, and just when the building stands: 3 points from the
  // videos become 4.
  return NewShopData.it().videoShopBuyRP.redNum + (hasLimitedOffer() && hasShop ? 1 : 0);
}

/** The page of the shop that opens first. */
export const shopPage = (): GiftShopPage =>
  hasLimitedOffer() ? GiftShopPage.PAGE_LIMIT_TIME : GiftShopPage.PAGE_EMONEY;

/**
 * Any link of the chain may be missing, before the gifts are loaded or after one is gone; the rows
 * then fall back to a time of 0.
 */
const giftOf = (id: number) => App.P.getTriggerGift()?.List?.[id];

/** A row for each event that has a tab of its own in the activities' window. */
const event = (type: Icon, tab: ActivityTab, runs: () => boolean, ends: () => number): EdgeIcon => ({
  type,
  open: () => CGame.ui.showPanel('ActivityMainWnd', tab),
  // The activities' feature must be open before the event's own state is even asked.
  shown: () => isOpen(FunOpenType.TYPE_1010) && runs(),
  ends,
});

/** The alliance's comes before the world's. */
const hasAllianceAuction = (): boolean => App.P.getGangId() > 0 && App.F.auction.isRunning;

/**
 * Type_6 occurs in two rows, so a type alone doesn't identify a row. Their conditions keep them
 * apart.
 */
export const rightIcons: readonly EdgeIcon[] = [
  event(
    Icon.Type_5,
    ActivityTab.mingCheng,
    () => MCData.it().IsBattleState(),
    () => MCData.it().activityTime,
  ),
  event(
    Icon.Type_2,
    ActivityTab.DragonComming,
    () => DragonComingData.it().IsRuning(),
    () => DragonComingData.it().endTime,
  ),
  event(
    Icon.Type_12,
    ActivityTab.yiJiShiNian,
    () => App.P.getRuinsData().IsActivityRun(),
    () => App.P.getRuinsData().getActivityEndTime(),
  ),
  event(
    Icon.Type_22,
    ActivityTab.emperor,
    () => EmperorData.it().isWarKnown,
    () => EmperorData.it().emperorOpenActivity.endTime,
  ),
  {
    type: Icon.Type_6,
    window: 'AuctionUnionWnd',
    shown: hasAllianceAuction,
    ends: () => App.F.auction.end,
  },
  {
    type: Icon.Type_6,
    // The tab serves as the row's single key, and open receives it back as its argument.
    keys: () => [ActivityTab.WorldAuction],
    // The negated condition is what keeps two auction icons from standing side by side when both
    // auctions run.
    shown: () => !hasAllianceAuction() && App.F.worldAuction.isRunning,
    open: (tab) => CGame.ui.showPanel('ActivityMainWnd', tab),
    ends: () => App.F.worldAuction.end,
  },
  {
    type: Icon.Type_7,
    window: 'ServerDayGiftWnd',
    shown: () => GrandLoginData.it().IsCanShowServerGiftWnd(),
    news: () => GrandLoginData.it().IsTodayHasReward(),
  },
  {
    type: Icon.Type_14,
    open() {
      CGame.ui.showPanel('FirstRechargWnd');
      // The tap is recorded after the window has been asked for.
      OneFlagData.it().clickFirstTopUpBtn();
    },
    // One of the first three conditions is enough, but each of those after them must hold too.
    // CGame.guild may be absent; the two features then decide.
    shown: () =>
      (CGame.guild?.IsShowFirstRechageIcon() ||
        isOpen(FunOpenType.TYPE_1006) ||
        isOpen(FunOpenType.TYPE_1058)) &&
      FirstRechargeData.it().IsCanShowIcon() &&
      tutorial.showsBuildButton &&
      !ChannelMgr.it().hidesPayment(),
    news: () => FirstRechargeData.it().IsTodayGetReward(),
  },
  {
    type: Icon.Type_11,
    keys: runningOf(ActivityGroup.Hub, ActivityPage.TeamTask),
    shown: () => isOpen(FunOpenType.TYPE_1010),
    // Opens by the activity's own configuration, with null in place of a tab, because several
    // activities of this kind can run at once and each has its own icon.
    open: (id) =>
      CGame.ui.showPanel('ActivityMainWnd', null, entryOf(ActivityGroup.Hub, ActivityPage.TeamTask, id)?.cfg),
    // The server's time is converted to a number; an activity without an entry gets 0, which means
    // no countdown.
    ends: (id) => Number(entryOf(ActivityGroup.Hub, ActivityPage.TeamTask, id)?.serverData.RewardTime ?? 0),
  },
  {
    type: Icon.Type_29,
    window: 'LeapGiftWnd',
    keys: runningOf(ActivityGroup.LeapGifts, ActivityPage.LeapGift),
    // Running isn't enough: the player must have recharged before, and this very gift must still
    // be left. An id that hasLeapGift doesn't know counts as bought up.
    shown: (id) =>
      FirstRechargeData.it().IsRecharged() &&
      (App.P.getlimitRechargeData().hasLeapGift[id] ?? false) &&
      !ChannelMgr.it().hidesPayment(),
    // The window gets the whole entry, configuration and server data together, not just the id.
    args: (id) => [entryOf(ActivityGroup.LeapGifts, ActivityPage.LeapGift, id)],
  },
  {
    type: Icon.Type_33,
    window: 'BigWheelWnd',
    keys: runningOf(ActivityGroup.BigWheels, ActivityPage.BigWheel),
    // The end is tested here as well as shown, so a wheel whose time is over disappears even while
    // its activity is still listed.
    shown: (id) => isAhead(wheelEnds(id)) && isOpen(FunOpenType.TYPE_1061) && !ChannelMgr.it().hidesPayment(),
    args: (id) => [entryOf(ActivityGroup.BigWheels, ActivityPage.BigWheel, id)],
    // Points are kept for each wheel by its id; one without a record has none.
    news: (id) => ActivityDZPData.it().MainRPData[id]?.redNum ?? 0,
    ends: wheelEnds,
  },
  {
    type: Icon.Type_1,
    window: 'SuperShopWnd',
    shown: () => SuperShopData.it().IsCanShowIcon() && !ChannelMgr.it().hidesPayment(),
    news: () => SuperShopData.it().IsShowRedHot(),
    ends: () => SuperShopData.it().getEndTime(),
  },
  {
    type: Icon.Type_3,
    window: 'WelfareMainWnd',
    shown: () => isOpen(FunOpenType.TYPE_1009),
    // Reads group 1, while the activities' icon below reads group 0, so the two icons don't count
    // each other's points.
    news: () => newsOf(1),
  },
  {
    type: Icon.Type_4,
    window: 'ActivityMainWnd',
    shown: () => isOpen(FunOpenType.TYPE_1010),
    args: () => [null, null, true],
    news: () => newsOf(0),
  },
  {
    type: Icon.Type_8,
    window: 'GiftShopWnd',
    // This row asks hidePayAc, unlike the other rows that depend on payment, which ask
    // hidesPayment. The two aren't interchangeable.
    shown: () => !ChannelMgr.it().hidePayAc(),
    // The page is worked out on opening, so a limited offer that has ended no longer decides it.
    args: () => [shopPage()],
    news: getShopRedNum,
  },
  { type: Icon.Type_9, window: 'QuestionPanel', shown: () => App.P.getMailData().IsShowQuestionButton() },
  {
    type: Icon.Type_10,
    window: 'HeroGiftActivityPanel',
    // Visibility and countdown rest on the same heroGiftTime, so the icon goes when its time has
    // run out.
    shown: () => isAhead(App.P.getHeroData().heroGiftTime) && !ChannelMgr.it().hidesPayment(),
    ends: () => App.P.getHeroData().heroGiftTime,
  },
  {
    type: Icon.Type_13,
    window: 'OnlineGiftWnd',
    shown: () => OnlineSecsAwardData.it().IsCanShowIcon(),
    news: () => OnlineSecsAwardData.it().getRedHotCount(),
    // As soon as a reward waits, the end becomes 0 and the countdown gives way to the red count.
    // Until then it tells when the next one is due.
    ends: () => (OnlineSecsAwardData.it().getRedHotCount() > 0 ? 0 : OnlineSecsAwardData.it().getLastTime()),
  },
  {
    type: Icon.Type_31,
    window: 'DayGiftWnd',
    shown: () =>
      isAhead(App.P.getDayLoginEndTime()) && isOpen(FunOpenType.TYPE_1059) && !ChannelMgr.it().hidesPayment(),
    ends: () => App.P.getDayLoginEndTime(),
  },
  {
    type: Icon.Type_19,
    window: 'HeroGiftActivityPanel',
    // Object keys are strings, so they are turned back into numbers: a list with the keys 7 and 12
    // gives two icons, 7 and 12. Without a list there are none.
    keys: () => Object.keys(App.P.getTriggerGift()?.List ?? {}).map(Number),
    // A gift removed from the list has a time of 0 here and isn't shown.
    shown: (gift) => isAhead(giftOf(gift)?.Time ?? 0) && !ChannelMgr.it().hidesPayment(),
    // The window is shared with the hero's gift, whose row passes no arguments; these tell it
    // which kind and which gift to show.
    args: (gift) => [RechType.TriggerGift, gift],
    ends: (gift) => giftOf(gift)?.Time ?? 0,
  },
  {
    type: Icon.Type_34,
    window: 'ComCheckAwardWnd_2',
    // The channel has to offer the shortcut and the feature has to be open.
    shown: () => ChannelMgr.it().getIsShowSendToDesktop() && isOpen(FunOpenType.TYPE_1064),
    args: () => [
      App.U.getSortAwardList(Global.it().getWeiDuantAward()),
      LMgr.TN(TO_DESKTOP),
      LMgr.TN(WHY_TO_DESKTOP),
      true,
    ],
  },
  {
    type: Icon.Type_35,
    window: 'OtherRechargeWnd',
    shown: () => ChannelMgr.it().getIsShowOtherPay(),
  },
];
