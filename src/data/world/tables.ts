// Columns of the tables about what stands on the world map.

declare module '#core/tables/Tables' {
  interface Tables {
    WorldMapMonster: WorldMapMonsterRow;
    WorldMapResource: { Id: string; Type: string; Level: string; Name: string };
    /** `Strength`: what an attack costs. */
    WorldMapDarkFortress: { Id: string; Strength: string };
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
}
