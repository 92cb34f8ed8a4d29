// Heroes take posts and leave them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { manager } from '#data/manager';
import type { Appoints, HeroObj } from '#protocol/index';
import { e } from '#types/events';

export const AppointMgr = manager(
  'AppointMgr',
  {
    S2C_Appoint({ Ret, Appoints, OldHero, NewHero }) {
      if (Ret === 1) takePosts(Appoints, [OldHero, NewHero]);
    },
    S2C_AppointFast({ Ret, Appoints, OldArr = [], NewArr = [] }) {
      if (Ret !== 1) return;
      const oldData = App.P.getAppoints();
      takePosts(Appoints, [...OldArr, ...NewArr]);
      CGame.ui.showPanel('OneKeyAppointWnd', { oldData, newData: Appoints ?? {} });
    },
  },
  {
    /** A new hero of 0 only frees the place. */
    C2SAppoint: (post: number, slot: number, newHero: number, oldHero: number) =>
      Net.ask('C2S_Appoint', { Id: post, Slot: slot, NewHero: newHero, OldHero: oldHero }),

    /** The server fills all places. */
    C2SAppointFast: () => Net.ask('C2S_AppointFast', {}),
  },
);

function takePosts(posts: Appoints = {}, heroes: readonly (HeroObj | undefined)[]): void {
  for (const hero of heroes) App.P.getHeroData().updateHeroInfo(hero);
  App.P.setAppoints(posts);
  CGame.dispatchEvent(e.e22001);
}
