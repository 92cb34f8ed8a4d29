// The hunt.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import type { Topic } from '../../manager';

export const hunting = {
  handlers: {
    S2C_HuntingEx({ Ret, HuntingDayPoint = 0, HuntingDayFood = 0 }) {
      if (Ret !== 1) return;
      App.F.updateSelfTodayHuntingInfo(HuntingDayPoint, HuntingDayFood);
      CGame.dispatchEvent(e.e33002);
    },
    S2C_HuntingEnd({ Ret, Hero = 0, ResultPoint = 0 }) {
      const score = Ret === 1 ? ResultPoint : 0;
      if (Ret === 1) {
        App.P.updateHuntingHeros(Hero);
        App.F.updateSelfTodayHuntiongScore(score);
      }
      CGame.ui.showPanel('FightVictoryWnd', ConstFightOpenType.TYPE_28_UnionHunting, score);
      CGame.dispatchEvent(e.e33002);
    },
  },
  requests: {},
} satisfies Topic;
