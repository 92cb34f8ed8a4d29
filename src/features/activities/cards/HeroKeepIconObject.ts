// A card: face down or of one of three kinds. It can be turned over, and shines in a line that wins.
import { register } from '#core/registry';
import type { UI_HeroKeepLookIconCell } from '#ui/bindings/ActivityRes';
import { Tappable } from '#ui/common/controls/Tappable';

/** Where the film of turning over has the card on its edge. */
const EDGE = 'RChange';

export class HeroKeepIconObject extends Tappable<UI_HeroKeepLookIconCell> {
  static {
    register('HeroKeepIconObject', this);
  }

  /** As it lies there, 0 face down. */
  show(kind = 0): void {
    const { view } = this;
    view.Mov.stop(true);
    view.LightMovie.stop();
    view.Type.selectedIndex = kind;
    view.IsSelected.isOn = false;
  }

  turnTo(kind: number, onFace: () => unknown, onDone: () => unknown): void {
    const { Mov, Type } = this.view;
    Type.selectedIndex = 0;
    Mov.setHook(EDGE, () => {
      Type.selectedIndex = kind;
      onFace();
    });
    Mov.play(onDone);
  }

  shine(onDone: () => unknown): void {
    this.view.IsSelected.isOn = true;
    this.view.LightMovie.play(onDone);
  }

  fade(): void {
    this.view.IsSelected.isOn = false;
  }
}
