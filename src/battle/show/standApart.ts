// Leaders who fight each other stand close: none of their flags may cover the number on another one.

export interface Flag {
  /** Where it hangs over its leader. */
  x: number;
  y: number;
  /** How much higher it hangs to stand free. */
  lift: number;
}

/** Pixels of a flag's plate, as far as something is written on it. */
const PLATE = { width: 92, height: 32 };
/** Pixels a ms: flags neither jump nor flicker. */
const SPEED = 0.2;

/** Where the flags of this frame stand at last, in their order. */
const places: number[] = [];

const lowestFirst = (one: Flag, other: Flag): number => other.y - one.y;

/** The lower one of two stays, the other one rises above it. Changes the order of `flags`. */
export function standApart(flags: Flag[], ms: number): void {
  flags.sort(lowestFirst);
  for (let i = 0; i < flags.length; i++) {
    const flag = flags[i]!;
    let place = flag.y;
    for (let other = 0; other < i; other++) {
      const top = places[other]!;
      const isFree =
        Math.abs(flag.x - flags[other]!.x) >= PLATE.width || Math.abs(place - top) >= PLATE.height;
      if (isFree) continue;
      place = top - PLATE.height;
      // Up there it may meet one that it has passed.
      other = -1;
    }
    places[i] = place;
    const missing = flag.y - place - flag.lift;
    flag.lift += Math.sign(missing) * Math.min(Math.abs(missing), SPEED * ms);
  }
}
