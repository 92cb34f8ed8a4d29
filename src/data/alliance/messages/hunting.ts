// The hunt.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { forgetGame } from '../../games/cutOff';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';

const NOT_COUNTED = 'hunting.notCounted';

/**
 * A hunt runs from S2C_HuntingStart, which opens the battle window, through sendHuntingEnd, which
 * sends the points, to S2C_HuntingEnd, which settles it. App.F.isHuntAwaited links the last two.
 */
export const hunting = {
  handlers: {
    S2C_HuntingEx({ Ret, HuntingDayPoint = 0, HuntingDayFood = 0, Award }) {
      if (Ret !== 1) {
        tell(FAILED);
        return;
      }
      showAwards(Award);
      // Totals missing from the reply are passed on as 0.
      App.F.updateSelfTodayHuntingInfo(HuntingDayPoint, HuntingDayFood);
      CGame.dispatchEvent(e.e33002);
    },
    S2C_HuntingRank({ Ret, List = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e33001, List);
    },
    /** The hero has hunted today once the hunt is over. */
    S2C_HuntingStart({ Ret, CId = 0, HuntingNum = 0 }) {
      if (Ret !== 1) {
        tell(FAILED);
        return;
      }
      App.P.setUnionHuntingTimes(HuntingNum);
      CGame.ui.showPanel('HuntingBattleWnd', CId);
    },
    S2C_HuntingEnd({ Ret, Hero = 0, ResultPoint = 0 }) {
      // Only the first answer to a sent result counts. A second one finds the flag down and is
      // dropped, so its points aren't taken twice.
      if (!App.F.isHuntAwaited) return;
      App.F.isHuntAwaited = false;
      forgetGame();
      if (Ret === 1) {
        App.P.updateHuntingHeros(Hero);
        // The points are entered here first, and the member's record is then asked for to replace
        // them with the server's figures.
        App.F.updateSelfTodayHuntiongScore(ResultPoint);
        // After a lost answer his record had them already: the server knows the sum.
        Net.ask('C2S_GangMemInfo', { GangName: App.F.getFamilyName() });
        CGame.ui.showPanel('FightVictoryWnd', ConstFightOpenType.TYPE_28_UnionHunting, ResultPoint);
      } else {
        // A refused result closes the battle window without a victory window; the event below
        // follows in both cases.
        tell(NOT_COUNTED);
        CGame.ui.hidePanelByName('HuntingBattleWnd');
      }
      CGame.dispatchEvent(e.e33002);
    },
  },
  requests: {
    sendHuntingStart(CId: number): void {
      Net.insist('C2S_HuntingStart', { CId });
    },
    sendHuntingEnd(Point: number): void {
      // Raised before sending, because the handler drops every answer that comes while the flag is
      // down.
      App.F.isHuntAwaited = true;
      Net.askAlone('C2S_HuntingEnd', { Point });
    },
    /** Points become food. */
    sendHuntiongExchange(): void {
      Net.askAlone('C2S_HuntingEx', {});
    },
    sendQueryHuntingRank(): void {
      Net.ask('C2S_HuntingRank', {});
    },
  },
} satisfies Topic;
