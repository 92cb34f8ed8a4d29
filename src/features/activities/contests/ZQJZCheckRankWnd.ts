// What the places of the best rulers win: on each day, and in all.
import { type RankPrize, rulerPrizes } from '#data/activities/ranks';
import { UI_ZQJZCheckRankWnd } from '#ui/bindings/ActivityRes';
import { PrizeWnd } from './PrizeWnd';

export class ZQJZCheckRankWnd extends PrizeWnd {
  static {
    this.register(UI_ZQJZCheckRankWnd);
  }

  protected readonly tabs = [54640, 30123] as const;

  protected prizesOn(page: number): RankPrize[] {
    return rulerPrizes(this.switchId, page === 0);
  }
}
