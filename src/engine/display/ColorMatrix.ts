// Colour changes of a whole object: 4 rows (red, green, blue, alpha) of 5 numbers.

export type ColorMatrix = readonly number[];

const grey = [0.3, 0.6, 0, 0, 0];

export const GREY: ColorMatrix = [...grey, ...grey, ...grey, 0, 0, 0, 1, 0];

/** A factor for each colour. */
export function tintMatrix(red: number, green: number, blue: number): ColorMatrix {
  return [red, 0, 0, 0, 0, 0, green, 0, 0, 0, 0, 0, blue, 0, 0, 0, 0, 0, 1, 0];
}
