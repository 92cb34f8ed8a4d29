// What a battle raises on the game's event bus, by name.

export const BattleEvent = {
  /** [side]: its health changed. */
  UPDATE_HP: 'bEvent_update_hp',
  /** [whole seconds left] */
  UPDATE_TIME: 'bEvent_update_time',
  /** The opening is over. */
  MAP_BATTLE: 'map_battle',
  /** [won] */
  MAP_BATTLE_END: 'map_battle_end',
  /** A soldier's opening move has ended: there may be something to skip. */
  CHECK_JUMP: 'check_jump_flag',
  /** The player touched the field. */
  CHAT_FOCUS_OUT: 'chat_focus',
} as const;
