// Rows of the table of pictures for what stands in the world.

/** The picture that covers the whole ground. */
export const MEADOW = 102_001;

export const FIELD = { grain: 103_001, wood: 103_002, iron: 103_003, gold: 103_004 } as const;

/** Camps of bandits: four kinds, each in three strengths. */
export const CAMP = Array.from({ length: 12 }, (_, i) => 104_001 + i);

/** Pirates, smugglers and the lord of both, at sea. */
export const PIRATES = [104_301, 104_302, 104_303];

/** The dragon who comes to the world now and then, and its young. */
export const DRAGON = { young: 104_101, old: 104_102 } as const;

/** What adventures of alliances turn out to be. */
export const ADVENTURES = [104_201, 104_202, 104_203];

export const TOWN = [105_001, 105_002, 105_003];
/** How the towns of the world look, by their number. */
export const townLook = (town: number): number => TOWN[town % TOWN.length] ?? 0;
/** The emperor's city and one of its towers. */
export const CAPITAL = { city: 105_011, tower: 105_012 } as const;

export const RUINS = [106_001, 106_002];
export const FORTRESS = [107_001, 107_002, 107_003];
export const TREASURE = 108_001;
/** Where a player's army has pitched its tents. */
export const TENTS = 108_002;

/** What alliances build, and what it looks like until it's finished. */
export const ALLIANCE = {
  land: 109_001,
  tower: 109_002,
  warehouse: 109_003,
  mines: [109_011, 109_012, 109_013, 109_014],
  begun: 109_021,
  landBegun: 109_022,
} as const;

/** Towns that give an alliance resources, and those that make it stronger: the settings name them. */
export const VILLAGES = [300_016, 300_017, 300_018, 300_019];
export const SHRINES = [300_020, 300_021, 300_022, 300_023, 300_024, 300_025];
