// Faces that buildings, walls and trees are made of. x runs to the right, y up and z towards us; one unit is a pixel of
// the game.
import { add, cross, minus, unit, type Vector } from '../../movies/figures/vectors';
import type { Material } from './materials';

/** A triangle with what varies over it: direction and place in the material's pattern. */
export interface Face {
  points: readonly [Vector, Vector, Vector];
  normals: readonly [Vector, Vector, Vector];
  /** Pixels along and up the surface. */
  at: readonly [Place, Place, Place];
  material: Material;
}

type Place = readonly [u: number, v: number];

const normalOf = (a: Vector, b: Vector, c: Vector): Vector => unit(cross(minus(b, a), minus(c, a)));

const length = (a: Vector, b: Vector): number => {
  const [x, y, z] = minus(b, a);
  return Math.sqrt(x * x + y * y + z * z);
};

/** Corners run round the surface, against the clock as we look at it; the first two are its lower edge. */
export function quad(corners: readonly [Vector, Vector, Vector, Vector], material: Material): Face[] {
  const [a, b, c, d] = corners;
  const [w, h] = [length(a, b), length(a, d)];
  const normal = normalOf(a, b, c);
  const normals = [normal, normal, normal] as const;
  return [
    {
      points: [a, b, c],
      normals,
      material,
      at: [
        [0, 0],
        [w, 0],
        [w, h],
      ],
    },
    {
      points: [a, c, d],
      normals,
      material,
      at: [
        [0, 0],
        [w, h],
        [0, h],
      ],
    },
  ];
}

export interface Box {
  /** Middle of its lower side. */
  at: Vector;
  /** Along x, up, and along z. */
  size: Vector;
  /** How much narrower its top is, as a share. */
  taper?: number;
}

/** All sides but the lower one. */
export function box({ at: [x, y, z], size: [w, h, d], taper = 0 }: Box, side: Material, top = side): Face[] {
  const corner = (i: -1 | 1, j: -1 | 1, up: 0 | 1): Vector => {
    const share = 0.5 * (1 - taper * up);
    return [x + i * w * share, y + up * h, z + j * d * share];
  };
  const wall = (i: -1 | 1, j: -1 | 1, k: -1 | 1, l: -1 | 1): Face[] =>
    quad([corner(i, j, 0), corner(k, l, 0), corner(k, l, 1), corner(i, j, 1)], side);
  return [
    ...wall(-1, 1, 1, 1),
    ...wall(1, 1, 1, -1),
    ...wall(1, -1, -1, -1),
    ...wall(-1, -1, -1, 1),
    ...quad([corner(-1, 1, 1), corner(1, 1, 1), corner(1, -1, 1), corner(-1, -1, 1)], top),
  ];
}

/** A curved surface through rows of points, the lowest row first, each from left to right as we look at it. */
export function surface(
  rows: readonly (readonly Vector[])[],
  material: Material,
  places?: Place[][],
): Face[] {
  const point = (row: number, column: number): Vector => {
    const line = rows[Math.min(rows.length - 1, Math.max(0, row))] ?? [];
    return line[Math.min(line.length - 1, Math.max(0, column))] ?? [0, 0, 0];
  };
  const normal = (row: number, column: number): Vector =>
    unit(
      cross(
        minus(point(row, column + 1), point(row, column - 1)),
        minus(point(row + 1, column), point(row - 1, column)),
      ),
    );
  const place = (row: number, column: number): Place => places?.[row]?.[column] ?? walked(row, column);
  const walked = (row: number, column: number): Place => {
    let [u, v] = [0, 0];
    for (let i = 0; i < column; i++) u += length(point(row, i), point(row, i + 1));
    for (let i = 0; i < row; i++) v += length(point(i, column), point(i + 1, column));
    return [u, v];
  };
  const grid = rows.map((line, row) =>
    line.map((at, column) => ({ at, normal: normal(row, column), place: place(row, column) })),
  );
  const faces: Face[] = [];
  for (let row = 0; row + 1 < grid.length; row++) {
    const [low = [], high = []] = [grid[row], grid[row + 1]];
    for (let column = 0; column + 1 < low.length; column++) {
      const corners = [low[column], low[column + 1], high[column + 1], high[column]];
      for (const [i, j, k] of [
        [0, 1, 2],
        [0, 2, 3],
      ] as const) {
        const three = [corners[i], corners[j], corners[k]].map((corner) => corner ?? grid[0]?.[0]);
        faces.push({
          points: three.map((corner) => corner?.at) as never,
          normals: three.map((corner) => corner?.normal) as never,
          at: three.map((corner) => corner?.place) as never,
          material,
        });
      }
    }
  }
  return faces;
}

/** Turned about an upright axis: radius and height from the lowest ring to the highest. */
export function turnedOn(
  profile: readonly (readonly [radius: number, height: number])[],
  at: Vector,
  material: Material,
  { sides = 16, squash = 1 } = {},
): Face[] {
  const rings = profile.map(([radius, height]) =>
    Array.from({ length: sides + 1 }, (_, i): Vector => {
      const angle = (i / sides) * 2 * Math.PI;
      return add(at, [Math.sin(angle) * radius, height, Math.cos(angle) * radius * squash]);
    }),
  );
  return surface(rings, material);
}

/** The same faces elsewhere, turned about the upright axis by so many degrees. */
export function moved(faces: readonly Face[], by: Vector, turn = 0, size = 1): Face[] {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const rotate = ([x, y, z]: Vector): Vector => [x * cos + z * sin, y, z * cos - x * sin];
  const place = ([x, y, z]: Vector): Vector => [
    (x * cos + z * sin) * size + by[0],
    y * size + by[1],
    (z * cos - x * sin) * size + by[2],
  ];
  const three = (list: Face['points'], change: (vector: Vector) => Vector): Face['points'] => [
    change(list[0]),
    change(list[1]),
    change(list[2]),
  ];
  return faces.map((face) => ({
    material: face.material,
    at: face.at,
    points: three(face.points, place),
    normals: three(face.normals, rotate),
  }));
}
