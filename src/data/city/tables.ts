// Columns of the tables about the city.

declare module '#core/tables/Tables' {
  interface Tables {
    /** `Items`: the items that start the buff, a list as long as its durations. */
    CityBuff: { Id: string; Items: string };
    College: CollegeRow;
    Build: BuildRow;
    /** How buildings and armies look: `UiIcon` in windows, `Size` on the map. */
    MapRes: { Id: string; UiIcon: string; Size: string };
    /** `BasePos`: [x, y] of the tile on which the area's battle stands. */
    MapMask: { Id: string; BasePos: string };
  }
}

/** One level of a research. */
export interface CollegeRow {
  Id: string;
  /** `CollegeType` */
  Type: string;
  NextId: string;
  Desc: string;
  /** Of research that limits levels, the highest one. */
  Value: string;
  Power: string;
}

/** One level of a building. */
export interface BuildRow {
  Id: string;
  /** `BuildType` */
  Type: string;
  Level: string;
  /** Text keys. */
  Name: string;
  Desc: string;
  /** What it gives; the meaning depends on the type. */
  Value: string;
  /** The troops that a camp drills. */
  Production: string;
  AttrId: string;
}
