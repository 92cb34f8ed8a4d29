// A star that a hero has earned.
import { register } from '#core/registry';
import type { UI_ComStarIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

export class ComStarIcon extends UIComponent<UI_ComStarIcon> {
  static {
    register('ComStarIcon', this);
  }

  playStarAc(): void {
    this.view.playStar.play();
  }
}
