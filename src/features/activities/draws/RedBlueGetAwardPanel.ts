// What the light has stopped at flies together from both sides, then it's handed over.
import { Armature } from '#core/movie/Armature';
import { whenHere } from '#core/start/whenBack';
import { showAwards } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { UI_RedBlueGetAwardPanel } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { RedBlueAwardIcon } from './RedBlueAwardIcon';

const BURST = 'zha';

/**
 * Plays the burst and the meeting of the two icons once, then closes itself. A tap on the mask may
 * close it earlier.
 */
export class RedBlueGetAwardPanel extends UIWindow<UI_RedBlueGetAwardPanel> {
  static {
    this.register(UI_RedBlueGetAwardPanel, { closedBy: ['bgMask'] });
  }

  private burst: Armature | null = null;
  private awards: readonly ItemPair[] = [];

  override onInit(row: number, awards: readonly ItemPair[]): void {
    const { leftIcon, rightIcon, comEffect, movDone } = this.view;
    this.awards = awards;
    const prizes = [leftIcon, rightIcon].map((view) => this.own(RedBlueAwardIcon.on(view)));
    // Hidden until setOut has filled them, or the empty icons would be seen before the burst.
    for (const { view } of prizes) view.visible = false;
    /** With the burst, which comes when they meet. */
    const setOut = (): void => {
      for (const prize of prizes) {
        // Won but not complete: the page stays on the open prize, while the light is visible in
        // its brighter action. The sparks have to be added by the next call.
        prize.setData(row, true, false);
        prize.showCompleteEffect();
        prize.view.visible = true;
      }
      movDone.play();
    };
    const place = comEffect.displayListContainer;
    const end = this.hiddenSelf;
    this.burst = Armature.create(place, BURST, BURST, 0, 0, 1, 1, false, setOut, this, end, this);
  }

  /** However it ends. */
  protected override onDestroyChildren(): void {
    this.burst?.destroy();
    // Told on the way out and not at the end of the burst, so closing by the mask doesn't cost the
    // player the sight of his awards.
    whenHere(() => showAwards(this.awards));
  }
}
