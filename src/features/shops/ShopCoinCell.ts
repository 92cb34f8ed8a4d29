// A heap of jade, for real money or for a share.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { ShareKind } from '#data/sharing/WXShareData';
import type { UI_ShopCoinCell } from '#ui/bindings/ShopRes';
import { UIComponent } from '#ui/framework/UIComponent';

const JADE = 50204;

export interface Heap {
  jade: number | string;
  picture: string;
  /** On the ribbon, if it has one. */
  mark: string;
  button: string;
  /** It's had for a share, which can be used up. */
  share?: ShareKind;
  left?: string;
  isOver?: boolean;
  buy(): void;
}

export class ShopCoinCell extends UIComponent<UI_ShopCoinCell> {
  private heap: Heap | null = null;

  protected override regEvent(): void {
    this.view.onClick(() => this.heap?.isOver || this.heap?.buy(), this);
  }

  show(heap: Heap): void {
    this.heap = heap;
    const { view } = this;
    view.itemIcon.url = heap.picture;
    view.numLabel.text = LMgr.Targs(JADE, heap.jade);
    view.showDouble.isOn = heap.mark !== '';
    view.hitLabel1.text = heap.mark;
    view.btn.title = heap.button;
    view.isShare.isOn = heap.share !== undefined;
    view.grayed = heap.isOver ?? false;
    if (!heap.share) return;
    view.shareBtn.title = heap.button;
    App.U.setShareBtn(view.shareBtn, heap.share);
    view.shareNumStr.text = heap.left ?? '';
  }
}
