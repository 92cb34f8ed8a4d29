// A switch. The window that has it hears of the taps and decides.
import { register } from '#core/registry';
import type { UI_SwithBtn } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `openState`. */
export const enum Switch {
  On = 0,
  Off = 1,
}

export class SwithBtn extends UIComponent<UI_SwithBtn> {
  static {
    register('SwithBtn', this);
  }

  setSwithAc(on: boolean | number): void {
    this.view.openState.selectedIndex = on === true || on === 1 ? Switch.On : Switch.Off;
  }

  getOpenState(): Switch {
    return this.view.openState.selectedIndex;
  }
}
