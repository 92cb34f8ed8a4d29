// Limits of what the player can do with items.
export const BAG_LIMITS = { use: 9999, sell: 99_999 };
/** Of one unit in the warehouse, by `ResourceType`. */
export const RESOURCE_WEIGHTS = [1, 1, 1, 1, 1];
