// Columns of the tables about activities. Lists of awards are read with `listCell<ItemPair>(row.Reward)`.

declare module '#core/tables/Tables' {
  interface Tables {
    ActivitySwitch: ActivitySwitchRow;
    ActivityComm: ActivityCommRow;
    ActivityCZGRankAward: RankAwardsRow;
    ActivityCZGScoreAward: ScoreAwardRow;
    /** `Type`: which of the player's values counts. */
    ActivityPowerScoreAward: ScoreAwardRow & { Type: string };
    ActivityVip: PackRow;
    Forbes: PassLevelRow;
    ActivityDZP: DrawRow;
    ActivityHZLH: PuzzleRow;
    ActivityForbes: TaskAwardRow;
    /** Chains of tasks: `Do` is the chain, `SortType` its place. */
    ActivityHeroLineTaskAward: Omit<ActivityCommRow, 'Jump'> & {
      Do: string;
      SortType: string;
      JumpData: string;
    };
    /** Prizes of the puzzle of two colours: one [item, amount] each. */
    ActivityRedBlue: { Id: string; UI_Icon: string };
    /** By activity: what the team's box holds, and what it brings. */
    ActivityTeamTask: { Id: string; SumExp: string; Award: string };
  }
}

/** An activity that the server can switch on. */
export interface ActivitySwitchRow {
  Id: string;
  /** Its place: the group of the main screen, the kind of page and the part of it. */
  IsMain: string;
  UIMaxType: string;
  UIMinType: string;
  UIThreeType: string;
  /** Switches with the same one are one activity. */
  ActivityId: string;
  /** `ActivitySwitchType`: the family of its progress. */
  ActivityType: string;
  /** Order of the tabs. */
  SortType: string;
  /** Text keys. */
  UIMaxTitle: string;
  UITwoTitle: string;
  UIThreeTitle: string;
  Desc: string;
  InfoDes: string;
  /** In the calendar: whether it's listed, its picture without the ending, and some of what it gives. */
  IsShow: string;
  ViewImage: string;
  ShowAward: string;
  /** Pictures: of the page, and a sign or what the page is about. */
  AcTypeBg: string;
  MainIcon: string;
  /** Row of table Rule. */
  RuleId: string;
  /** How many places a ranking lists, and how many players are ranked. */
  RankShowUsers: string;
  RankActUsers: string;
  /** Of a page that opens later: the day on which it does. */
  Day: string;
}

/** An award for a score. */
export interface ScoreAwardRow {
  Id: string;
  SwitchId: string;
  Value: string;
  Reward: string;
}

/** What can be exchanged some times from a VIP level on. */
export interface PackRow {
  Id: string;
  SwitchId: string;
  Value: string;
  Vip: string;
  Cost: string;
  Reward: string;
  /** Text key. */
  Lab: string;
}

/** A level of the pass: its common award, and that of who has bought the pass. */
export interface PassLevelRow {
  Id: string;
  SwitchId: string;
  Lev: string;
  Exp: string;
  CAward: string;
  GAward: string;
}

/** A goal of an activity. */
export interface ActivityCommRow {
  Id: string;
  /** Row of table ActivitySwitch, as in all these tables. */
  SwitchId: string;
  /** What must be reached. */
  Value: string;
  Reward: string;
  /** Text key. */
  Lab: string;
  /** Row of table NewJump that leads to where it can be done; 0 is none. */
  Jump: string;
}

/** What some ranks win: each player, and his alliance. */
export interface RankAwardsRow {
  Id: string;
  SwitchId: string;
  MinNum: string;
  MaxNum: string;
  PAward: string;
  GAward: string;
}

/** A wheel of fortune. */
export interface DrawRow {
  Id: string;
  SwitchId: string;
  Type: string;
  /** Text key. */
  Name: string;
  /** Costs of one draw and of ten. */
  One: string;
  Ten: string;
  /** List of prizes, each with an `id`; and awards for the number of draws. */
  Reward: string;
  NumReward: string;
}

/** A task whose award is `Reward` and `AddExp` pieces of `ItemId`. */
export interface TaskAwardRow {
  Id: string;
  SwitchId: string;
  Type: string;
  TabType: string;
  /** Text keys: of its tab, and of what to do. */
  TabName: string;
  Lab: string;
  /** What must be reached. */
  Value: string;
  /** Row of table NewJump. */
  JumpData: string;
  Reward: string;
  ItemId: string;
  AddExp: string;
}

/** A stage of the jigsaw. */
export interface PuzzleRow {
  Id: string;
  SwitchId: string;
  /** Its place, from 1. */
  SX: string;
  /** Text key. */
  Lab: string;
  /** What has to be reached. */
  Value: string;
  Reward: string;
  /** Row of table NewJump. */
  JumpData: string;
}
