// What the places in the oracle's ranking win.
import type { Entry } from '#data/activities/entries';
import { oraclePrizes } from '#data/activities/ranks';
import { UI_DivinationCheckAwardWnd } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from '../contests/PrizeWnd';

export class DivinationCheckAwardWnd extends UIWindow<UI_DivinationCheckAwardWnd> {
  static {
    this.register(UI_DivinationCheckAwardWnd, { title: 20946 });
  }

  override onInit({ cfg }: Entry): void {
    const { lstAwards } = this.view;
    this.own(PrizeList.on(lstAwards)).show(oraclePrizes(cfg.Id));
  }
}
