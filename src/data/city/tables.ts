// Columns of the tables about the city.

declare module '#core/tables/Tables' {
  interface Tables {
    /** `Items`: the items that start the buff, a list as long as its durations. */
    CityBuff: { Id: string; Items: string };
    /** `Value`: of research that limits levels, the highest one. */
    College: { Id: string; Value: string };
    /** `BasePos`: [x, y] of the tile on which the area's battle stands. */
    MapMask: { Id: string; BasePos: string };
  }
}

export {};
