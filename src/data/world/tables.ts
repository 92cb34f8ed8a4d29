// Columns of the tables about what stands on the world map.

declare module '#core/tables/Tables' {
  interface Tables {
    WorldMapMonster: WorldMapMonsterRow;
    WorldMapResource: WorldMapResourceRow;
    /** `Strength`: what an attack costs. */
    WorldMapDarkFortress: { Id: string; Lev: string; Strength: string };
    WorldMapRuins: { Id: string; Name: string };
  }
}

export interface WorldMapMonsterRow {
  Id: string;
  /** `WorldMonsterType` */
  Type: string;
  Level: string;
  /** Text key. */
  Name: string;
  /** Sweep points that a battle takes. */
  Sweep: string;
  /** The server's milestone that opens it. */
  Milestone: string;
  /** List of [troops, amount]. */
  Arms: string;
  /** Row of table dropItem. */
  DropId: string;
  /** Level of the main city that a rally against it takes. */
  MainLv: string;
}

export interface WorldMapResourceRow {
  Id: string;
  /** `CollectType` */
  Type: string;
  Level: string;
  /** Text key. */
  Name: string;
  /** What is gathered in an hour, and what a full one holds. */
  Value: string;
  GetMax: string;
}
