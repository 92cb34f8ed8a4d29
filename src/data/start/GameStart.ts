// What the player's stores do when the game is ready to begin, and what is asked of the server on entering the city.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { NewShopData } from '#data/shops/NewShopData';
import type { UserData } from '#protocol/index';
import { everythingChanged } from '../counted';
import { takeLogin } from '../player/newRecord';
import { OneFlagData } from '../player/OneFlagData';

/** Famous cities, ruins, the world boss; then what lights up the main screen, and who is friend or foe. */
const QUERIES = [
  'C2S_ShowFriendList',
  'C2S_FCALL',
  'C2S_FCState',
  'C2S_RuinsProbeInfo',
  'C2S_DragonComingShowInfo',
  'C2S_ExpeditionMingQuery',
  'C2S_TreasureList',
  'C2S_ArenaGSR',
  'C2S_LRedBag',
  'C2S_GlobalAuctionGet',
  'C2S_EmperorCityInfo',
  'C2S_FriendApplyList',
  'C2S_ShowBlackList',
  'C2S_ReferrerList',
] as const;

export class GameStart {
  static {
    register('GameStart', this);
  }

  private static readonly instance = new GameStart();

  static it(): GameStart {
    return GameStart.instance;
  }

  /** The player's record has come with a login. */
  takeLogin(user: UserData): void {
    takeLogin(user);
  }

  /** The tables have come. */
  prepareStores(): void {
    everythingChanged();
    NewShopData.it().setCurCacheAc();
    App.P.initBaseData();
  }

  /** In this order. */
  sendFirstQueries(): void {
    ChannelMgr.it().gotoGame();
    OneFlagData.it().requirePlayerLv();
    OneFlagData.it().requireMainLv();
    service('GlobalMgr')?.C2SOpenDay();
    service('MailMgr')?.sendQueryMailList();
    for (const question of QUERIES) Net.ask(question, {});
    service('MailMgr')?.sendQueryQuestionInfo();
    Net.ask('C2S_CircusTroupeInfo', {});
    service('MapMgr')?.sendQueryFlashScreenMarchList();
    Net.ask('C2S_MilestoneInfo', {});
    Net.ask('C2S_CWList', { CId: 0 });
    const GangId = App.P.getGangId();
    if (GangId <= 0) return;
    Net.ask('C2S_GangShow', { GangId });
    Net.ask('C2S_GangDTaskList', {});
    Net.ask('C2S_GangWTaskList', {});
  }
}
