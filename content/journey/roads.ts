// Where the expedition leads: layouts put buttons on these places, and the ground under them has a road between them.

export type Spot = readonly [x: number, y: number];

/** Of a chapter: thirty checkpoints from left to right. At its end the buttons of the camp lie over the last 140 pixels. */
export const TRAIL = { w: 3240, h: 730 } as const;
const STOPS = 30;
export const stops: readonly Spot[] = Array.from({ length: STOPS }, (_, i): Spot => {
  const swing = Math.sin(i * 0.78 + 0.4) * 165 + Math.sin(i * 0.31) * 45;
  return [130 + i * 100, Math.round(400 + swing)];
});

/** Of the whole journey: ten places, the first at the lower end. */
export const LAND = { w: 690, h: 2560 } as const;
const PLACES = 10;
export const places: readonly Spot[] = Array.from({ length: PLACES }, (_, i): Spot => {
  const x = [170, 500, 300, 520, 190][i % 5] ?? 0;
  return [x, LAND.h - 190 - i * 236];
});

/** Of the road of experience: seven chapters, the first at the lower end, in the middle of the screen. */
export const WAY = { w: 750, h: 1528 } as const;
export const chapters: readonly Spot[] = [
  [180, 1250],
  [540, 1130],
  [230, 970],
  [560, 830],
  [220, 670],
  [530, 520],
  [375, 340],
];

/** A line that bends softly through all spots, one pixel after the other. */
export function curve(spots: readonly Spot[]): Spot[] {
  const at = (i: number): Spot => spots[Math.min(spots.length - 1, Math.max(0, i))] as Spot;
  return spots.slice(1).flatMap((to, i) => {
    const [before, from, after] = [at(i - 1), at(i), at(i + 2)];
    const steps = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]));
    const along = (axis: 0 | 1, t: number): number => {
      const [a, b, c, d] = [before[axis], from[axis], to[axis], after[axis]];
      return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    };
    return Array.from({ length: steps }, (_, step): Spot => [along(0, step / steps), along(1, step / steps)]);
  });
}
