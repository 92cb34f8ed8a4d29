// The shops that take what activities and wars bring: each leads to its goods.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import type { ExchangeShop } from '#data/shops/goods';
import { NewShopData } from '#data/shops/NewShopData';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { UI_ExchangeShopCell } from '#ui/bindings/ActivityRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { ExchangeShopListCell } from './shops';

/**
 * Lists the exchange shops on a page of the event window and opens the goods window for the one
 * tapped, by its id. The whole list is drawn anew on e16001 and whenever goods change, because its
 * rows show balances and red dots. The page registers itself when the module loads.
 */
export class ExchangeShopCell extends UIComponent<UI_ExchangeShopCell> {
  static {
    register('ExchangeShopCell', this);
  }

  private showShops!: ShowRows<ExchangeShop>;

  override onInit(): void {
    this.showShops = this.rowsOf(this.view.list, ExchangeShopListCell, null, (shop: number) =>
      CGame.ui.showPanel('ExchangeShopPanel', shop),
    );
  }

  protected override regEvent(): void {
    this.listen(e.e16001, this.upData);
    this.listenToGoods(this.upData);
  }

  upData(): void {
    this.showShops(Object.values(NewShopData.it().getAllExchangeShopData()));
  }
}

fixedPage(ActivityTab.ExchangeShop, {
  title: 53201,
  // A function, so the channel is asked whenever the hub wants to know; where payment is hidden,
  // this page is not open.
  isOpen: () => !ChannelMgr.it().hidesPayment(),
  make: () => ExchangeShopCell.on(viewOf(UI_ExchangeShopCell)),
});
