// What the player has bought in the shops, and the shop that opens for a while.
import { changed } from '#data/counted';
import type { NewShop, NewShopObj, ShopUpdate, Time } from '#protocol/index';
import type { TimeLimitedShopData } from '#types/records';
import { SeenOpenings } from '../player/seenOpenings';

export class ShopData {
  private limited: ShopUpdate | null;

  /** `shop` is the player record's own and is written in place. */
  constructor(
    private readonly shop: NewShop = {},
    limited?: ShopUpdate | null,
  ) {
    this.limited = null;
    if (limited) this.setUpgradeData(limited);
  }

  setData({ List }: NewShop): void {
    this.shop.List = List ?? {};
    changed('shops');
  }

  /** By row of the shop table; null when nothing of it was bought. */
  getData(goodsId: number): NewShopObj | null {
    return this.shop.List?.[goodsId] ?? null;
  }

  // ---- the shop that opens for a while -------------------------------------------------------------------------------

  setUpgradeData(limited: ShopUpdate): void {
    this.limited = limited;
  }

  getTimeLimitShopList(): TimeLimitedShopData[] {
    const { Shops = [], Status = [] } = this.limited ?? {};
    return Shops.map((shopCfgID, index) => ({ index, shopCfgID, isSell: Number(Status[index]) === 1 }));
  }

  IsTimeLimitOpen(): boolean {
    return this.limited?.Flag === 1;
  }

  /** It has opened, and the player hasn't looked yet. */
  IsShowTimeLimitRedHotFlag(): boolean {
    return this.IsTimeLimitOpen() && this.limited?.OTime !== SeenOpenings.it().limitedShop;
  }

  SetTimeLimitClicked(): void {
    SeenOpenings.it().limitedShop = this.limited?.OTime ?? 0;
  }

  /** End of the opening, or of the pause. */
  getTimeLimitLastTime(): Time {
    return this.limited?.ETime ?? 0;
  }

  /** How often the goods were exchanged for others. */
  getTimeLimitRefreshTime(): number {
    return Number(this.limited?.Num ?? 0);
  }
}
