// The alliance's shop.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOT_BOUGHT } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';

export const shop = {
  handlers: {
    S2C_GDShopList({ Ret, Shows, RandomShows, UpTime = 0, NextTime = 0 }) {
      if (Ret !== 1) return;
      App.F.setDShopShows(Shows);
      App.F.setDRandomShopShows(RandomShows);
      App.F.setDShopUpTime(UpTime, NextTime);
      CGame.dispatchEvent(e.e33003);
    },
    S2C_NGDShopShows({ RandomShows = [] }) {
      App.F.updateDRandomShopInfo(RandomShows);
      CGame.dispatchEvent(e.e33003);
    },
    S2C_GDShopBuy({ Ret, GDShop = {}, Items }) {
      CGame.ui.hiddenDelayPanel();
      // What is left: others buy, too.
      Net.ask('C2S_GDShopList', {});
      if (Ret !== 1) {
        tell(NOT_BOUGHT);
        return;
      }
      App.F.updateSelfDShopBuyTimes(GDShop);
      showAwards(Items);
      CGame.dispatchEvent(e.e33003);
    },
  },
  requests: {
    sendC2S_GDShopList(): void {
      Net.ask('C2S_GDShopList', {});
    },
    /** `place`: of the offer on its page; page 1 has the limited ones. */
    sendC2S_GDShopBuy(place: number, amount: number, page: number): void {
      CGame.ui.showDelayPanel();
      Net.askAlone('C2S_GDShopBuy', { Idx: place, Num: amount, Type: page });
    },
  },
} satisfies Topic;
