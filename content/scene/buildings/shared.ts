// Sizes, roofs and turned parts that several buildings have in common.
import type { Vector } from '../../movies/figures/vectors';
import { type Face, turnedOn } from '../render/faces';
import { type Material, tiles } from '../render/materials';

export const SIDE = 160;
export const BROAD = 242;

export const PURPLE = tiles('#7a4a8c', { glaze: 0.6 });
export const TEAL = tiles('#3a7f8a', { glaze: 0.6 });
export const ORANGE = tiles('#c9703a', { glaze: 0.5 });
export const CHARCOAL = tiles('#4c4654', { glaze: 0.2 });

/** Turned so that its axis looks towards the sunny side, its middle so high. */
export const upright = (faces: readonly Face[], [x, y, z]: Vector): Face[] =>
  faces.map((face) => ({
    ...face,
    points: face.points.map(([px, py, pz]) => [x + px, y - pz, z + py]) as never,
    normals: face.normals.map(([px, py, pz]) => [px, -pz, py]) as never,
  }));

export const disc = (radius: number, thick: number, material: Material, sides = 22): Face[] =>
  turnedOn(
    [
      [radius, -thick],
      [radius, thick],
      [0.1, thick + 0.05],
    ],
    [0, 0, 0],
    material,
    { sides },
  );
