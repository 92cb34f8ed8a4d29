// Heroes take posts and leave them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import type { Appoints, HeroObj } from '#protocol/index';
import { e } from '#types/events';

const handlers: Handlers<ServerMessages> = {
  S2C_Appoint({ Ret, Appoints, OldHero, NewHero }) {
    if (Ret === 1) takePosts(Appoints, [OldHero, NewHero]);
  },
  S2C_AppointFast({ Ret, Appoints, OldArr = [], NewArr = [] }) {
    if (Ret !== 1) return;
    const oldData = App.P.getAppoints();
    takePosts(Appoints, [...OldArr, ...NewArr]);
    CGame.ui.showPanel('OneKeyAppointWnd', { oldData, newData: Appoints ?? {} });
  },
};

export class AppointMgr {
  static {
    registerManager('AppointMgr', this);
  }

  private static readonly instance = new AppointMgr();

  static it(): AppointMgr {
    return AppointMgr.instance;
  }

  registerMsg(): void {
    CGame.msg.onAll(handlers);
  }

  /** A new hero of 0 only frees the place. */
  C2SAppoint(post: number, slot: number, newHero: number, oldHero: number): void {
    Net.ask('C2S_Appoint', { Id: post, Slot: slot, NewHero: newHero, OldHero: oldHero });
  }

  /** The server fills all places. */
  C2SAppointFast(): void {
    Net.ask('C2S_AppointFast', {});
  }
}

function takePosts(posts: Appoints = {}, heroes: readonly (HeroObj | undefined)[]): void {
  for (const hero of heroes) App.P.getHeroData().updateHeroInfo(hero);
  App.P.setAppoints(posts);
  CGame.dispatchEvent(e.e22001);
}
