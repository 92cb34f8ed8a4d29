// What the places in the oracle's ranking win.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Entry } from '#data/activities/entries';
import { oraclePrizes } from '#data/activities/ranks';
import { UI_DivinationCheckAwardWnd } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from '../contests/PrizeWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    DivinationCheckAwardWnd: DivinationCheckAwardWnd;
  }
}

const TITLE = 20946;

export class DivinationCheckAwardWnd extends UIWindow<UI_DivinationCheckAwardWnd> {
  static {
    register('DivinationCheckAwardWnd', this);
  }

  constructor() {
    super(UI_DivinationCheckAwardWnd);
  }

  override onInit({ cfg }: Entry): void {
    const { comPanel, lstAwards } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(TITLE), this));
    this.own(PrizeList.on(lstAwards)).show(oraclePrizes(cfg.Id));
  }
}
