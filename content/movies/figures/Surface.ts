// The side of a solid that looks at us. We look along z, from its positive end.
import type { Solid } from './solids';
import { cross, dot, times } from './vectors';

export const NOTHING = Number.NEGATIVE_INFINITY;

/** A row of the matrix that leads from the picture to the solid's own axes. */
type Row = readonly [x: number, y: number, z: number];

export class Surface {
  /** How far it reaches from its middle, to the sides and up and down. */
  readonly reach: readonly [x: number, y: number];
  readonly across: Row;
  readonly along: Row;
  readonly deep: Row;
  /** What z is multiplied with in the square equation of the surface. */
  readonly squared: number;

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

  /** Between which x it can be seen at a height y, both reckoned from its middle. */
  spanAt(y: number): readonly [from: number, to: number] {
    // Seen is what has a root, and under it stands a square equation of x.
    const [before, here, after] = [this.rootAt(-1, y), this.rootAt(0, y), this.rootAt(1, y)];
    const bend = (before + after) / 2 - here;
    if (bend > -1e-9) return [-this.reach[0], this.reach[0]];
    const slope = (after - before) / 2;
    const inner = slope * slope - 4 * bend * here;
    if (inner < 0) return [0, 0];
    const [middle, half] = [-slope / (2 * bend), Math.sqrt(inner) / (-2 * bend)];
    return [middle - half, middle + half];
  }

  private rootAt(x: number, y: number): number {
    const { across, along, deep, squared, solid } = this;
    const [a, b, c] = solid.profile;
    const u = across[0] * x + across[1] * y;
    const v = along[0] * x + along[1] * y;
    const w = deep[0] * x + deep[1] * y;
    const linear = u * across[2] + w * deep[2] - (b / 2 + c * v) * along[2];
    return linear * linear - squared * (u * u + w * w - a - (b + c * v) * v);
  }
}
