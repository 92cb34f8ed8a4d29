// The red point on tabs, buttons and menu icons, with or without a number.
import { register } from '#core/registry';
import type { UI_ComRedDot } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { badges } from '#ui/utils/badges';

/** Pages of `RedDotType`. */
export const enum DotLook {
  Plain = 0,
  Number = 1,
  New = 2,
}

export class ComRedDot extends UIComponent<UI_ComRedDot> {
  static {
    register('ComRedDot', this);
  }

  setRedType(type: DotLook): void {
    this.view.RedDotType.selectedIndex = type;
  }

  setNumStr(count: number): void {
    badges.setRedNumAc(this.view.numStr, count);
  }
}
