// Tells of a broken connection. Its one button clears the screen and lets the caller recover.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UI_TipPanel } from '#ui/bindings/CommonRes';
import { defaultTitle, TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Opening fills a one-button dialog with a text and a callback, and opening it again while it
 * stands swaps both through `tell`. A press on the button closes the window, cleans the guild's
 * data if there is a guild object, calls `hideAllPanel` unless the channel's `isYuYueAc` holds,
 * and runs the callback last.
 */
export class ComNetErrorPanel extends UIWindow<UI_TipPanel> {
  static {
    this.register(UI_TipPanel, { name: 'ComNetErrorPanel', layer: 'UINetTip' });
  }

  private onOk: (() => void) | null = null;

  override onInit(text: string, onOk: (() => void) | null = null, type = TipType.TIP_TYPE_0): void {
    const { view } = this;
    this.frame.setTitle(defaultTitle());
    this.frame.hideCloseBtn(true);
    view.Model.selectedIndex = type === TipType.TIP_TYPE_4 ? TipType.TIP_TYPE_0 : type;
    view.sureBtn.title = LMgr.TN(SURE);
    this.tell(text, onOk);
  }

  /** A second error takes the first one's place. */
  protected override onOpenedAgain(text: string, onOk: (() => void) | null = null, _type?: TipType): void {
    this.tell(text, onOk);
  }

  private tell(text: string, onOk: (() => void) | null): void {
    this.view.label.text = text;
    this.onOk = onOk;
  }

  protected override regEvent(): void {
    this.view.sureBtn.onClick(this.onBtnOKClick, this);
  }

  private onBtnOKClick(): void {
    // The callback runs after `hideAllPanel`, so a panel that it opens isn't closed by that same
    // press.
    const { onOk } = this;
    this.hiddenSelf();
    CGame.guild?.cleanData();
    if (!ChannelMgr.it().isYuYueAc()) CGame.ui.hideAllPanel();
    onOk?.();
  }
}
