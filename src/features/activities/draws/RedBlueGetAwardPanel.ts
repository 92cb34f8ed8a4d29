// What the light has stopped at flies together from both sides, then it's handed over.
import { Armature } from '#core/movie/Armature';
import { showAwards } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { UI_RedBlueGetAwardPanel } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { RedBlueAwardIcon } from './RedBlueAwardIcon';

const BURST = 'zha';

export class RedBlueGetAwardPanel extends UIWindow<UI_RedBlueGetAwardPanel> {
  static {
    this.register(UI_RedBlueGetAwardPanel, { closedBy: ['bgMask'] });
  }

  private burst: Armature | null = null;
  private awards: readonly ItemPair[] = [];

  override onInit(row: number, awards: readonly ItemPair[]): void {
    const { leftIcon, rightIcon, comEffect, movDone } = this.view;
    this.awards = awards;
    for (const view of [leftIcon, rightIcon]) {
      const prize = this.own(RedBlueAwardIcon.on(view));
      prize.setData(row, true, false);
      prize.showCompleteEffect();
    }
    movDone.play();
    this.burst = Armature.create(comEffect.displayListContainer, BURST, BURST, 0, 0, 1);
    this.burst.setCompleteCallBack(this.hiddenSelf, this);
  }

  /** However it ends. */
  protected override onDestroyChildren(): void {
    this.burst?.destroy();
    showAwards(this.awards);
  }
}
