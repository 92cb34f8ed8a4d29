// The confirm dialog. Requests wait in line and are answered one after the other.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UI_TipPanel } from '#ui/bindings/CommonRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { defaultTitle, type TipRequest, TipType } from './CommonTip';
import { CommonWindow } from './CommonWindow';

/**
 * Shows one request at a time. `onInit` takes the first, `reShow` lines up those that arrive while
 * the dialog is open, and `syncDisplay` draws `current`. Both buttons end in `answer`, which runs
 * the request's callback and then either closes the dialog or moves on to the next in line.
 */
const OK = 10102;
const CANCEL = 10101;
const DONT_ASK_AGAIN = 54693;

export class TipPanel extends UIWindow<UI_TipPanel> {
  static {
    register('TipPanel', this);
  }

  private frame!: CommonWindow;
  private current!: TipRequest;
  private waiting: TipRequest[] = [];

  constructor() {
    super(UI_TipPanel);
  }

  override onInit(request: TipRequest): void {
    super.onInit();
    this.current = request;
    // The title is empty for now; `syncDisplay` sets the real one, as it changes with each
    // request.
    this.frame = CommonWindow.on(this.view.commonPanel, '', this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncDisplay();
  }

  override reShow(args?: readonly unknown[]): void {
    if (args?.[0]) this.waiting.push(args[0] as TipRequest);
  }

  protected override onResetWindow(): void {
    this.syncDisplay();
  }

  protected override regEvent(): void {
    const { sureBtn, btnYes, btnCancel } = this.view;
    sureBtn.onClick(this.onYes, this);
    btnYes.onClick(this.onYes, this);
    btnCancel.onClick(this.onCancel, this);
  }

  protected override unregEvent(): void {
    const { sureBtn, btnYes, btnCancel } = this.view;
    sureBtn.offClick(this.onYes, this);
    btnYes.offClick(this.onYes, this);
    btnCancel.offClick(this.onCancel, this);
  }

  protected override onDestroyChildren(): void {
    this.waiting = [];
    this.frame.onDestroy();
  }

  private syncDisplay(): void {
    const { text, title, type = TipType.TIP_TYPE_0, okName, fontSize = 0 } = this.current;
    const { view, frame } = this;
    view.btnYes.title = view.sureBtn.title = okName ?? LMgr.TN(OK);
    view.btnCancel.title = LMgr.TN(CANCEL);
    view.desStr.text = LMgr.TN(DONT_ASK_AGAIN);
    if (fontSize > 0) view.label.size = fontSize;
    view.label.text = text;
    // Type 4 borrows the page of type 0; what sets it apart is the hidden close button below.
    view.Model.selectedIndex = type === TipType.TIP_TYPE_4 ? TipType.TIP_TYPE_0 : type;
    // Cleared for each request, so that a tick given to one question does not count for the next.
    view.btnCheck.selected = false;
    frame.setTitle(title || defaultTitle());
    frame.hideCloseBtn(type === TipType.TIP_TYPE_4);
  }

  private onYes(): void {
    this.answer(this.current.onOk);
  }

  private onCancel(): void {
    this.answer(this.current.onCancel);
  }

  /** The last answer closes the dialog first, so that its callback can open a fresh one. */
  private answer(call: ((ticked: boolean) => void) | undefined): void {
    // Read before anything else, since closing or redrawing the dialog may lose the tick.
    const ticked = this.view.btnCheck.selected;
    const next = this.waiting[0];
    if (!next) {
      this.hiddenSelf();
      call?.(ticked);
      return;
    }
    // `next` stays at the head of the line during the callback, and new requests join at the end.
    // If B waits and the callback of A adds C, the line is B, C; `shift` then removes B, which
    // becomes `current`, and C goes on waiting.
    call?.(ticked);
    this.waiting.shift();
    this.current = next;
    this.resetViewDisplay();
  }
}
