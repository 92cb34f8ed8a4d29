// Rankings, the calendar, and what is played and bought in activities. Their pages hear of the replies by events.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOT_BOUGHT } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { HeroLookData } from '../../heroes/HeroLookData';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';
import { ActivityDZPData } from '../ActivityDZPData';
import { awardsOnBoard } from '../cardLines';
import { awardOf } from '../oracle';

/** Who has closed it before the answer comes sees at once what he has won. */
const isHubOpen = (): boolean => CGame.ui.getPanelByName('ActivityMainWnd') !== null;

export const games = {
  handlers: {
    S2C_ActivitySwitchDInfo(reply) {
      if (reply.Ret === 1) CGame.dispatchEvent(e.e32026, reply);
    },
    S2C_ActivityCalendar({ Ret, List = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e30001, List);
    },
    // ---- cards of fate ----
    S2C_ActivityStarChoice({ Ret }) {
      if (Ret === 1) CGame.ui.hidePanelByName('DivinationChooseAwardWnd');
    },
    /** A refusal, too, turns the card back. */
    S2C_ActivityStarOpen(reply) {
      CGame.dispatchEvent(e.e32013, reply);
      const { Ret, SwitchId = '', Card = 0, LCard = 0 } = reply;
      const row = csvMgr.getCsvData('ActivitySwitch')?.[SwitchId];
      if (Ret === 1 && row && !isHubOpen()) showAwards(awardOf(row, Card, LCard));
    },
    S2C_ActivityStarRank({ Ret, Arr = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e32016, Arr);
    },
    // ---- hero cards ----
    S2C_ActivityHeroLineReset({ Ret }) {
      if (Ret === 1) CGame.dispatchEvent(e.e32025, true);
    },
    S2C_ActivityHeroLineOpen(reply) {
      CGame.dispatchEvent(e.e32021, reply);
      const { Ret, Info = {} } = reply;
      if (Ret === 1 && !isHubOpen()) showAwards(awardsOnBoard(HeroLookData.it().played, Object.values(Info)));
    },
    S2C_ActivityHeroLineBuy({ Ret, Reward = [] }) {
      CGame.ui.hiddenDelayPanel();
      if (Ret !== 1) {
        tell(NOT_BOUGHT);
        return;
      }
      App.U.tipIconAc(Reward);
      CGame.dispatchEvent(e.e32022);
      CGame.ui.hidePanelByName('CommonBuyPanel_2');
    },
    S2C_ActivityHeroLineShowList(reply) {
      if (reply.Ret === 1) CGame.dispatchEvent(e.e32023, reply);
    },
    S2C_NActivityHeroLineShow({ Show }) {
      if (Show) CGame.dispatchEvent(e.e32024, Show);
    },
    // ---- the wheel, and the puzzle of two colours ----
    /** Who has closed the window meanwhile sees at once what he has won. */
    S2C_DZPBuy(reply) {
      if (reply.Ret !== 1) return;
      CGame.dispatchEvent(e.e72001, reply);
      if (CGame.ui.getPanelByName('BigWheelWnd')) return;
      showAwards(
        ActivityDZPData.it()
          .prizesOf(reply.Ids ?? [])
          .flatMap(({ prize }) => prize.gifts ?? []),
      );
    },
    S2C_RedBlueBuy(reply) {
      if (reply.Ret !== 1) return;
      CGame.dispatchEvent(e.e50017, reply);
      if (!isHubOpen()) showAwards(reply.Reward);
    },
  },
  requests: {
    C2SActivitySwitchDInfo: (SwitchId: string) => Net.ask('C2S_ActivitySwitchDInfo', { SwitchId }),
    C2SActivityCalendar: () => Net.ask('C2S_ActivityCalendar', {}),

    /** Levels of the pass, or its points. */
    C2SForbesBuy: (what: 0 | 1, SwitchId: string, count: number) =>
      Net.askAlone('C2S_ForbesBuy', { Flag: what, SwitchId, Num: count }),
    /** Other daily tasks of the pass. */
    C2SActivityForbesDayUp: (SwitchId: string) => Net.askAlone('C2S_ActivityForbesDayUp', { SwitchId }),

    C2SActivityStarChoice: (SwitchId: string, award: number) =>
      Net.ask('C2S_ActivityStarChoice', { SwitchId, Choice: award }),
    C2SActivityStarOpen: (SwitchId: string, card: number) =>
      Net.askAlone('C2S_ActivityStarOpen', { SwitchId, Open: card }),
    C2SActivityStarRank: (SwitchId: string) => Net.ask('C2S_ActivityStarRank', { SwitchId }),

    C2SActivityHeroLineReset: (SwitchId: string, isPaid: 0 | 1) =>
      Net.askAlone('C2S_ActivityHeroLineReset', { SwitchId, Flag: isPaid }),
    C2SActivityHeroLineOpen: (SwitchId: string, cards: number[], Cost: ItemPair[]) => {
      const isAsked = Net.askAlone('C2S_ActivityHeroLineOpen', { SwitchId, Open: cards, Cost });
      if (isAsked) HeroLookData.it().played = SwitchId;
      return isAsked;
    },
    /** The server knows the price, too, and checks it. */
    C2SActivityHeroLineBuy: (SwitchId: string, Cost: ItemPair[], Reward: ItemPair[]) => {
      CGame.ui.showDelayPanel();
      Net.askAlone('C2S_ActivityHeroLineBuy', { SwitchId, Cost, Reward });
    },
    C2SActivityHeroLineShowList: (SwitchId: string) => Net.ask('C2S_ActivityHeroLineShowList', { SwitchId }),

    C2SDZPBuy: (SwitchId: string, wheel: number, draws: 1 | 10) =>
      Net.askAlone('C2S_DZPBuy', { SwitchId, CId: String(wheel), Num: draws }),
    /** `side`: 1 the left one, 2 the right one. */
    sendRedBlueBuy: (SwitchId: string, side: 1 | 2) =>
      Net.askAlone('C2S_RedBlueBuy', { SwitchId, Type: side }),
  },
} satisfies Topic;
