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
  NONE = 0, // nothing beyond the reward popup
  HERO_NORMAL_ONCE = 1, // ordinary recruit, one
  HERO_NORMAL_TEN = 2, // ordinary recruit, ten
  HERO_SPECIAL_ONCE = 3, // special recruit, one
  HERO_SPECIAL_TEN = 4, // special recruit, ten
  HERO_SKILL_ONCE = 5, // skill draw, one
  HERO_SKILL_TEN = 6, // skill draw, ten
  UNION_MUSTERDEL = 7, // cancel an alliance rally
  WORLD_ADD_SPEED = 8, // speed up a march
  WORLD_MARCH_RETURN = 9, // recall a march
  MOVECITY_GAOJI = 10, // advanced city move
  BUY_AND_USE = 11, // use the bought item
  CHANGE_NAME = 12, // rename the role
  BUY_GODBEAST_EXP_ONCE = 13, // divine-beast experience, one
  BUY_GODBEAST_EXP_TEN = 14, // divine-beast experience, ten
  HERO_FRIENDL_ONCE = 15, // friendship recruit, one
  HERO_FRIENDL_TEN = 16, // friendship recruit, ten
}

/** The four resources as kinds of resource boxes. `ResourceType` has another order. */
export const enum ResBoxType {
  MONEY = 1,
  WOOD = 2,
  FOOD = 3,
  IRON = 4,
}

/** The four resources as world resource points, warehouse and unlock keys: food, wood, iron, money. */
export const enum ResourceType {
  TYPE_1 = 1,
  TYPE_2 = 2,
  TYPE_3 = 3,
  TYPE_4 = 4,
}

/** What the item-use panel is opened for. */
export const enum ItemActionModel {
  ITEM_USE = 0,
  ITEM_GROUP = 1, // compose
  ITEM_SELL = 2,
  ITEM_EXPEDITION_COST = 3,
}

/** What the extended item-use panel is opened for. */
export const enum ItemUseExtendType {
  PLAYER_EXP = 0, // experience items, with level and experience bar
  STRENGTH = 1, // stamina items, with the recovery countdown
  AUTO_BATTLE_MONSTER = 2, // stamina items for automatic monster battles
}

/** Which experience an item gives. */
export const enum ExpItemType {
  HERO_EXP = 1,
  SKILL_EXP = 2,
}
