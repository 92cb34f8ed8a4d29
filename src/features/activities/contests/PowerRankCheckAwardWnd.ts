// What the strongest win.
import { powerPrizes } from '#data/activities/ranks';
import { UI_PowerRankCheckAwardWnd } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from './PrizeWnd';

export class PowerRankCheckAwardWnd extends UIWindow<UI_PowerRankCheckAwardWnd> {
  static {
    this.register(UI_PowerRankCheckAwardWnd, { title: 52002 });
  }

  override onInit(switchId: string): void {
    // The prizes depend on nothing but the activity's id, so they are looked up and shown once,
    // while the window is being set up.
    this.own(PrizeList.on(this.view.list)).show(powerPrizes(switchId));
  }
}
