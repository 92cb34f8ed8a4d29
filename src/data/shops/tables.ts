// Columns of the tables of shops.

declare module '#core/tables/Tables' {
  interface Tables {
    NewShop: NewShopRow;
    /** `Id`: the type of its goods. `ItemId`: list of the currencies that it shows. */
    ExchangeShop: { Id: string; ItemId: string; Bg: string; Icon: string };
    TriggerGift: TriggerGiftRow;
    SHeroGift: HeroPackRow;
    SHeroGiftUI: HeroPackLookRow;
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

/** A pack with a hero. */
export interface HeroPackRow {
  Id: string;
  /** Lists of [item, amount]: at once, and later. */
  Rewards: string;
  OtherRewards: string;
  /** Its place among the goods for money. */
  RechIndex: string;
  /** How it looks: row of table SHeroGiftUI. */
  Res: string;
}

export interface HeroPackLookRow {
  Id: string;
  /** 1 shows the hero's skill. */
  ViewType: string;
  /** Pictures. */
  BgImage: string;
  NameImage: string;
  HeroSkillDesImg: string;
  TopImage: string;
  /** Hero. */
  Value: string;
  /** Text key. */
  GiftName: string;
}

export interface TriggerGiftRow {
  Id: string;
  Type: string;
  /** Key of a text that is a list of texts and pictures. */
  Des: string;
  Rewards: string;
}
