// What the player's stores do when the game is ready to begin, and what is asked of the server on entering the city.
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { register } from '#core/registry';

export class GameStart {
  static {
    register('GameStart', this);
  }

  private static readonly instance = new GameStart();

  static it(): GameStart {
    return GameStart.instance;
  }

  /** The tables have come. */
  prepareStores(): void {
    service('NewShopData')?.setCurCacheAc();
    service('NewShopData')?.countExhangeRP();
    App.P.initBaseData();
  }

  /** In this order; a feature adds its question here when it's built. */
  sendFirstQueries(): void {
    service('GlobalMgr')?.C2SOpenDay();
    service('MailMgr')?.sendQueryMailList();
    service('MailMgr')?.sendQueryQuestionInfo();
  }
}
