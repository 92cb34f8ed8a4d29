// Kinds and pages of the shops.

/** `Type` of the shop table. */
export const enum SHOP_TYPE {
  TYPE_1 = 1,
  /** The gift shop's usual page. */
  TYPE_2 = 2,
  /** The gift shop's VIP page. */
  TYPE_3 = 3,
}

/** Pages of the gift shop. */
export const enum GiftShopPage {
  PAGE_LIMIT_TIME = 0,
  PAGE_VIP = 1,
  PAGE_USUAL = 2,
  /** Recharge. */
  PAGE_EMONEY = 3,
  /** Paid for by watching a video. */
  PAGE_SHARE = 4,
}

/** Rows of the supply hall. */
export const enum SupllyType {
  TYPE_ITEM_SUPPLY = 0,
  TYPE_LIMIT_SUPPLY = 1,
  TYPE_Daily_Check = 2,
}

/** `UIMinType` of recharge and special-mall activities. */
export const enum LIMIT_AC_TYPE {
  TYPE_0 = 0,
  /** Rewards for what is paid in a day. */
  TYPE_1 = 1,
  /** Offers of the day. */
  TYPE_2 = 2,
  /** Offers that follow each other. */
  TYPE_3 = 3,
  /** An offer that comes back after a while. */
  TYPE_4 = 4,
  TYPE_5 = 5,
}
