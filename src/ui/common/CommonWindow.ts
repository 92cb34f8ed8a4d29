// The frame of dialogs and panels: title, close button and background.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { type Button, type Component, type Controller, TextView } from '#kit/index';
import { UIComponent } from '#ui/framework/UIComponent';
import type { UIWindow } from '#ui/framework/UIWindow';

/** Frames of several packages have these members. */
export type FrameView = Component & { closeBtn: Button; ShowWhiteBg: Controller; HideCloseBtn?: Controller };

export class CommonWindow extends UIComponent<FrameView> {
  static {
    register('CommonWindow', this);
  }

  private _wnd: UIWindow | null = null;
  private _closeFunc: (() => void) | null = null;

  /** `owner` is closed by the close button, unless `setCloseFunction` says what else to do. */
  override onInit(title: string, owner: UIWindow | null = null): void {
    this._wnd = owner;
    this.setTitle(title);
  }

  setTitle(title: string): void {
    const field = this.view?.getChild('title');
    if (field instanceof TextView) field.text = title;
  }

  setCloseFunction(close: (() => void) | null, owner: object): void {
    this._closeFunc = close && (() => close.call(owner));
  }

  setWhiteBgVisible(visible: boolean): void {
    if (this.view) this.view.ShowWhiteBg.selectedIndex = visible ? 1 : 0;
  }

  /** For dialogs that must be answered. */
  hideCloseBtn(hide: boolean): void {
    if (this.view?.HideCloseBtn) this.view.HideCloseBtn.selectedIndex = hide ? 1 : 0;
  }

  protected override regEvent(): void {
    this.view.closeBtn.onClick(this.onClose, this);
  }

  protected override onDestroyChildren(): void {
    this._closeFunc = null;
    this._wnd = null;
  }

  private onClose(): void {
    if (this._closeFunc) this._closeFunc();
    else if (this._wnd) CGame.ui.hidePanel(this._wnd);
  }
}

/** The frame of tabbed dialogs. */
export class CommonTabWindow extends CommonWindow {
  static {
    register('CommonTabWindow', this);
  }
}
