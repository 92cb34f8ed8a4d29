// Reckoning with points in space.

export type Vector = readonly [x: number, y: number, z: number];

export const add = (a: Vector, b: Vector): Vector => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const times = (a: Vector, by: number): Vector => [a[0] * by, a[1] * by, a[2] * by];
export const minus = (a: Vector, b: Vector): Vector => add(a, times(b, -1));
export const dot = (a: Vector, b: Vector): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: Vector, b: Vector): Vector => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const unit = (a: Vector): Vector => times(a, 1 / (Math.hypot(...a) || 1));

/** Degrees: nodding about x, then turning about y, then leaning about z. */
export type Turn = readonly [nod?: number, turn?: number, lean?: number];

export function turned([x, y, z]: Vector, [nod = 0, turn = 0, lean = 0]: Turn): Vector {
  const rotate = (a: number, b: number, degrees: number): [number, number] => {
    const angle = (degrees * Math.PI) / 180;
    return [a * Math.cos(angle) - b * Math.sin(angle), a * Math.sin(angle) + b * Math.cos(angle)];
  };
  [y, z] = rotate(y, z, nod);
  [z, x] = rotate(z, x, turn);
  [x, y] = rotate(x, y, lean);
  return [x, y, z];
}
