// News of the hub's tabs that are no running activities, in the order of the tabs. The main screen's button adds them up.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { ActivityTab } from '#types/activities';
import { LookAdData } from '../sharing/LookAdData';
import { WXShareData } from '../sharing/WXShareData';
import { NewShopData } from '../shops/NewShopData';
import { DragonComingData } from '../worldBoss/DragonComingData';
import { ReferrerData } from './ReferrerData';

/** How many things wait, where they are counted; else whether something does. */
type News = () => number | boolean;

const never: News = () => false;

/** The tab is hidden where payment is. */
const wherePaid =
  (news: News): News =>
  () =>
    !ChannelMgr.it().hidesPayment() && news();

function invitations(): boolean {
  const { tabRP_0, tabRP_1, bindingRP, invationHeadRP } = ReferrerData.it();
  return tabRP_0 || tabRP_1 || bindingRP || invationHeadRP;
}

export const fixedNews: ReadonlyMap<ActivityTab, News> = new Map<ActivityTab, News>([
  [ActivityTab.mingCheng, () => service('MCData')?.isShowRedHot ?? false],
  [ActivityTab.dayShare, () => WXShareData.it().dayShareRP],
  [ActivityTab.Subscribe, () => ChannelMgr.subscribeRP],
  [ActivityTab.GZH, () => ChannelMgr.attentionGZHRP || ChannelMgr.firstGoGameAttentionRP],
  [ActivityTab.collectionGame, () => ChannelMgr.firstGoGameCollectionRP],
  [ActivityTab.yiJiShiNian, () => App.P.getRuinsData().isShowRedHot],
  [ActivityTab.DragonComming, () => DragonComingData.it().isShowRedHot],
  [ActivityTab.ExchangeShop, wherePaid(() => NewShopData.it().exChangeMainRP)],
  [ActivityTab.WorldAuction, () => App.F.worldAuction.isRunning && App.F.worldAuction.hasNewLostBid],
  [ActivityTab.ArmTimeGet, () => service('ActivityData')?.troopGift.isOpen ?? false],
  [ActivityTab.FriendInvation, wherePaid(invitations)],
  [ActivityTab.LookAd, () => LookAdData.it().adRPData.redNum],
  [ActivityTab.emperor, never],
  [ActivityTab.joinQun, never],
  [ActivityTab.CS_Scuffle, never],
]);

/** News that end when the player has looked at the page. */
const SEEN: { readonly [Tab in ActivityTab]?: () => void } = {
  [ActivityTab.GZH]: () => {
    ChannelMgr.firstGoGameAttentionRP = false;
  },
  [ActivityTab.collectionGame]: () => {
    ChannelMgr.firstGoGameCollectionRP = false;
  },
  [ActivityTab.yiJiShiNian]: () => {
    App.P.getRuinsData().isShowRedHot = false;
  },
  [ActivityTab.DragonComming]: () => {
    DragonComingData.it().isShowRedHot = false;
  },
};

/** The player looks at the page of a tab. True if something was new there. */
export function seeFixed(tab: ActivityTab): boolean {
  const before = fixedNews.get(tab)?.();
  SEEN[tab]?.();
  return before !== fixedNews.get(tab)?.();
}

export function countFixedNews(): number {
  let sum = 0;
  for (const news of fixedNews.values()) sum += Number(news());
  return sum;
}
