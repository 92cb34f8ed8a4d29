// Which picture of the border lies on a tile of an alliance's land. The pictures are drawn from the same rows.

/** Pieces of the border by the sides that lie outside: upper left 8, upper right 4, lower left 2, lower right 1. */
export const SIDES = [0, 3, 4, 7, 2, 6, 10, 13, 1, 9, 8, 14, 5, 12, 11, 0] as const;

/** Other pieces where corners lie outside, too: top 8, right 4, bottom 2, left 1. */
export const AT_CORNERS: Readonly<Record<number, Readonly<Record<number, number>>>> = {
  0: { 8: 15, 4: 16, 2: 17, 1: 18, 10: 19, 5: 20 },
  8: { 5: 26, 10: 23, 11: 30, 13: 30, 14: 30 },
  4: { 5: 24, 10: 27, 7: 31, 11: 31, 13: 31 },
  1: { 5: 28, 10: 21, 7: 32, 11: 32, 13: 32 },
  2: { 5: 22, 10: 25, 11: 29, 13: 29, 14: 29 },
  12: { 2: 35, 3: 35, 6: 35, 10: 35, 15: 35 },
  5: { 1: 36, 3: 36, 5: 36, 11: 36, 15: 36 },
  3: { 8: 33, 9: 33, 10: 33, 13: 33, 15: 33 },
  10: { 4: 34, 5: 34, 6: 34, 12: 34, 15: 34 },
};
