// Numbers that the servers' protocol leaves open, settled here for the client, the stand-in servers and the tables.
// Against another server, compare this folder first.

/** Kinds of system messages in the chat. 0 is a line typed by a player; 100000 and 100001 are the client's own. */
export const enum SysMsgId {
  None = 0,
  CreateGang = 1,
  Hero = 2,
  GangHStar = 3,
  GangMPos = 4,
  GangRPos = 5,
  GangPPos = 6,
  FamousCity = 7,
  GangEPos = 8,
  GangXY = 9,
  WorldXY = 10,
  RuinsProbe = 11,
  GangIron = 12,
  GangCk = 13,
  GangGand = 14,
  Empty = 15,
  GangBInfo = 16,
  MiningEx = 17,
  GangPos = 18,
  GangAdd = 19,
  GangExit = 20,
  GangKick = 21,
  Red = 22,
  GangComm = 23,
  GangMuster = 24,
  GangTSEx = 25,
  WorldComm = 26,
}

/** What is bought: column Type of table RechargeShop, of the cards also the row of table Privileges. */
export const enum RechType {
  Base = 1,
  Vip = 2,
  Week = 3,
  Month = 4,
  Life = 5,
  /** Weekly card with rewards of the player's choice. */
  WeekS = 6,
  GrowFund = 7,
  Recharge2 = 8,
  TriggerGift = 9,
  HeroGift = 10,
  SHeroGift = 11,
  HeroTJ = 12,
  Star = 13,
  RedBlue = 14,
  RoadTask = 15,
  GJJB = 16,
  GangTaskCJB = 17,
  GangTaskGJB = 18,
  /** The gift for logging in. */
  DayLogin = 19,
  /** Offers of activities. */
  DayOffer = 20,
}

/** Index into the player's `FuncUnlock`. */
export const enum FuncUnlock {
  AutoMonster = 0,
}

/** Kinds of cross-server war: column Type of table CrossWar. */
export const enum CrossWarType {
  /** Everybody against everybody. */
  _1 = 1,
}

/** Whose kill streak a notice tells of. */
export const enum CrossWar1Kill {
  Att = 1,
  Def = 2,
}

/** Kinds of words sent to the screen. */
export const enum ChatType {
  /** Over a battle. */
  Subtitle = 1,
}
