// Tabs with a red point. All looks behave alike.
import { register } from '#core/registry';
import type { Button, Controller } from '#kit/index';
import type { UI_ComRedDot } from '#ui/bindings/CommonRes';
import { BadgedButton } from './BadgedButton';

/** Wide enough for any name while it's measured. */
const WIDEST = 500;
const NARROWEST = 140;
/** What a tab has on both sides of its name together. */
const PADDING = 50;

type TabView = Button & { redDot: UI_ComRedDot; ShowRedDot: Controller };

export class SecondTabButton extends BadgedButton<TabView> {
  static {
    register('SecondTabButton', this);
  }

  /** The name that the tab's width fits: to measure one takes long. */
  private fitted = '';

  /** Unless the window has its own idea, the tab is as wide as its name needs. */
  setTabName(name: string, fitsName = true): void {
    if (fitsName && this.fitted === name) return;
    this.fitted = fitsName ? name : '';
    if (fitsName) this.setWidth(WIDEST);
    this.view.title = name;
    if (fitsName) this.setWidth(Math.max(NARROWEST, (this.view.titleField?.textWidth ?? 0) + PADDING));
  }

  setWidth(width: number): void {
    this.view.setSize(width, this.view.height);
  }
}

export class TabButton extends SecondTabButton {
  static {
    register('TabButton', this);
  }
}

export class SubPageLightButton extends SecondTabButton {
  static {
    register('SubPageLightButton', this);
  }
}

/** These have room for long names. */
export class DialogTabButton extends SecondTabButton {
  static {
    register('DialogTabButton', this);
  }

  override setTabName(name: string): void {
    super.setTabName(name, false);
  }
}

export class ThreeTabButton extends DialogTabButton {
  static {
    register('ThreeTabButton', this);
  }
}
