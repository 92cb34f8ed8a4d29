// What it costs in cash not to wait and not to gather. Windows show these prices, and the server asks for them.

export const cashForTime = (seconds: number, secondsPerCash: number): number =>
  Math.ceil(seconds / secondsPerCash);

/** A part of something whose whole amount has a price. */
export const cashForPart = (part: number, whole: number, price: number): number =>
  Math.ceil(part / (whole / price));

/** After the free levies of the day each costs more, but the first two that are paid cost the same. */
export const cashForLevy = (
  done: number,
  { free, each, most }: { free: number; each: number; most: number },
): number => (done < free ? 0 : Math.min(most, each * Math.max(1, done - free)));
