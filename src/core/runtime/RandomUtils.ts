// Chance. Tests make it repeatable: `RandomUtils.source = repeatable(7)`.

export const RandomUtils = {
  /** A number from 0 to below 1. */
  source: Math.random as () => number,

  /** A number from `a` to `b`. */
  limit(a: number, b: number): number {
    return a + RandomUtils.source() * (b - a);
  },

  /** A whole number from `a` to `b`, both included and equally likely. */
  limitInteger(a: number, b: number): number {
    return a + Math.floor(RandomUtils.source() * (b - a + 1));
  },
};

/** The same numbers for the same seed. */
export function repeatable(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
