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
  Desc: string;
  /** Picture. */
  AcTypeBg: string;
  /** Row of table Rule. */
  RuleId: string;
  /** Picture of the event. */
  MainIcon: string;
  UIThreeTitle: string;
  /** On which day of the world it opens. */
  Day: string;
  /** How many places a ranking lists, and how many players are ranked. */
  RankShowUsers: string;
  RankActUsers: string;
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
  /** Text key. */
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
