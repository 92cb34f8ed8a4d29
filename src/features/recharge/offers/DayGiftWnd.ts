// The gift of the day: sold once, until midnight.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { GiftOffers } from '#data/shops/GiftOffers';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_LeapGiftWnd } from '#ui/bindings/FirstTopUpRes';
import { OfferWindow } from './OfferWindow';

/**
 * The offer is laid out from the row of the current login day, while the end time alone decides
 * whether the window may stay open.
 */
export class DayGiftWnd extends OfferWindow {
  static {
    this.register(UI_LeapGiftWnd, { name: 'DayGiftWnd' });
  }

  override onInit(): void {
    this.prepare('gift.daily', 54859);
    this.view.loadBg.url = 'dayGfitBg_1_png';
    this.view.loadIcon.url = 'dayGiftIcon_1_png';
    this.refresh();
  }

  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e99999, this.closeInTime);
    this.listen(e.e55002, this.refresh);
  }

  private refresh(): void {
    // Seeing the window settles the reminder, whether or not there is anything to sell.
    GiftOffers.it().isDayGiftDue = false;
    const row = csvMgr.getDataById('DayLogin', App.P.getDayLoginId());
    const goods = row && RechargeMgr.it().goodsOf(row);
    // Without a row for the day, or goods for the row, nothing is laid out and just the time check
    // below is made.
    if (goods) this.offer(goods, listCell<ItemPair>(goods.Award), row.UIMoney);
    this.closeInTime();
  }

  private closeInTime(): void {
    // No seconds left, exactly 0 included, closes the window, even right after opening.
    if (CGame.time.getLastSec(App.P.getDayLoginEndTime()) <= 0) this.hiddenSelf();
  }
}
