// The icon of a reward that springs out when its turn comes.
import { register } from '#core/registry';
import type { UI_ComTweenAwardIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { CAwardIcon } from './CAwardIcon';

/** A moment of the movie. */
const SOUND = 'playSound';

export class ComTweenAwardIcon extends UIComponent<UI_ComTweenAwardIcon> {
  static {
    register('ComTweenAwardIcon', this);
  }

  private icon!: CAwardIcon;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.awardIcon, { name: true, amount: true }));
  }

  getAwardIcon(): CAwardIcon {
    return this.icon;
  }

  /** Unseen until `delay` seconds have passed. */
  setTweenAc(delay: number, done: () => unknown, owner: object): void {
    this.icon.view.alpha = 0;
    this.view.autoRun.play(done, owner, 1, delay);
  }

  setHook(label: string, call: () => unknown, owner: object): void {
    this.view.autoRun.setHook(label, call, owner);
  }

  onShown(call: () => unknown, owner: object): void {
    this.setHook(SOUND, call, owner);
  }

  setTweenStopAc(toEnd = false): void {
    this.view.autoRun.stop(toEnd);
  }
}
