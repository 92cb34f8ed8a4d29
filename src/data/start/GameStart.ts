// What the player's stores do when the game is ready to begin, and what is asked of the server on entering the city.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import type { UserData } from '#protocol/index';
import { everythingChanged } from '../counted';
import { takeLogin } from '../player/newRecord';
import { OneFlagData } from '../player/OneFlagData';
import { NewShopData } from '../shop/NewShopData';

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

  /** In this order; a feature adds its question here when it's built. */
  sendFirstQueries(): void {
    ChannelMgr.it().gotoGame();
    OneFlagData.it().requirePlayerLv();
    OneFlagData.it().requireMainLv();
    service('GlobalMgr')?.C2SOpenDay();
    service('MailMgr')?.sendQueryMailList();
    service('MailMgr')?.sendQueryQuestionInfo();
  }
}
