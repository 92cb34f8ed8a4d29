// What an exchange shop has: the goods within the player's reach first. Each can remind him when he can pay for it.
import { CGame } from '#core/hub/CGame';
import { EXCHANGE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { itemInfo } from '#data/items/itemInfo';
import { type Goods, isWithinReach, leftOf, priceOf } from '#data/shops/goods';
import { NewShopData } from '#data/shops/NewShopData';
import { NewShopLimit } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { type UI_ExchangeAwardCell, UI_ExchangeShopPanel } from '#ui/bindings/ActivityRes';
import type { TextKey } from '#ui/bindings/texts';
import { BtnCostIcon_3 } from '#ui/common/controls/priceButtons';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { ExchangeShopListCell } from './shops';

/**
 * Shows one exchange shop: a head with the balances, and a list of goods to exchange. The window
 * keeps only the shop's id; `refresh` reads the rest from `NewShopData` at the start, on e16001
 * and whenever goods change. A cell does not buy anything itself but opens the buying dialog. Its
 * reminder tick is stored at once, while the rest of the game is told by two events when the
 * window closes.
 */
const REMIND = 54604;
/** How many are left: of a day, of all, of a week. */
const LEFT: { readonly [Limit in NewShopLimit]?: TextKey } = {
  [NewShopLimit._1]: 52546,
  [NewShopLimit._3]: 52547,
  [NewShopLimit._2]: 52552,
};

/** Without a limit nothing is told. */
function leftText(goods: Goods): string {
  // Only the limits listed in `LEFT` have a text; any other type gives an empty string. What is
  // left is never shown below 0.
  const text = LEFT[goods.cfg.LimitType as NewShopLimit];
  return text ? LMgr.Targs(text, Math.max(0, leftOf(goods))) : '';
}

class ExchangeAwardCell extends UIComponent<UI_ExchangeAwardCell> {
  static {
    register('ExchangeAwardCell', this);
  }

  private icon!: CItemIcon;
  private button!: BtnCostIcon_3;
  private goods: Goods | null = null;

  override onInit(): void {
    const { view } = this;
    this.icon = this.own(CItemIcon.on(view.itemCell));
    this.icon.isShowNum = true;
    this.button = this.own(BtnCostIcon_3.on(view.exChangeBtn));
    this.button.setBtnName(LMgr.TN(EXCHANGE));
    view.checkBtn.title = LMgr.TN(REMIND);
  }

  protected override regEvent(): void {
    const { exChangeBtn, checkBtn } = this.view;
    exChangeBtn.onClick(() => {
      // Checked again at the tap and not left to the gray look that `show` gives the button.
      // `this.goods` is read here, so the handler follows whatever the row shows now.
      if (this.goods && isWithinReach(this.goods)) CGame.ui.showPanel('CommonBuyPanel', this.goods.cfg.Id, 0);
    }, this);
    checkBtn.onClick(() => {
      if (!this.goods) return;
      const { Type, Id } = this.goods.cfg;
      // Kept under the goods' type and id as 1 or 0. `show` compares with 1, so goods without an
      // entry are unticked.
      NewShopData.it().setCuriXingExhangeData(Type, Id, checkBtn.selected ? 1 : 0);
    }, this);
  }

  show(goods: Goods): void {
    const { view } = this;
    this.goods = goods;
    // Only the first pair of item and amount is shown. An empty list falls back to item 0 with
    // amount 0, and an item without a row to an empty name.
    const [[item, amount] = [0, 0]] = goods.sortItem;
    this.icon.setConfigData(item, amount);
    view.itemName.text = LMgr.TC(itemInfo(item)?.row.Name ?? '');
    view.hasBuyNumStr.text = leftText(goods);
    const { Type, Id } = goods.cfg;
    view.checkBtn.selected = NewShopData.it().getCuriXingExhangeData()[Type]?.[Id] === 1;
    view.exChangeBtn.grayed = !isWithinReach(goods);
    const price = priceOf(goods);
    const currency = price && itemInfo(price.itemId);
    if (currency) this.button.setNoDisCountBtn(CMath.numToString(price.amount), currency.row);
  }
}

export class ExchangeShopPanel extends UIWindow<UI_ExchangeShopPanel> {
  static {
    this.register(UI_ExchangeShopPanel, { title: 53201, closedBy: ['bgMask'] });
  }

  private shop: number | string = 0;
  private head!: ExchangeShopListCell;
  private showGoods!: ShowRows<Goods>;

  override onInit(shop: number | string): void {
    const { view } = this;
    this.shop = shop;
    this.head = this.own(ExchangeShopListCell.on(view.exchangeTypeCell));
    this.showGoods = this.rowsOf(view.list, ExchangeAwardCell);
    // Comes last, as it needs the shop's id, the head and the list set up above.
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e16001, this.refresh);
    this.listenToGoods(this.refresh);
  }

  private refresh(): void {
    const store = NewShopData.it();
    const shop = store.getExchangeShopTypeData(this.shop);
    // An unknown shop leaves the head as it was, while the goods are still listed.
    if (shop) this.head.show(shop);
    const goods = Object.values(store.getShopTypeData(this.shop));
    // 0 within reach and 1 beyond it, so the former come first; within each group the higher id
    // leads. With 5 and 7 within reach and 9 beyond it, the order is 7, 5, 9.
    const order = (one: Goods): number => Number(!isWithinReach(one));
    this.showGoods(goods.toSorted((a, b) => order(a) - order(b) || b.cfg.Id - a.cfg.Id));
  }

  /** Reminders may have changed. */
  protected override onDestroyChildren(): void {
    CGame.dispatchEvent(e.e50004, ActivityTab.ExchangeShop, true);
    CGame.dispatchEvent(e.e10019);
  }
}
