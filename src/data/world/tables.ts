// Columns of the tables about what stands on the world map.

declare module '#core/tables/Tables' {
  interface Tables {
    WorldMapMonster: WorldMapMonsterRow;
    WorldMapResource: WorldMapResourceRow;
    Treasure: TreasureRow;
    WorldMapDarkFortress: FortressRow;
    WorldMapRuins: { Id: string; Name: string; Res: string; DropId: string };
  }
}

export interface TreasureRow {
  Id: string;
  /** Common, rare or legendary. */
  Type: string;
  /** Text key of its name. */
  Des: string;
  MapResId: string;
  /** What it takes to find the exact place: a list of [item, amount]. */
  TSCost: string;
  /** For who has begun it: list of [item, …]. */
  StartAward: string;
  /** What there is to dig, and the item that digging gives. */
  Wa: string;
  WaAwardItemId: string;
  /** For exploring: list of [item, …]. */
  TSAward: string;
}

export interface FortressRow {
  Id: string;
  /** Text key. */
  Name: string;
  Lev: string;
  /** Stamina that an attack takes. */
  Strength: string;
  /** List of stages: [second at which it ends, drop, drop by chance]. */
  Reward: string;
  /** Its own garrison: list of [troops, amount]. */
  Arms: string;
  /** List of [hero, unused, level]. */
  Hero: string;
  /** List of [item, amount]. */
  SpecialReward: string;
}

export interface WorldMapMonsterRow {
  Id: string;
  /** `WorldMonsterType` */
  Type: string;
  Level: string;
  /** Text key. */
  Name: string;
  /** Its picture or movie: row of table MapRes. */
  Res: string;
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
  /** Row of table dropItem: what may be found there, too. */
  DropId: string;
}
