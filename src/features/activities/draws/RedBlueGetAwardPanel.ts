// What the light has stopped at flies together from both sides, then it's handed over.
import { showAwards } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { UI_RedBlueGetAwardPanel } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { RedBlueAwardIcon } from './RedBlueAwardIcon';

export class RedBlueGetAwardPanel extends UIWindow<UI_RedBlueGetAwardPanel> {
  static {
    this.register(UI_RedBlueGetAwardPanel, { closedBy: ['bgMask'] });
  }

  private awards: readonly ItemPair[] = [];

  override onInit(row: number, awards: readonly ItemPair[]): void {
    const { leftIcon, rightIcon, movDone } = this.view;
    this.awards = awards;
    for (const icon of [leftIcon, rightIcon]) this.own(RedBlueAwardIcon.on(icon)).setData(row, true, false);
    movDone.play(() => this.hiddenSelf());
  }

  /** However it ends. */
  protected override onDestroyChildren(): void {
    showAwards(this.awards);
  }
}
