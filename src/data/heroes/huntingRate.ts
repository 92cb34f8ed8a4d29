// How well a hero hunts: it multiplies the points.
const BY_STAR = [0, 0, 0.1, 0.2, 0.3, 0.5];
const BY_QUALITY = [0, 0, 0.1, 0.3, 0.5];

/** `stars`: the big ones. */
export const huntingRate = (level: number, stars: number, quality: number): number =>
  1.3 + 0.01 * level + (BY_STAR[stars] ?? 0) + (BY_QUALITY[quality] ?? 0);
