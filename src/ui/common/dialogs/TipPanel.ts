// The confirm dialog.
import { CANCEL, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UI_TipPanel } from '#ui/bindings/CommonRes';
import { defaultTitle, type TipRequest, TipType } from '#ui/common/CommonTip';
import { QueuedDialog } from './QueuedDialog';

/**
 * Draws one `TipRequest` at a time from the queue kept by the base class. `syncDisplay` fills the
 * view for the current request, and a press goes through `tell` to `answer`, which runs the
 * matching callback and moves to the next request or closes.
 */
const DONT_ASK_AGAIN = 54693;

export class TipPanel extends QueuedDialog<UI_TipPanel, TipRequest> {
  static {
    this.register(UI_TipPanel, { layer: 'UITips', is: ['question'] });
  }

  override onInit(request: TipRequest): void {
    super.onInit(request);
    const { btnYes, label } = this.view;
    // Most questions are about one.
    btnYes.shownPrice = label;
  }

  protected override regEvent(): void {
    const { sureBtn, btnYes, btnCancel } = this.view;
    sureBtn.onClick(this.onYes, this);
    btnYes.onClick(this.onYes, this);
    btnCancel.onClick(this.onCancel, this);
  }

  protected syncDisplay(): void {
    const { text, title, type = TipType.TIP_TYPE_0, okName, fontSize = 0 } = this.current;
    const { view, frame } = this;
    // Both buttons lead to `onYes`, so they carry the same caption whichever page is shown.
    view.btnYes.title = view.sureBtn.title = okName ?? LMgr.TN(OK);
    this.captions({ btnCancel: CANCEL, desStr: DONT_ASK_AGAIN });
    if (fontSize > 0) view.label.size = fontSize;
    view.label.text = text;
    view.label.comeUp();
    view.Model.selectedIndex = type === TipType.TIP_TYPE_4 ? TipType.TIP_TYPE_0 : type;
    // One view serves the whole queue, so a tick from the previous question must not carry over.
    view.btnCheck.selected = false;
    frame.setTitle(title || defaultTitle());
    // TIP_TYPE_4 looks like TIP_TYPE_0 but has no close button.
    frame.hideCloseBtn(type === TipType.TIP_TYPE_4);
  }

  private onYes(): void {
    this.tell(this.current.onOk);
  }

  private onCancel(): void {
    this.tell(this.current.onCancel);
  }

  private tell(call: ((ticked: boolean) => void) | undefined): void {
    // Read before `answer`, which closes the window ahead of the last callback.
    const ticked = this.view.btnCheck.selected;
    this.answer(() => call?.(ticked));
  }
}
