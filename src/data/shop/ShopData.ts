// What the player has bought in the shops, and the shop that opens for a while.
import type { NewShop, NewShopObj, ShopUpdate } from '#protocol/index';

export class ShopData {
  constructor(
    private readonly shop: NewShop = {},
    readonly limited: ShopUpdate | null = null,
  ) {}

  /** By row of the shop table; null when nothing of it was bought. */
  getData(goodsId: number): NewShopObj | null {
    return this.shop.List?.[goodsId] ?? null;
  }
}
