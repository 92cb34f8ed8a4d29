// What both windows of the exchange shops show: a shop with the player's balance, and reminders.

import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import type { ExchangeShop } from '#data/shops/goods';
import { NewShopData } from '#data/shops/NewShopData';
import type { UI_ExchangeHasAwardCell, UI_ExchangeShopListCell } from '#ui/bindings/ActivityRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/** A tap tells where the currency comes from. */
class ExchangeHasAwardCell extends UIComponent<UI_ExchangeHasAwardCell> {
  static {
    register('ExchangeHasAwardCell', this);
  }

  private item = 0;

  protected override regEvent(): void {
    // This cell lies in a shop's cell that has a tap handler of its own; a tap on a balance is
    // meant for this one alone.
    this.view.keepClicks = true;
    // The item is read at the tap, so the handler is set once and still fits after `show` has put
    // in another item.
    this.view.onClick(() => CGame.ui.showPanel('CommonAccessPanel', this.item), this);
  }

  show(item: number): void {
    const { hideJump, costIcon, hasNum } = this.view;
    this.item = item;
    hideJump.isOn = true;
    App.U.setCommonCostInfo(costIcon, item);
    hasNum.text = CMath.numToString(getTotalAmount(item));
  }
}

export class ExchangeShopListCell extends UIComponent<UI_ExchangeShopListCell> {
  static {
    register('ExchangeShopListCell', this);
  }

  private showBalances!: ShowRows<number>;
  private shop: ExchangeShop | null = null;

  override onInit(onOpen: ((shop: number) => unknown) | null = null): void {
    this.showBalances = this.rowsOf(this.view.list, ExchangeHasAwardCell);
    // Nothing happens before the first `show`, nor without `onOpen`: the head of the goods window
    // is made without it and so leads nowhere.
    this.view.onClick(() => this.shop && onOpen?.(this.shop.cfg.Id), this);
  }

  show(shop: ExchangeShop): void {
    const { view } = this;
    this.shop = shop;
    const { Id, Bg, Icon } = shop.cfg;
    view.loadBg.url = Bg;
    view.loadIcon.url = Icon;
    // The title is the name of the first currency. A shop without any asks for item 0, and a
    // missing row gives an empty title.
    view.titleCell.title = LMgr.TC(itemInfo(shop.sortItem[0] ?? 0)?.row.Name ?? '');
    // A shop without an entry there has no red dot.
    view.ShowRedDot.isOn = NewShopData.it().exChangeRP[Id]?.redState ?? false;
    this.showBalances(shop.sortItem);
  }
}
