// What the strongest win.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { powerPrizes } from '#data/activities/ranks';
import { UI_PowerRankCheckAwardWnd } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from './PrizeWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    PowerRankCheckAwardWnd: PowerRankCheckAwardWnd;
  }
}

const TITLE = 52002;

export class PowerRankCheckAwardWnd extends UIWindow<UI_PowerRankCheckAwardWnd> {
  static {
    register('PowerRankCheckAwardWnd', this);
  }

  constructor() {
    super(UI_PowerRankCheckAwardWnd);
  }

  override onInit(switchId: string): void {
    this.own(CommonWindow.on(this.view.comWindow, LMgr.TN(TITLE), this));
    this.own(PrizeList.on(this.view.list)).show(powerPrizes(switchId));
  }
}
