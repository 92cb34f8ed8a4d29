// What the light has stopped at flies together from both sides, then it's handed over.
import { register } from '#core/registry';
import { showAwards } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { UI_RedBlueGetAwardPanel } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { RedBlueAwardIcon } from './RedBlueAwardIcon';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    RedBlueGetAwardPanel: RedBlueGetAwardPanel;
  }
}

export class RedBlueGetAwardPanel extends UIWindow<UI_RedBlueGetAwardPanel> {
  static {
    register('RedBlueGetAwardPanel', this);
  }

  private awards: readonly ItemPair[] = [];

  constructor() {
    super(UI_RedBlueGetAwardPanel);
  }

  override onInit(row: number, awards: readonly ItemPair[]): void {
    const { leftIcon, rightIcon, movDone } = this.view;
    this.awards = awards;
    for (const icon of [leftIcon, rightIcon]) this.own(RedBlueAwardIcon.on(icon)).setData(row, true, false);
    movDone.play(() => this.hiddenSelf());
  }

  /** A tap goes on at once. */
  protected override regEvent(): void {
    this.view.bgMask.onClick(() => this.hiddenSelf(), this);
  }

  /** However it ends. */
  protected override onDestroyChildren(): void {
    showAwards(this.awards);
  }
}
