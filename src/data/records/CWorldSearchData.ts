// What the player last looked for on the world map. Levels of 0 aren't remembered.

export class CWorldSearchData {
  /** Page of the search: monsters, resources, others. */
  lastTabIndex = 0;
  /** The strongest monster that was beaten; one level more is offered. */
  maxBattleMonsterLev = 0;
  saveMonsterType = 0;
  saveMonsterLev = 0;
  saveResourceType = 0;
  saveResourceLev = 0;
  saveOtherType = 0;
  saveBossLev = 0;
  saveRuinsLev = 0;
  saveDarkFortressLev = 0;
}
