// What the places of the best rulers win: on each day, and in all.
import { register } from '#core/registry';
import { type RankPrize, rulerPrizes } from '#data/activities/ranks';
import { PrizeWnd } from './PrizeWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ZQJZCheckRankWnd: ZQJZCheckRankWnd;
  }
}

export class ZQJZCheckRankWnd extends PrizeWnd {
  static {
    register('ZQJZCheckRankWnd', this);
  }

  protected readonly tabs = [54640, 30123] as const;

  protected prizesOn(page: number): RankPrize[] {
    return rulerPrizes(this.switchId, page === 0);
  }
}
