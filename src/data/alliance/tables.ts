// Columns of the tables about alliances.

declare module '#core/tables/Tables' {
  interface Tables {
    GangBuild: AllianceBuildingRow;
    GangScienceSkill: ScienceRow;
    GangScienceListUI: ScienceShownRow;
    GangGiftList: GiftRow;
    /** Levels of the alliance's gifts: what the next one takes, and the keys for a box. */
    GangGiftBase: { Id: string; Lv: string; UpExp: string; NeedKey: string };
    /** Stages of the day's activity, and what members get for each. */
    GangLiveness: { Id: string; MinNum: string; MaxNum: string; Award: string };
    UnionHuntingMonster: AnimalRow;
    /** Places of a day's hunt, and what they bring. */
    UnionHuntingRankAward: { Id: string; MinNum: string; MaxNum: string; Award: string };
    GangRed: RedPacketRow;
    /** Packets of the game itself. */
    Red: { Id: string; Name: string; Icon: string };
    /** `ProbeType`: `GangProbeType`; `Award`: row of table dropItem. */
    GangProbe: {
      Id: string;
      ProbeType: string;
      TaskTitle: string;
      Describe: string;
      Condition: string;
      Award: string;
      /** Its figure on the world map. */
      NpcID: string;
      /** Talk of the story file. */
      Story: string;
      /** What is to be done: a way, or type and target of a task. */
      Jump: string;
      TType: string;
      TarId: string;
    };
  }
}

export interface AllianceBuildingRow {
  Id: string;
  /** `UnionBuildType` */
  Type: string;
  /** Of a mine: `CollectType`; of a tower: which it is for the alliance, from 1. */
  SubType: string;
  /** Text key. */
  Name: string;
  /** Rows of table MapRes: finished, and while it goes up. */
  FResId: string;
  BResId: string;
  /** Points that it takes to finish it. */
  BuildValue: string;
  /** Of a mine: what it holds, seconds until it's full again, and what else can be found. */
  Value: string;
  Time: string;
  DropId: string;
  /** List of [item, amount] that the vault pays. */
  Cost: string;
  /** Members and science that the alliance needs for it; 0 is none. */
  SumMemNum: string;
  GangSkillId: string;
}

/** One level of a science. */
export interface ScienceRow {
  Id: string;
  /** `GangScienceSkill` */
  Type: string;
  /** Text key. */
  Name: string;
  Lv: string;
  /** Donations that raise it, and the free ones that a member may make a day. */
  UpExp: string;
  Num2: string;
  /** What it gives, and how that reads. */
  Add: string;
  AddStr: string;
  /** The level that must be known before it; 0 is none. */
  Unlock: string;
  /** What a donation costs: for cash, of which each costs more, and for resources; and how many a day. */
  Item1: string;
  Item2: string;
  Num1: string;
  /** What a donation brings: the alliance first, then the giver. */
  Award1: string;
}

/** Where a science stands in the tree. */
export interface ScienceShownRow {
  /** Its first level. */
  Id: string;
  /** `Type` of its levels, and the highest. */
  SkillType: string;
  Lv: string;
  /** Text keys. */
  Name: string;
  Des: string;
  Icon: string;
  /** How it hangs on the line above: 1 and 2 don't, 3 from the side, 4 and 5 straight. */
  Type: string;
  /** Page from 1, line, and place in it from 0. */
  Sort: string;
  LocalH: string;
  LocalV: string;
}

export interface GiftRow {
  Id: string;
  /** 0: for newcomers; the others come from the alliance's deeds. */
  Type: string;
  Award: string;
  /** Text key. */
  Name: string;
  /** The item whose picture it has. */
  Des: string;
}

/** A red packet that members can buy. */
export interface RedPacketRow {
  Id: string;
  /** Text keys of its name and of what it wishes. */
  Des: string;
  SendDes: string;
  /** The item that becomes one. */
  ItemId: string;
  Cost: string;
  /** Cash in it. */
  Num: string;
  Icon: string;
}

/** What is hunted. */
export interface AnimalRow {
  Id: string;
  /** How many a hunt has at most, and how often they come beside the others. */
  Limit: string;
  Probability: string;
  /** Pixels for each thirtieth of a second. */
  MoveSpeed: string;
  /** What it brings: arrows, if it flies, and points. */
  Arrows: string;
  Score: string;
}
