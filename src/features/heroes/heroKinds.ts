/** Tabs of lists of heroes: all, war, growth and support. */
export const HERO_KINDS = [23010, 20517, 20518, 20519] as const;
