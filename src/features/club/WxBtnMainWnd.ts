// A tab at the edge of the screen. Its panel makes room for the chat platform's own button, which leads to the game's
// club and is drawn by the platform over the game.
import { platform } from '#core/channel/platform';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { type TouchEvent, Tween } from '#engine/index';
import { type UI_WxBtnMainCell, UI_WxBtnMainWnd } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const CLUB = 53863;
const HIDDEN = 0;
const SHOWN = 1;

class WxBtnMainCell extends UIComponent<UI_WxBtnMainCell> {
  static {
    register('WxBtnMainCell', this);
  }

  private wasDragged = false;

  override onInit(): void {
    const { view } = this;
    view.bnt_0.title = LMgr.TN(CLUB);
    view.x = this.restingPlace;
    view.showBtn.title = '»';
    this.placeClubButton(HIDDEN);
  }

  /** Out of the edge at which the language begins; closed, only the tab is seen. */
  private get restingPlace(): number {
    const { view, isOpen } = this;
    const hidden = isOpen ? 0 : view.width - view.showBtn.width;
    return App.isRTFModel ? CGame.stageWidth - view.width + hidden : -hidden;
  }

  private get isOpen(): boolean {
    return this.view.btnType.selectedIndex === SHOWN;
  }

  protected override regEvent(): void {
    const { showBtn } = this.view;
    showBtn.onClick(this.toggle, this);
    showBtn.on('touchBegin', () => {
      this.wasDragged = false;
    });
    showBtn.on('touchMove', this.drag, this);
  }

  /** One pixel a millisecond. The platform's button can't slide: it comes once the panel rests, and goes before. */
  private toggle(): void {
    if (this.wasDragged) return;
    const { view } = this;
    view.btnType.selectedIndex = this.isOpen ? HIDDEN : SHOWN;
    view.showBtn.title = this.isOpen ? '«' : '»';
    const x = this.restingPlace;
    if (!this.isOpen) this.placeClubButton(HIDDEN);
    const slide = Tween.get(view, { override: true }).to({ x }, Math.abs(x - view.x));
    if (this.isOpen) slide.call(() => this.placeClubButton(SHOWN));
  }

  /** Up and down the edge, while the panel is closed. */
  private drag({ stageY }: TouchEvent): void {
    if (this.isOpen) return;
    this.wasDragged = true;
    const { view } = this;
    const lowest = CGame.uiStageHeight - view.height;
    view.y = Math.max(0, Math.min(lowest, stageY - CGame.uiTopOffset - view.height / 2));
  }

  private placeClubButton(btnState: 0 | 1): void {
    const { bnt_0: place } = this.view;
    const { x, y } = place.localToGlobal(0, 0);
    const otherData = {
      x,
      y,
      btnWidth: place.width,
      btnHeight: place.height,
      stageWidth: CGame.stageWidth,
      stageHeight: CGame.uiStageHeight + CGame.uiTopOffset,
    };
    void platform.createGameClubButton({ btnState, otherData });
  }

  protected override onDestroyChildren(): void {
    Tween.removeAll(this.view);
    this.placeClubButton(HIDDEN);
  }
}

export class WxBtnMainWnd extends UIWindow<UI_WxBtnMainWnd> {
  static {
    this.register(UI_WxBtnMainWnd, { layer: 'UIMinGameBtn', is: ['background', 'lasting'] });
  }

  /** What lies beside the tab belongs to the city. */
  override onInit(): void {
    this.opaque = this.view.opaque = false;
    this.own(WxBtnMainCell.on(this.view.wxBtnMainCell));
  }
}
