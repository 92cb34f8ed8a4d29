// Items, purchases and what they are used for.

/** Quality of items and equipment (`Quality` of the item table). Heroes count one lower: 4 is orange. */
export const enum QuilityColor {
  QUALITY_DEFAULT = 0,
  QUALITY_WHITE = 1,
  QUALITY_GREEN = 2,
  QUALITY_BLUE = 3,
  QUALITY_PURPLE = 4,
  QUALITY_ORANGE = 5,
  QUALITY_RED = 6,
}

/** What goes on after a quick purchase; travels as `Event` of the purchase and its reply. */
export const enum MergeEventType {
  /** Nothing beyond the reward popup. */
  NONE = 0,
  /** Ordinary recruit, one. */
  HERO_NORMAL_ONCE = 1,
  /** Ordinary recruit, ten. */
  HERO_NORMAL_TEN = 2,
  /** Special recruit, one. */
  HERO_SPECIAL_ONCE = 3,
  /** Special recruit, ten. */
  HERO_SPECIAL_TEN = 4,
  /** Skill draw, one. */
  HERO_SKILL_ONCE = 5,
  /** Skill draw, ten. */
  HERO_SKILL_TEN = 6,
  /** Cancel an alliance rally. */
  UNION_MUSTERDEL = 7,
  /** Speed up a march. */
  WORLD_ADD_SPEED = 8,
  /** Recall a march. */
  WORLD_MARCH_RETURN = 9,
  /** Advanced city move. */
  MOVECITY_GAOJI = 10,
  /** Use the bought item. */
  BUY_AND_USE = 11,
  /** Rename the role. */
  CHANGE_NAME = 12,
  /** Divine-beast experience, one. */
  BUY_GODBEAST_EXP_ONCE = 13,
  /** Divine-beast experience, ten. */
  BUY_GODBEAST_EXP_TEN = 14,
  /** Friendship recruit, one. */
  HERO_FRIENDL_ONCE = 15,
  /** Friendship recruit, ten. */
  HERO_FRIENDL_TEN = 16,
}

/** The four resources as kinds of resource boxes. `ResourceType` has another order. */
export const enum ResBoxType {
  MONEY = 1,
  WOOD = 2,
  FOOD = 3,
  IRON = 4,
}

/** The four resources as world resource points, warehouse and unlock keys. */
export const enum ResourceType {
  /** Food. */
  TYPE_1 = 1,
  /** Wood. */
  TYPE_2 = 2,
  /** Iron. */
  TYPE_3 = 3,
  /** Gold. */
  TYPE_4 = 4,
}

/** What the item-use panel is opened for. */
export const enum ItemActionModel {
  ITEM_USE = 0,
  /** Compose. */
  ITEM_GROUP = 1,
  ITEM_SELL = 2,
  ITEM_EXPEDITION_COST = 3,
}

/** What the extended item-use panel is opened for. */
export const enum ItemUseExtendType {
  /** Experience items, with level and experience bar. */
  PLAYER_EXP = 0,
  /** Stamina items, with the recovery countdown. */
  STRENGTH = 1,
  /** Stamina items for automatic monster battles. */
  AUTO_BATTLE_MONSTER = 2,
}

/** Which experience an item gives. */
export const enum ExpItemType {
  HERO_EXP = 1,
  SKILL_EXP = 2,
}
