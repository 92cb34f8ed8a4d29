// Where activities stand: tabs of the two windows that are no switches, and kinds of pages.

/** Fixed tabs of the activity hub and of the welfare window. */
export const enum ActivityTab {
  weekCard = 0,
  growthGund = 1,
  mingCheng = 2,
  yiJiShiNian = 3,
  DragonComming = 4,
  ActivityKey = 5,
  ExchangeShop = 6,
  Subscribe = 7,
  GZH = 8,
  dayShare = 9,
  collectionGame = 10,
  joinQun = 11,
  ArmTimeGet = 12,
  FriendInvation = 13,
  LookAd = 14,
  emperor = 15,
  WorldAuction = 16,
  LifeCard = 17,
  CS_Scuffle = 18,
  MakeWeek = 19,
  KuaFuEmperor = 20,
}

/** `UIMaxType` of table ActivitySwitch: the kind of page. */
export const enum ActivityPage {
  /** Offers of the welfare window. */
  Offer1 = 1,
  Offer2 = 2,
  Offer3 = 3,
  Offer4 = 4,
  SevenDays = 5,
  DailyRecharge = 6,
  Logins = 7,
  Jigsaw = 8,
  TreasureBowl = 9,
  BestRuler10 = 10,
  BestRuler11 = 11,
  LevelPass = 12,
  CityGrowth = 13,
  PowerRank = 14,
  TeamTask = 15,
  Fortresses = 16,
  HeroCards = 18,
  RedBlue = 19,
  Divination = 20,
  BeatTheQueen = 21,
  LeapGift = 22,
  BigWheel = 23,
  SuperMan = 26,
  TopKing = 27,
  CityUpgrade = 28,
}

/** `IsMain` of table ActivitySwitch: the window or button that shows it. */
export const enum ActivityGroup {
  Hub = 0,
  Welfare = 1,
  SupplyHall = 2,
  LeapGifts = 4,
  BigWheels = 5,
}
