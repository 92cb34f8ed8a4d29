// What the maps share: which map is shown, kinds and layers of tiles, special tiles, overview markers.

export const enum CMapIndex {
  NONE = 0,
  CITY_MAP = 1,
  WORLD_MAP = 2,
  LOOK_MAP = 3,
  /** The cross-server war. */
  CSMAP_Scuffle = 4,
}

/** `Type` of the tile table. */
export const enum TMapBigType {
  /** Floor; `TMapSmallType` says which. */
  TILE_NORMAL = 1,
  /** Placed in no layer. */
  WORLD_RES = 2,
  OTHER = 3,
  WORLD_BUILD = 4,
}

/** `SmallTypes` of the tile table. */
export const enum TMapSmallType {
  /** The repeating background of a big map. */
  TILE_REPEAT = 1,
  TILE_BOTTOM = 2,
  TILE_TOP = 3,
}

export const enum TMapLayerType {
  NONE = 0,
  FLOOR_BOTTOM = 1,
  FLOOR_TOP = 2,
  OBJECT = 3,
  /** Nothing may be built here. */
  ALPHA = 4,
  /** Locked areas. */
  MASK = 5,
  PLACE = 6,
}

/** Tile ids with a meaning of their own; every other id is a row of the tile table. */
export const enum TMapSpecialID {
  ALPHA_TILE = 99999,
  MASK_HEAD = 99998,
  MASK_TILE = 99997,
  MASK_EXTEND = 99996,
  /** An unlocked area that holds a chapter. */
  MASK_DUPLICATE = 98888,
  WORLD_SEA_TILE = 102017,
}

/** Markers of the world overview, and the filter over them. */
export const enum WMPType {
  TYPE_FULL = 0,
  TYPE_SELF = 1,
  TYPE_GANG_MASTER = 2,
  TYPE_GANG_MEMBER = 3,
  TYPE_GANG_LAND = 4,
  TYPE_GANG_RES = 5,
  TYPE_BUFF_TOWNER = 6,
  TYPE_MINGCHEN = 97,
  TYPE_EMPEROR = 98,
  TYPE_CURRENT_POS = 99,
}

/** Times in seconds. */
export const enum CDefine {
  /** Between two collections of a dwelling. */
  HOUSE_GET_TIME = 60,
  MIN_SEC = 60,
  HOUR_SEC = 3600,
  DAY_SEC = 86400,
}

/** Rows of the army list of a world city. */
export const enum WorldCityArmyViewType {
  SELF_TITLE = 1,
  ARMY_TIEL = 2,
  MARCH = 3,
}

/** How the choice of a world monster was opened. */
export const enum MonsterSelect {
  /** A new target for the running auto battle. */
  CHANGE = 0,
  OPEN = 1,
}
