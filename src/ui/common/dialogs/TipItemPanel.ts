// Asks before items are spent or taken.
import { CANCEL, OK } from '#core/language/commonTexts';
import type { AwardData } from '#data/items/AwardData';
import { UI_TipItemPanel } from '#ui/bindings/CommonRes';
import { defaultTitle, ItemTipType, type TipRequest } from '#ui/common/CommonTip';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows a question with the items it concerns, and calls back only when OK is pressed; cancelling
 * closes the window without telling the caller. Text and items are drawn by `show`, both at
 * opening and when `updateInfo` brings a new price, while the callback stays the one given at
 * opening.
 */
const DONT_ASK_AGAIN = 54693;

export class TipItemPanel extends UIWindow<UI_TipItemPanel> {
  static {
    this.register(UI_TipItemPanel, { closedBy: ['btnCancel'], layer: 'UITips', is: ['question'] });
  }

  private showItems!: ShowRows<AwardData>;
  private onOk: TipRequest['onOk'] | null = null;

  override onInit(
    text: string,
    type: ItemTipType,
    items: readonly AwardData[],
    onOk: TipRequest['onOk'] | null = null,
  ): void {
    const { view } = this;
    this.frame.setTitle(defaultTitle());
    this.onOk = onOk;
    view.btnOK.shownPrice = view.lstItems;
    view.Model.isOn = type === ItemTipType.ITEM_TIP_TYPE_1;
    this.captions({ btnOK: OK, btnCancel: CANCEL, desStr: DONT_ASK_AGAIN });
    const draw = (icon: CAwardIcon, { itemCfgID, amount }: AwardData): void =>
      icon.setConfigData(itemCfgID, amount);
    this.showItems = this.rowsOf(view.lstItems, CAwardIcon, draw, { name: true, amount: true });
    this.show(text, items);
  }

  /** While it's open: the price has changed. */
  updateInfo(text: string, items: readonly AwardData[]): void {
    // `showItems` is created in `onInit`, so an update that comes before that is dropped rather
    // than drawn.
    if (this.isInited) this.show(text, items);
  }

  private show(text: string, items: readonly AwardData[]): void {
    this.view.label.text = text;
    this.showItems(items);
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.accept, this);
  }

  private accept(): void {
    // The tick is read while the window is still open. The callback runs after closing, so it may
    // open another dialog.
    const ticked = this.view.btnCheck.selected;
    this.hiddenSelf();
    this.onOk?.(ticked);
  }
}
