// What each tier of conquest brings. No table holds tiers yet, and nothing opens it.
import { UI_ConQuerRankWnd } from '#ui/bindings/CollegeRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from '../../activities/contests/PrizeWnd';

export class ConQuerRankWnd extends UIWindow<UI_ConQuerRankWnd> {
  static {
    this.register(UI_ConQuerRankWnd, { title: 'conquest.rewards' });
  }

  override onInit(): void {
    const { lstRank } = this.view;
    this.own(PrizeList.on(lstRank)).show([]);
  }
}
