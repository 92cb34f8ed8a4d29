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

/** Where heroes are drawn. */
export const enum Pub {
  Normal = 1,
  Special = 2,
  /** Paid with points of friends. */
  Friends = 4,
}

/** Kinds of donations for the alliance's research. */
export const enum Donation {
  Resources = 1,
  Cash = 2,
}

/** Instead of a row, when something is looked for on the world map. */
export const enum Search {
  Any = -1,
  AnyRuins = -2,
}

/** What comes next when dragons are about. */
export const enum DragonStep {
  Wave = 1,
  Boss = 2,
}

/** Instead of an item's place in its list: time is bought with cash. */
export const WITH_CASH = -1;

// Rules of the game that stand in no table and in no setting --------------------------------------------------

/** Taxes a day, and the minutes of the best house that each levy brings. */
export const LEVIES_A_DAY = 30;
export const MINUTES_OF_A_LEVY = 120;
/** So many special draws surely bring one of the best heroes. */
export const DRAWS_FOR_THE_BEST = 50;
/** Each donation for cash costs one share more than the last of the day, but no more than this. */
export const DEAREST_DONATION = 50;
/** Defeats after which a member is out of the trial at the ruins. */
export const LAST_DEFEAT = 2;
/** Meals of the best food until one is a feast for sure. */
export const MEALS_FOR_A_FEAST = 10;
export const TASK_TEAM_MEMBERS = 5;
/** Teams that make weapons; the second comes with the card for life. */
export const MOST_SMITHS = 2;
/** On the board of famous heroes. */
export const HERO_CARDS = 9;
/** In the deepest part of the mine. */
export const MINE_ROCKS = 9;
/** Of the fights against dragons, what is kept. */
export const DRAGON_LOG = 50;

/** Letters at most of what players write. */
export const LONGEST = {
  ruler: 6,
  alliance: 6,
  allianceTag: 4,
  allianceNotice: 100,
  allianceMail: 240,
  allianceMailTitle: 10,
  realm: 16,
  realmNotice: 50,
} as const;
/** Of the names and notices that an emperor gives. */
export const SHORTEST_EDICT = 3;
