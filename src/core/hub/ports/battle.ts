// What lower layers ask of battles.

declare module '../ports' {
  interface Ports {
    BattleMgr: {
      readonly outlivesLine: boolean;
      update(elapsed: number): void;
      goOn(): void;
      exitBattle(): void;
      getGoFight(): boolean;
    };
    /** What buildings of the city ask: whether something waits there. */
    ArenaMgr: {
      readonly isChanllege: boolean;
      C2SArenaGSR(): unknown;
      /** The player's place and power; null until they have come. */
      getMyArenaData(): { readonly Rank: number; readonly Power: number } | null;
    };
  }
}

export {};
