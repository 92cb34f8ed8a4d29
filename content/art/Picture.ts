// A picture of the game as it stands in the sources: vectors, its size, and the part that stretches.

export interface Picture {
  /** Size in the game's pixels. */
  w: number;
  h: number;
  /** What is inside the <svg> element. */
  svg: string;
  /** Nine-slice grid: x, y, width and height of the middle. */
  grid?: [number, number, number, number];
  /** Where it lies in a bigger picture, whose empty borders were cut. */
  whole?: { x: number; y: number; w: number; h: number };
  /** What was painted, not drawn, needs no drawing where it's shown at its own density. */
  painted?: { png: Buffer; density: number };
}

export type Pictures = Record<string, Picture>;

/** The middle that is left when edges of this thickness keep their shape. */
export const edges = (w: number, h: number, x: number, y = x): [number, number, number, number] => [
  x,
  y,
  w - 2 * x,
  h - 2 * y,
];
