// What it costs in cash not to wait and not to gather. Windows show these prices, and the server asks for them.

export const cashForTime = (seconds: number, secondsPerCash: number): number =>
  Math.ceil(seconds / secondsPerCash);

/** A part of something whose whole amount has a price. */
export const cashForPart = (part: number, whole: number, price: number): number =>
  Math.ceil(part / (whole / price));
