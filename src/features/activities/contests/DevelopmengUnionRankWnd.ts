// What the places of alliances win in their contest.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { rankPrizes } from '#data/activities/ranks';
import { UI_DevelopmengUnionRankWnd } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from './PrizeWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    DevelopmengUnionRankWnd: DevelopmengUnionRankWnd;
  }
}

const TITLE = 52002;

export class DevelopmengUnionRankWnd extends UIWindow<UI_DevelopmengUnionRankWnd> {
  static {
    register('DevelopmengUnionRankWnd', this);
  }

  constructor() {
    super(UI_DevelopmengUnionRankWnd);
  }

  override onInit(switchId: string): void {
    const { comWindow, list } = this.view;
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.own(PrizeList.on(list)).show(rankPrizes(switchId, 'GAward'));
  }
}
