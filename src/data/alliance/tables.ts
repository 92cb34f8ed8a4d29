// Columns of the tables about alliances.

declare module '#core/tables/Tables' {
  interface Tables {
    /** `Type`: `UnionBuildType`; `SubType` of a mine: `CollectType`. */
    GangBuild: { Id: string; Type: string; SubType: string; Name: string };
    GangScienceSkill: ScienceRow;
    /** `Type` 0: a gift for newcomers; the others come from the alliance's deeds. */
    GangGiftList: { Id: string; Type: string; Award: string };
    /** `Des`: text key of its name. */
    GangRed: { Id: string; Des: string };
    /** `ProbeType`: `GangProbeType`. */
    GangProbe: { Id: string; ProbeType: string };
  }
}

/** One level of a science. */
export interface ScienceRow {
  Id: string;
  /** `GangScienceSkill` */
  Type: string;
  /** Donations that raise it, and the free ones that a member may make a day. */
  UpExp: string;
  Num2: string;
  /** What it gives. */
  Add: string;
}
