// What the places of a contest win: players, and their alliances.
import { type RankPrize, rankPrizes } from '#data/activities/ranks';
import { UI_ZQJZCheckRankWnd } from '#ui/bindings/ActivityRes';
import { PrizeWnd } from './PrizeWnd';

export class BeatQueenCheckRankWnd extends PrizeWnd {
  static {
    this.register(UI_ZQJZCheckRankWnd, { name: 'BeatQueenCheckRankWnd' });
  }

  protected readonly tabs = [55201, 50032] as const;

  protected prizesOn(page: number): RankPrize[] {
    return rankPrizes(this.switchId, page === 0 ? 'PAward' : 'GAward');
  }
}
