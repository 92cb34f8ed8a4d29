// What the places of alliances win in their contest.
import { rankPrizes } from '#data/activities/ranks';
import { UI_DevelopmengUnionRankWnd } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from './PrizeWnd';

export class DevelopmengUnionRankWnd extends UIWindow<UI_DevelopmengUnionRankWnd> {
  static {
    this.register(UI_DevelopmengUnionRankWnd, { title: 52002 });
  }

  override onInit(switchId: string): void {
    const { list } = this.view;
    // Filled once, when the window opens, from the same 'GAward' prizes that BeatQueenCheckRankWnd
    // shows on its second page. There are no tabs, so nothing has to redraw it.
    this.own(PrizeList.on(list)).show(rankPrizes(switchId, 'GAward'));
  }
}
