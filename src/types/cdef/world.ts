// The world map: its objects, searches and placements.

/** `Type` of the world monster table. */
export const enum WorldMonsterType {
  /** To be fought alone, as the next two. */
  TYPE_1 = 1,
  TYPE_2 = 2,
  TYPE_3 = 3,
  /** Beaten by a rally only. */
  TYPE_4 = 4,
  /** The small boss. */
  TYPE_5 = 5,
  /** The boss of the activity. */
  TYPE_6 = 6,
  /** Special ones: at sea, as the next two. This one is fought. */
  TYPE_7 = 7,
  TYPE_8 = 8,
  TYPE_9 = 9,
}

/** Keys of the city buffs. */
export const enum CityBuffType {
  /** The shield over the city. */
  TYPE_1 = 1,
  /** Attack. */
  TYPE_2 = 2,
  /** Defence. */
  TYPE_3 = 3,
  /** Gathering. */
  TYPE_4 = 4,
  /** Marches. */
  TYPE_5 = 5,
  /** Mist: nobody can scout the city. */
  TYPE_6 = 6,
}

/** `Type` of the famous-city table. */
export const enum MingChenType {
  /** Small. */
  TYPE_1 = 1,
  /** Great. */
  TYPE_2 = 2,
}

/** What a placement on the world map is for. */
export const enum WPlaceType {
  /** Place an alliance building. */
  GangBuild = 0,
  /** Move the player's city. */
  MoveCity = 1,
}

/** Pages of the world search. */
export const enum WSearchType {
  MONSTER = 0,
  RESOURCE = 1,
  OTHER = 2,
}

/** What the world search looks for. */
export const enum WSearchSubType {
  NONE = 0,
  RES_FOOD = 1,
  RES_WOOD = 2,
  RES_IRON = 3,
  RES_MONEY = 4,
  BOSS = 5,
  RUINS = 6,
  DARK_FORTRESS = 7,
  MONSTER_TYPE_1 = 8,
  MONSTER_TYPE_2 = 9,
  MONSTER_TYPE_3 = 10,
}

/** Why another player's city is being viewed. */
export const enum LookMapModel {
  FRIEND_LST = 1,
  PLAYER_INFO = 2,
}

/** Kinds of cross-server map events. */
export const enum MapEventType {
  TYPE_CS_DEBUG = 1,
}

/** Locks of the map model while a request is pending. */
export const enum RefreshType {
  HOSPITAL_REPAIR = 1000,
  HOSPITAL_FAST_ONE_KEY = 1001,
  ARMY_FAST_ONE_KEY = 1002,
  BUILD_FAST_ONE_KEY = 1003,
  SCHOOL_SQUARE_OUT = 1004,
  BAG_USE_ITEM = 1005,
}

/** `Flag` of the march-count query; 0 is an ordinary planning query. */
export const enum MarchQueryFlag {
  AUTO_GROUP = 1,
  AUTO_MONSTER = 2,
}

/** State shown on an army icon. */
export const enum ArmyState {
  Standby = 1,
  SetOut = 2,
  Hospital = 3,
  Hurt = 4,
  Set = 99,
}

/** What a divine beast plays. */
export const enum GodBeastMovieType {
  Type_City = 0,
  Type_UI = 1,
  Type_Egg = 2,
  Type_UI_Egg = 3,
}
