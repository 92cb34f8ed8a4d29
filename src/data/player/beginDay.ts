// What begins again with a new day of the server.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { Net } from '#core/net/Net';
import { GiftOffers } from '#data/shops/GiftOffers';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { ActivityData } from '../activities/ActivityData';
import { FamilyData } from '../alliance/FamilyData';

/** What may begin with the day; few servers tell it unasked. */
const QUERIES = [
  'C2S_CircusTroupeInfo',
  'C2S_ShowFriendList',
  'C2S_ReferrerList',
  'C2S_FCState',
  'C2S_RuinsProbeInfo',
  'C2S_GlobalAuctionGet',
] as const;

export function beginDay(): void {
  clearCounters();
  if (App.P.getGangInfo()) service('MCData')?.sendRefreshAllCityAward();
  App.P.setTotalDay(App.P.getTotalDay() + 1);
  App.P.getHeroData().isShowHeroGiftTip = true;
  GiftOffers.it().isDayGiftDue = true;
  if (!service('BattleMgr')?.getGoFight()) CGame.dispatchEvent(e.e55003);
  ActivityData.it().troopGift.countArmGetRP(true);
  if (FamilyData.it().getHasFamily()) renewAlliance();
  CGame.dispatchEvent(e.e50004, ActivityTab.FriendInvation, true);
  CGame.dispatchEvent(e.e10019);
  for (const id of [e.e62000, e.e62003, e.e54006, e.e54007, e.e65001] as const) CGame.dispatchEvent(id);
  for (const question of QUERIES) Net.ask(question, {});
  for (const id of [e.e50016, e.e14001, e.e11008] as const) CGame.dispatchEvent(id);
}

function clearCounters(): void {
  const player = App.P;
  player.setLastWorldChatNum(0);
  player.setGangGiftNum(0);
  player.setFastNum(0);
  player.setGangRedCash(0);
  player.setWishNum(0);
  player.setGodNum(0);
  player.setMemberSkillCash(0);
  App.F.initWishListData();
  player.setRedBagRNum(0);
  player.updateHuntingInfo(0, []);
  player.getMiningData().upateMiningGameCount(0);
  player.setLookAd(0, true);
  service('CMapData')?.setVisitData(undefined);
  player.getArmValGet().fill(0);
  const alliance = player.getGangInfo();
  if (!alliance) return;
  alliance.LandCashNum = alliance.LandGoldNum = alliance.BagCashNum = alliance.BagGoldNum = 0;
  alliance.RentHeroNum = alliance.RentHeroFree = alliance.RentHeroBuy = alliance.RentHeroUse = 0;
}

function renewAlliance(): void {
  FamilyData.it().setLiveness(0);
  FamilyData.it().gangProbeCount = 0;
  if (App.P.getGangId() > 0) Net.ask('C2S_GangShow', { GangId: App.P.getGangId() });
  Net.ask('C2S_GangWTaskList', {});
  Net.ask('C2S_GangDTaskList', {});
  for (const id of [e.e33007, e.e33004, e.e24003] as const) CGame.dispatchEvent(id);
}
