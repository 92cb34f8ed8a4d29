// Dialogs of the update. They come before texts, tables and common windows are there.
import { GameConfig } from '#core/config/GameConfig';
import { UI_CheckVersionTipPanel } from '#ui/bindings/CheckVersionRes';
import { QueuedDialog } from '#ui/common/dialogs/QueuedDialog';

const TITLE = 20010;
const OK = 20011;
const CANCEL = 20012;

export interface VersionTip {
  text: string;
  title?: string;
  okName?: string;
  onOk?: () => void;
  /** With it there are two buttons. */
  onCancel?: () => void;
  cancelName?: string;
  /** No close button. */
  mustAnswer?: boolean;
}

export class CheckVersionTipPanel extends QueuedDialog<UI_CheckVersionTipPanel, VersionTip> {
  static {
    this.register(UI_CheckVersionTipPanel, { layer: 'UIMinGameBtn' });
  }

  protected override regEvent(): void {
    const { sureBtn, btnYes, btnCancel } = this.view;
    for (const button of [sureBtn, btnYes]) button.onClick(() => this.answer(this.current.onOk), this);
    btnCancel.onClick(() => this.answer(this.current.onCancel), this);
  }

  protected syncDisplay(): void {
    const { text, title, okName, onCancel, cancelName, mustAnswer = false } = this.current;
    const { view, frame } = this;
    view.btnYes.title = view.sureBtn.title = okName ?? GameConfig.getError(OK);
    view.btnCancel.title = cancelName ?? GameConfig.getError(CANCEL);
    view.label.text = text;
    view.Model.selectedIndex = onCancel ? 1 : 0;
    frame.setTitle(title ?? GameConfig.getError(TITLE));
    frame.hideCloseBtn(mustAnswer);
  }
}

/** Asks whether to leave the game. Asked again while it's open, it stays as it is. */
export class CheckExitGameTipPanel extends CheckVersionTipPanel {
  static {
    this.register(UI_CheckVersionTipPanel, { name: 'CheckExitGameTipPanel', layer: 'UITips' });
  }

  protected override onOpenedAgain(): void {}
}
