// Rows of items that fill something up. Who has one uses it; who has none can buy it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BUY, USE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { BagMgr } from '#data/bag/BagMgr';
import type { ItemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import { ItemActionModel, MergeEventType } from '#types/cdef/items';
import type { UI_CommResourceLine, UI_ItemUseCell } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { TipType } from '#ui/common/CommonTip';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Text keys: the caption of a button that buys and uses at once, and the tip for a currency that
 * doesn't suffice.
 */
const BUY_AND_USE = 54692;
const CANT_PAY = 10209;
const AMOUNT_SIZE_RTL = 18;

/**
 * What both kinds of line share. A subclass calls `prepare` in `onInit`, which creates the icon
 * that `setData` needs. `setData` then keeps the item and its price, and the two buttons work with
 * these when tapped.
 */
abstract class UseOrBuyLine extends UIComponent<UI_CommResourceLine | UI_ItemUseCell> {
  protected itemId = 0;
  /** What one costs; null for what isn't sold. */
  private price: Readonly<ItemPair> | null = null;
  private icon!: CItemIcon;

  /**
   * Called only when the item has a price and the player owns enough of its currency.
   */
  protected abstract buy(): void;

  protected prepare(buyText: TextKey): void {
    const { itemIcon } = this.view;
    this.icon = this.own(CItemIcon.on(itemIcon));
    this.icon.isShowNum = true;
    if (App.isRTFModel) this.icon.fontSizeNumber = AMOUNT_SIZE_RTL;
    this.captions({ btnUse: USE, btnBuy: buyText });
  }

  protected override regEvent(): void {
    this.view.btnUse.onClick(this.use, this);
    this.view.btnBuy.onClick(this.tryToBuy, this);
  }

  setData({ id, row }: ItemInfo): void {
    // Has to be set before `owned` is read, as that counts the item with this id.
    this.itemId = id;
    const { ActModel, btnBuy, txtName, txtDesc } = this.view;
    const { owned } = this;
    this.icon.setConfigData(id, owned);
    txtName.text = LMgr.TC(row.Name);
    txtDesc.text = aboutItem(row);
    // The price is the first pair in the `Cost` of the item's row in `MergeItem`, found by
    // `BuyId`. Where there's no such pair, null marks the item as not for sale.
    this.price = listCell<ItemPair>(csvMgr.getCsvData('MergeItem')?.[row.BuyId]?.Cost)[0] ?? null;
    // Buying is offered only for an item that's sold and that the player has none of. With 3 owned
    // the line offers use; with none owned and no price it does too, and a tap then tells that the
    // item is lacking.
    ActModel.isOn = owned === 0 && this.price !== null;
    // Without a price there's nothing to write on the buy button, so its cost keeps its former
    // content.
    if (!this.price) return;
    const [currency, amount] = this.price;
    App.U.setCommonCostInfo(btnBuy.costCom, currency);
    btnBuy.txtCost.text = CMath.numToString(amount);
  }

  /**
   * Counted afresh at each reading, so a tap goes by the present amount, while the number on the
   * icon waits for the next `setData`.
   */
  protected get owned(): number {
    return App.U.getTotalAmount(this.itemId);
  }

  /** The last one is used without asking how many. */
  private use(): void {
    const { itemId, owned } = this;
    // The bag's entry is needed because `sendUseItem` takes the entry's id, not the item's. If no
    // entry is found, the panel opens instead.
    const last = owned === 1 && this.usesLastAtOnce ? App.B.getBagItemDataByItemID(itemId) : null;
    // With none owned there's a tip; the last one is sent off at once if the class allows it;
    // otherwise, as with 5 owned, the panel opens for the item.
    if (owned < 1) App.U.showItemNotEnoughTip(itemId);
    else if (last) BagMgr.it().sendUseItem(last.id, 1);
    else CGame.ui.showPanel('CommonItemUsePanel', itemId, ItemActionModel.ITEM_USE);
  }

  protected get usesLastAtOnce(): boolean {
    return false;
  }

  private tryToBuy(): void {
    if (!this.price) return;
    const [currency, amount] = this.price;
    // Having exactly the price is enough: 100 owned pays for a cost of 100.
    if (App.U.getTotalAmount(currency) >= amount) this.buy();
    else App.U.showItemNotEnoughTip(currency, CANT_PAY);
  }
}

/** A box of a resource. */
export class CommonResourceLine extends UseOrBuyLine {
  static {
    register('CommonResourceLine', this);
  }

  override onInit(): void {
    this.prepare(BUY);
  }

  protected override get usesLastAtOnce(): boolean {
    return true;
  }

  protected buy(): void {
    // Nothing is bought yet; the panel takes over from here.
    CGame.ui.showPanel('CommonMergeBuyPanel', this.itemId);
  }
}

/** Experience, stamina or sweeps. */
export class CommonItemUseExtendLine extends UseOrBuyLine {
  static {
    register('CommonItemUseExtendLine', this);
  }

  override onInit(): void {
    this.prepare(BUY_AND_USE);
  }

  protected buy(): void {
    // Noted before the purchase starts, so it's already there while `speedyBuyByUse` runs. The
    // amount is always 1, with no panel opened here to choose another.
    App.B.speedBuyItem = this.itemId;
    App.U.speedyBuyByUse(this.itemId, 1, MergeEventType.BUY_AND_USE, TipType.TIP_TYPE_2);
  }
}
