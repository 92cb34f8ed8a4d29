// The eight directions in which a soldier looks.

export type Facing = 'Up' | 'Down' | 'Right' | 'RightUp' | 'RightDown' | 'Left' | 'LeftUp' | 'LeftDown';

/** Upright directions are narrower than slanted ones, since armies fight along the slant of the map. */
const ENDS = [15, 75, 105, 165, 181];
const DOWNWARDS: readonly Facing[] = ['Right', 'RightDown', 'Down', 'LeftDown', 'Left'];
const UPWARDS: readonly Facing[] = ['Right', 'RightUp', 'Up', 'LeftUp', 'Left'];

export function facingOf(dx: number, dy: number): Facing {
  const angle = (Math.atan2(dy, dx) * 180) / Math.PI;
  let sector = 0;
  while (Math.abs(angle) >= ENDS[sector]!) sector++;
  return (angle < 0 ? UPWARDS : DOWNWARDS)[sector]!;
}

/** Counter-clockwise from the right. */
export const RADIANS: Readonly<Record<Facing, number>> = {
  Right: 0,
  RightUp: Math.PI / 4,
  Up: Math.PI / 2,
  LeftUp: (3 * Math.PI) / 4,
  Left: Math.PI,
  LeftDown: (-3 * Math.PI) / 4,
  Down: -Math.PI / 2,
  RightDown: -Math.PI / 4,
};
