// Chance.

export const anyOf = <Thing>(things: readonly Thing[]): Thing | undefined =>
  things[Math.floor(Math.random() * things.length)];

/** One of them, each as likely as it weighs. */
export function drawn<Thing>(
  things: readonly Thing[],
  weightOf: (thing: Thing) => number,
): Thing | undefined {
  // A random point on the weights laid end to end: with weights 1 and 3 and 2.5 drawn, the first
  // leaves 1.5, the second -1.5, so the second is taken.
  let left = Math.random() * things.reduce((sum, thing) => sum + weightOf(thing), 0);
  return things.find((thing) => {
    left -= weightOf(thing);
    // Strictly below zero, so that a thing of weight 0 can't be drawn; an empty list gives
    // undefined.
    return left < 0;
  });
}

/**
 * Places are drawn before sorting, so comparisons stay consistent, and `map` makes a new list,
 * which leaves the given one in its order.
 */
export const shuffled = <Thing>(things: readonly Thing[]): Thing[] =>
  things
    .map((thing) => ({ thing, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ thing }) => thing);
