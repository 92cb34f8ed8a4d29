// Columns of the tables of shops.

declare module '#core/tables/Tables' {
  interface Tables {
    NewShop: NewShopRow;
    /** `Id`: the type of its goods. `ItemId`: list of the currencies that it shows. */
    ExchangeShop: { Id: string; ItemId: string; Bg: string; Icon: string };
    TriggerGift: TriggerGiftRow;
    /** Goods for watching a video. */
    VideoShop: { Id: string; Item: string };
  }
}

export interface NewShopRow {
  Id: string;
  /** `NewShopType` */
  Type: string;
  /** Lists of [item, amount]: only the first pair counts. */
  Item: string;
  Cost: string;
  /** Percent of the cost that is paid. */
  Discount: string;
  /** Lowest VIP level. */
  Vip: string;
  /** How often it may be bought; `LimitType` (`NewShopLimit`) says in which time. */
  Limit: string;
  LimitType: string;
  /** Of the expedition's shop: the stage that must be reached. */
  Extend: string;
}

export interface TriggerGiftRow {
  Id: string;
  Type: string;
  /** Key of a text that is a list of texts and pictures. */
  Des: string;
  Rewards: string;
}
