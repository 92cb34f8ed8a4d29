// Asks before items are spent or taken.
import { CANCEL, OK } from '#core/language/commonTexts';
import { register } from '#core/registry';
import type { AwardData } from '#data/items/AwardData';
import { UI_TipItemPanel } from '#ui/bindings/CommonRes';
import { defaultTitle, ItemTipType, type TipRequest } from '#ui/common/CommonTip';
import { CommonWindow } from '#ui/common/CommonWindow';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    TipItemPanel: TipItemPanel;
  }
}

const DONT_ASK_AGAIN = 54693;

export class TipItemPanel extends UIWindow<UI_TipItemPanel> {
  static {
    register('TipItemPanel', this);
  }

  private showItems!: ShowRows<AwardData>;
  private onOk: TipRequest['onOk'] | null = null;

  constructor() {
    super(UI_TipItemPanel);
  }

  override onInit(
    text: string,
    type: ItemTipType,
    items: readonly AwardData[],
    onOk: TipRequest['onOk'] | null = null,
  ): void {
    super.onInit();
    const { view } = this;
    this.own(CommonWindow.on(view.commonPanel, defaultTitle(), this));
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
    if (this.isInited) this.show(text, items);
  }

  private show(text: string, items: readonly AwardData[]): void {
    this.view.label.text = text;
    this.showItems(items);
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.accept, this);
    this.view.btnCancel.onClick(this.hiddenSelf, this);
  }

  private accept(): void {
    const ticked = this.view.btnCheck.selected;
    this.hiddenSelf();
    this.onOk?.(ticked);
  }
}
