// The icons at the right edge: shops, gifts and events. A new event is a row here.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { OnlineSecsAwardData } from '#data/activities/OnlineSecsAwardData';
import { FunOpen } from '#data/progress/FunOpen';
import { NewShopData } from '#data/shop/NewShopData';
import { SuperShopData } from '#data/shop/SuperShopData';
import { BuildType, RechType } from '#protocol/index';
import { HUDMenuType as Icon } from '#types/cdef/screens';
import { FunOpenType } from '#types/features';
import { GiftShopPage } from '#types/shops';
import type { EdgeIcon } from './EdgeIcon';

const isOpen = (feature: FunOpenType): boolean => FunOpen.it().IsFunOpen(feature);
const isAhead = (time: number): boolean => CGame.time.getLastSec(time) > 0;
export const showsPayment = (): boolean => !ChannelMgr.it().hidePayAc() && !ChannelMgr.it().delayHidePayAc();

/** Red points of a group of activities. */
const newsOf = (group: number): number => service('ActivityData')?.getMainBtnTypeRPData?.(group)?.redNum ?? 0;

const hasLimitedOffer = (): boolean => {
  const shop = App.P.getShopData();
  return shop.IsTimeLimitOpen() && shop.IsShowTimeLimitRedHotFlag();
};

export function getShopRedNum(): number {
  const hasShop = App.M?.isHasBuildBuilding(BuildType.GiftShop) ?? false;
  return NewShopData.it().videoShopBuyRP.redNum + (hasLimitedOffer() && hasShop ? 1 : 0);
}

const giftOf = (id: number) => App.P.getTriggerGift()?.List?.[id];

export const rightIcons: readonly EdgeIcon[] = [
  {
    type: Icon.Type_1,
    window: 'SuperShopWnd',
    shown: () => SuperShopData.it().IsCanShowIcon() && showsPayment(),
    news: () => SuperShopData.it().IsShowRedHot(),
    ends: () => SuperShopData.it().getEndTime(),
  },
  {
    type: Icon.Type_3,
    window: 'WelfareMainWnd',
    shown: () => isOpen(FunOpenType.TYPE_1009),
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
    shown: () => !ChannelMgr.it().hidePayAc(),
    args: () => [hasLimitedOffer() ? GiftShopPage.PAGE_LIMIT_TIME : GiftShopPage.PAGE_EMONEY],
    news: getShopRedNum,
  },
  { type: Icon.Type_9, window: 'QuestionPanel', shown: () => App.P.getMailData().IsShowQuestionButton() },
  {
    type: Icon.Type_10,
    window: 'HeroGiftActivityPanel',
    shown: () => isAhead(App.P.getHeroData().heroGiftTime) && showsPayment(),
    ends: () => App.P.getHeroData().heroGiftTime,
  },
  {
    type: Icon.Type_13,
    window: 'OnlineGiftWnd',
    shown: () => OnlineSecsAwardData.it().IsCanShowIcon(),
    news: () => OnlineSecsAwardData.it().getRedHotCount(),
    ends: () => (OnlineSecsAwardData.it().getRedHotCount() > 0 ? 0 : OnlineSecsAwardData.it().getLastTime()),
  },
  {
    type: Icon.Type_31,
    window: 'DayGiftWnd',
    shown: () =>
      isAhead(App.P.getDayLoginEndTime()) && isOpen(FunOpenType.TYPE_1059) && showsPayment(),
    ends: () => App.P.getDayLoginEndTime(),
  },
  {
    type: Icon.Type_19,
    window: 'HeroGiftActivityPanel',
    keys: () => Object.keys(App.P.getTriggerGift()?.List ?? {}).map(Number),
    shown: (gift) => isAhead(giftOf(gift)?.Time ?? 0) && showsPayment(),
    args: (gift) => [RechType.TriggerGift, gift],
    ends: (gift) => giftOf(gift)?.Time ?? 0,
  },
];
