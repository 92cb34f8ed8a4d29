// Rows of the table of pictures for what stands in the world.
export const FIELD = { grain: 103_001, wood: 103_002, iron: 103_003, gold: 103_004 } as const;

/** Camps of bandits: four kinds, each in three strengths. */
export const CAMP = Array.from({ length: 12 }, (_, i) => 104_001 + i);

export const TOWN = [105_001, 105_002, 105_003];
