// Columns of the tables about alliances.

declare module '#core/tables/Tables' {
  interface Tables {
    GangBuild: AllianceBuildingRow;
    GangScienceSkill: ScienceRow;
    /** `Type` 0: a gift for newcomers; the others come from the alliance's deeds. */
    GangGiftList: { Id: string; Type: string; Award: string };
    /** `Des`: text key of its name; `ItemId`: the item that becomes one. */
    GangRed: { Id: string; Des: string; ItemId: string };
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
  /** What it gives. */
  Add: string;
  /** What a donation brings: the alliance first, then the giver. */
  Award1: string;
}
