// Columns of the tables about the city.

declare module '#core/tables/Tables' {
  interface Tables {
    Build: BuildRow;
    /** By building type: text keys. */
    BuildDesc: { Id: string; LongDesc: string; ShortDesc?: string };
    /** Pictures and sizes of everything that stands on a map. */
    MapRes: MapResRow;
    /** `Items`: the items that start the buff, a list as long as its durations. */
    CityBuff: { Id: string; Icon: string; Title: string; Desc: string; Time: string; Items: string };
    College: CollegeRow;
    /** Areas of the city. */
    MapMask: MapMaskRow;
    /** How a locked area looks: its cover, and an animation over it. */
    MapMaskUI: { Id: string; BasePos: string; Image: string; MovName: string; ActName: string };
    /** The n-th area to open: main city level, list of [item, amount], battle that guards it. */
    MapUnlock: { Id: string; MainLv: string; Cost: string; Chapter: string };
    /** Battles that guard areas. `Stage` and `BuildId` are lists; `BuildId` names rows of Build that a win unlocks. */
    Chapter: { Id: string; Name: string; Stage: string; BuildId: string; SubtitleId: string };
  }
}

/** One level of a research. */
export interface CollegeRow {
  Id: string;
  /** `CollegeType` */
  Type: string;
  Level: string;
  NextId: string;
  /** Text keys. */
  Name: string;
  /** Picture. */
  Icon: string;
  Desc: string;
  /** What the step to the next level needs: the city's level, and a list of [item, amount]. */
  MainLv: string;
  LvCost: string;
  /** Cash for all of each cost; seconds. */
  FinishCost: string;
  LvTime: string;
  /** What this level needs: a building, and a row of this table. */
  OpenBuildType: string;
  OpenLimit: string;
  /** Of research that limits levels, the highest one. */
  Value: string;
  Power: string;
}

/** One level of a kind of building. */
export interface BuildRow {
  Id: string;
  /** `BuildType` */
  Type: string;
  Level: string;
  /** 0 at the highest level. */
  NextId: string;
  /** Above 0: it has a level of its own and can't be removed. */
  LvType: string;
  /** What the next level needs: main city level, another building, a research, and a list of [item, amount]. */
  LvLimit: string;
  MakeLimit: string;
  CollegeLimit: string;
  LvCost: string;
  FinishCost: string;
  /** What a new one costs: a list of [item, amount]. */
  Cost: string;
  /** The troops that a camp trains. */
  Production: string;
  /** What it gives; the meaning depends on the type: a house's gold a minute. */
  Value: string;
  MapResId: string;
  AttrId: string;
  /** Text keys. */
  Name: string;
  Desc: string;
}

export interface MapResRow {
  Id: string;
  /** `TMapBigType`, and `TMapSmallType` of ground. */
  Type: string;
  SmallTypes: string;
  /** 1: one can build on it; it can be cleared away. */
  PutFlag: string;
  RemoveFlag: string;
  /** Tiles that it covers. */
  Size: string;
  BuildIcon: string;
  UiIcon: string;
  /** [x, y]: where marches to it end. */
  LongPoint: string;
}

export interface MapMaskRow {
  Id: string;
  /** [x, y] of its lowest tile, where its battle stands. */
  BasePos: string;
  /** List of [x, y]: tiles that open with it, or with the area of `ExtendTileOpenId`. */
  ExtendTile: string;
  ExtendTileOpenId: string;
  /** Areas beside it. */
  NearIndex: string;
  /** Row of MapUnlock that opens it. */
  UnlockIndex: string;
}
