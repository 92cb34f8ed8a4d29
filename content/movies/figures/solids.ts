// Round bodies from which small figures are built. x runs to the left hand of the figure as it looks at us, y up, and z
// to its front; one unit is a pixel of the game.
import type { Material } from '../../art/paint';
import { add, cross, minus, type Turn, times, turned, unit, type Vector } from './vectors';

export interface Solid {
  at: Vector;
  /** Half axes: across, along and deep. */
  axes: readonly [Vector, Vector, Vector];
  /** Squared distance of the surface from the long axis at a height t: a + b·t + c·t². */
  profile: readonly [a: number, b: number, c: number];
  /** The heights between which there is a surface. */
  ends: readonly [from: number, to: number];
  material: Material;
  /** 0 is cloth, 1 is polished metal. */
  shine: number;
}

interface Looks {
  shine?: number;
  turn?: Turn;
  ends?: Solid['ends'];
}

export function ball(
  at: Vector,
  [width, height, depth]: Vector,
  material: Material,
  { shine = 0.1, turn = [], ends = [-1, 1] }: Looks = {},
): Solid {
  const axes = [
    turned([width, 0, 0], turn),
    turned([0, height, 0], turn),
    turned([0, 0, depth], turn),
  ] as const;
  return { at, axes, profile: [1, 0, -1], ends, material, shine };
}

/** The upper half of a ball: helmets, hats and hair. */
export const dome = (at: Vector, size: Vector, material: Material, looks: Looks = {}): Solid =>
  ball(at, size, material, { ...looks, ends: [0, 1] });

/** Between two points, of one thickness or of two. */
export function limb(
  from: Vector,
  to: Vector,
  material: Material,
  thickness: number,
  { end = thickness, shine = 0.1 } = {},
): Solid {
  const along = times(minus(to, from), 0.5);
  const across = unit(cross(along, Math.abs(along[2]) > Math.abs(along[0]) ? [1, 0, 0] : [0, 0, 1]));
  const [middle, slope] = [(thickness + end) / 2, (end - thickness) / 2];
  return {
    at: add(from, along),
    axes: [across, along, unit(cross(across, along))],
    profile: [middle ** 2, 2 * middle * slope, slope ** 2],
    ends: [-1, 1],
    material,
    shine,
  };
}

/** The same solids elsewhere, turned or of another size. */
export function moved(solids: readonly Solid[], by: Vector, turn: Turn = [], size = 1): Solid[] {
  const place = (vector: Vector): Vector => times(turned(vector, turn), size);
  return solids.map((solid) => ({
    ...solid,
    at: add(place(solid.at), by),
    axes: [place(solid.axes[0]), place(solid.axes[1]), place(solid.axes[2])],
  }));
}
