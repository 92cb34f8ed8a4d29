// Heroes take posts and leave them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { register } from '#core/registry';
import type { Appoints, HeroObj } from '#protocol/index';
import { e } from '#types/events';

/**
 * Takes the answers about posts: a single change and a fast one for many heroes both end in
 * takePosts, and a Ret other than 1 changes nothing. The handlers are handed over by registerMsg.
 */
const handlers: Handlers<ServerMessages> = {
  S2C_Appoint({ Ret, Appoints, OldHero, NewHero }) {
    if (Ret === 1) takePosts(Appoints, [OldHero, NewHero]);
  },
  S2C_AppointFast({ Ret, Appoints, OldArr = [], NewArr = [] }) {
    if (Ret === 1) takePosts(Appoints, [...OldArr, ...NewArr]);
  },
};

export class AppointMgr {
  static {
    register('AppointMgr', this);
  }

  private static readonly instance = new AppointMgr();

  static it(): AppointMgr {
    return AppointMgr.instance;
  }

  registerMsg(): void {
    CGame.msg.onAll(handlers);
  }
}

/**
 * Heroes and posts are both handed over before the event, so that its listeners find the new
 * state. A hero left out of the answer is passed over by updateHeroInfo.
 */
function takePosts(posts: Appoints = {}, heroes: readonly (HeroObj | undefined)[]): void {
  for (const hero of heroes) App.P.getHeroData().updateHeroInfo(hero);
  App.P.setAppoints(posts);
  CGame.dispatchEvent(e.e22001);
}
