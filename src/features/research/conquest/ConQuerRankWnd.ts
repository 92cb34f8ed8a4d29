// What each tier of conquest brings. No table holds tiers yet, and nothing opens it.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UI_ConQuerRankWnd } from '#ui/bindings/CollegeRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from '../../activities/contests/PrizeWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ConQuerRankWnd: ConQuerRankWnd;
  }
}

const TITLE = 'conquest.rewards';

export class ConQuerRankWnd extends UIWindow<UI_ConQuerRankWnd> {
  static {
    register('ConQuerRankWnd', this);
  }

  constructor() {
    super(UI_ConQuerRankWnd);
  }

  override onInit(): void {
    const { comPanel, lstRank } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(TITLE), this));
    this.own(PrizeList.on(lstRank)).show([]);
  }
}
