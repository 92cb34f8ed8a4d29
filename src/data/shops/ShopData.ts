// What the player has bought in the shops, and the shop that opens for a while.
import { changed } from '#data/counted';
import type { NewShop, NewShopObj, ShopUpdate, Time } from '#protocol/index';
import type { TimeLimitedShopData } from '#types/records';

export class ShopData {
  private limited: ShopUpdate | null;
  /** The opening that the player has heard of. */
  private lastOpening: Time = 0;
  /** It has opened, and he hasn't looked yet. */
  private isNew = false;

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
    if (!this.IsTimeLimitOpen() || limited.OTime === this.lastOpening) return;
    this.lastOpening = limited.OTime;
    this.isNew = true;
  }

  getTimeLimitShopList(): TimeLimitedShopData[] {
    const { Shops = [], Status = [] } = this.limited ?? {};
    return Shops.map((shopCfgID, index) => ({ index, shopCfgID, isSell: Number(Status[index]) === 1 }));
  }

  IsTimeLimitOpen(): boolean {
    return this.limited?.Flag === 1;
  }

  IsShowTimeLimitRedHotFlag(): boolean {
    return this.isNew;
  }

  SetTimeLimitClicked(): void {
    this.isNew = false;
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
