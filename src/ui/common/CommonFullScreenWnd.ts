// The frame of full-screen windows: background, title, close and rule buttons.
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import type { UI_CommonFullScreenWnd } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import type { UIWindow } from '#ui/framework/UIWindow';

/**
 * Ties the frame's view to the window that owns it. `onInit` keeps the owner and sets title and
 * background; the setters then write straight to the view, those that switch a page through
 * `setPage`. A close click runs the function given to `setCloseFunction` or else hides the owner,
 * and a rule click hands the stored rule id to 'ComRuleWnd'.
 */
const BACKGROUND = 'CommBg';

export class CommonFullScreenWnd extends UIComponent<UI_CommonFullScreenWnd> {
  static {
    register('CommonFullScreenWnd', this);
  }

  private _wnd: UIWindow | null = null;
  private _closeFunc: (() => void) | null = null;
  private _ruleId = -1;

  override onInit(title: string, owner: UIWindow): void {
    this._wnd = owner;
    this.setTitle(title);
    const { bg } = this.view;
    // The two scales decide which side of the screen the background is fitted to; equal scales
    // give 'width'.
    bg.fill = GameConfig.getWindowScale() < GameConfig.getDesignScale() ? 'height' : 'width';
    bg.url = BACKGROUND;
  }

  setTitle(title: string): void {
    // Without a view the call is dropped, not kept for later; the other setters that touch the
    // view do the same.
    if (this.view) this.view.title.text = title;
  }

  setTitleImage(url: string): void {
    if (this.view) this.view.imgTitle.url = url;
  }
  setTitleImageVisible(visible: boolean): void {
    this.setPage('ShowTitleImage', visible);
  }
  /** The page order is the opposite of the dialogs'. */
  setWhiteBgVisible(visible: boolean): void {
    // Negated because page 0 shows the white background here: `visible` true selects page 0, false
    // page 1.
    this.setPage('ShowWhiteBg', !visible);
  }
  setExtendBackground(url: string): void {
    if (this.view) this.view.bgExtend.url = url;
  }
  setExtendBackgroundVisible(visible: boolean): void {
    this.setPage('ShowExtendBg', visible);
  }
  setAdImage(url: string): void {
    if (this.view) this.view.adImage.url = url;
  }
  setAdImageVisible(visible: boolean): void {
    this.setPage('ShowADImage', visible);
  }

  /** Shows a button that opens this rule. */
  setRuleId(ruleId = 0): void {
    this._ruleId = ruleId;
    this.setPage('ShowRule', ruleId > 0);
  }

  private setPage(
    name: 'ShowTitleImage' | 'ShowWhiteBg' | 'ShowExtendBg' | 'ShowADImage' | 'ShowRule',
    on: boolean,
  ): void {
    if (this.view) this.view[name].selectedIndex = on ? 1 : 0;
  }

  setCloseFunction(close: () => void, owner: object): void {
    // This takes the place of hiding the window, so `close` has to do that itself if the window
    // should go. `call` gives it `owner` as `this`.
    this._closeFunc = () => close.call(owner);
  }

  protected override regEvent(): void {
    this.view.closeBtn.onClick(this.onClose, this);
    this.view.ruleBtn.onClick(this.onRule, this);
  }

  protected override onDestroyChildren(): void {
    this._wnd = null;
    this._closeFunc = null;
  }

  private onClose(): void {
    if (this._closeFunc) this._closeFunc();
    else if (this._wnd) CGame.ui.hidePanel(this._wnd);
  }

  private onRule(): void {
    if (this._ruleId !== 0) CGame.ui.showPanel('ComRuleWnd', this._ruleId);
  }
}
