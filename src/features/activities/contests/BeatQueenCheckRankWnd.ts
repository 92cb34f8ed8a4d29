// What the places of a contest win: players, and their alliances.
import { register } from '#core/registry';
import { type RankPrize, rankPrizes } from '#data/activities/ranks';
import { PrizeWnd } from './PrizeWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    BeatQueenCheckRankWnd: BeatQueenCheckRankWnd;
  }
}

export class BeatQueenCheckRankWnd extends PrizeWnd {
  static {
    register('BeatQueenCheckRankWnd', this);
  }

  protected readonly tabs = [55201, 50032] as const;

  protected prizesOn(page: number): RankPrize[] {
    return rankPrizes(this.switchId, page === 0 ? 'PAward' : 'GAward');
  }
}
