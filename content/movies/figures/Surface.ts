// The side of a solid that looks at us. We look along z, from its positive end.
import type { Solid } from './solids';
import { cross, dot, times, unit, type Vector } from './vectors';

export const NOTHING = Number.NEGATIVE_INFINITY;

/** A row of the matrix that leads from the picture to the solid's own axes. */
type Row = readonly [x: number, y: number, z: number];

export class Surface {
  /** How far it reaches from its middle, to the sides and up and down. */
  readonly reach: readonly [x: number, y: number];
  private readonly across: Row;
  private readonly along: Row;
  private readonly deep: Row;
  /** What z is multiplied with in the square equation of the surface. */
  private readonly squared: number;

  constructor(private readonly solid: Solid) {
    const { axes, profile, ends } = solid;
    const [across, along, deep] = axes;
    const volume = dot(across, cross(along, deep));
    this.across = times(cross(along, deep), 1 / volume);
    this.along = times(cross(deep, across), 1 / volume);
    this.deep = times(cross(across, along), 1 / volume);
    const [a, b, c] = profile;
    this.squared = this.across[2] ** 2 + this.deep[2] ** 2 - c * this.along[2] ** 2;
    const radius = Math.sqrt(Math.max(a, ...ends.map((t) => a + b * t + c * t * t)));
    const reach = (axis: 0 | 1): number =>
      Math.abs(along[axis]) + radius * Math.hypot(across[axis], deep[axis]);
    this.reach = [reach(0), reach(1)];
  }

  /** Height of the surface over a point, both reckoned from its middle. */
  depthAt(x: number, y: number): number {
    const { across, along, deep, squared, solid } = this;
    const [a, b, c] = solid.profile;
    const u = across[0] * x + across[1] * y;
    const v = along[0] * x + along[1] * y;
    const w = deep[0] * x + deep[1] * y;
    const linear = u * across[2] + w * deep[2] - (b / 2 + c * v) * along[2];
    const root = linear * linear - squared * (u * u + w * w - a - (b + c * v) * v);
    if (root < 0) return NOTHING;
    const half = Math.sqrt(root) / Math.abs(squared);
    const middle = -linear / squared;
    if (this.isWithin(v + (middle + half) * along[2])) return middle + half;
    // Through an open end we see the inside.
    return this.isWithin(v + (middle - half) * along[2]) ? middle - half : NOTHING;
  }

  private isWithin(height: number): boolean {
    const [from, to] = this.solid.ends;
    return height >= from && height <= to;
  }

  /** Where the surface looks at a point, always somewhat towards us. */
  normalAt(x: number, y: number, z: number): Vector {
    const { across, along, deep, solid } = this;
    const [, b, c] = solid.profile;
    const u = across[0] * x + across[1] * y + across[2] * z;
    const v = -b / 2 - c * (along[0] * x + along[1] * y + along[2] * z);
    const w = deep[0] * x + deep[1] * y + deep[2] * z;
    const normal = unit([
      across[0] * u + along[0] * v + deep[0] * w,
      across[1] * u + along[1] * v + deep[1] * w,
      across[2] * u + along[2] * v + deep[2] * w,
    ]);
    return normal[2] < 0 ? times(normal, -1) : normal;
  }
}
