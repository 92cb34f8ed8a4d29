// Ways to wear hair.
import { hair } from './strokes';

/**
 * Draws hair as strings of SVG in the 128 square of a head, each style taking a dark and a light
 * tone, in that order, for its body and its strands.
 */
export const BLACK = ['#1d1620', '#5a4a68'] as const;
export const WHITE = ['#d9d4cc', '#ffffff'] as const;

/** Hair combed back over the crown of the head. */
export const combed = ([color, light]: readonly [string, string]): string =>
  hair(
    'M36 58Q30 18 64 17Q98 18 92 58Q90 44 82 37Q64 28 46 37Q38 44 36 58Z',
    color,
    light,
    'M40 48Q44 28 62 20M48 38Q54 26 64 19M88 48Q84 28 66 20M80 38Q74 26 64 19',
  );

export const topknot = ([color, light]: readonly [string, string]): string =>
  hair('M54 20Q50 4 64 4Q78 4 74 20Z', color, light, 'M58 18Q57 9 63 6M70 18Q71 9 65 6');

/**
 * Open between x = 44 and 84 below y = 70, where the neck is. It belongs behind the face, while
 * fringe goes in front.
 */
export const longHair = ([color, light]: readonly [string, string]): string =>
  hair(
    'M30 58Q26 14 64 14Q102 14 98 58Q100 92 108 118L84 122V70H44V122L20 118Q28 92 30 58Z',
    color,
    light,
    'M34 50Q32 90 26 116M40 60Q40 96 36 118M94 50Q96 90 102 116M88 60Q88 96 92 118',
  );

export const fringe = ([color, light]: readonly [string, string]): string =>
  hair(
    'M34 64Q28 18 64 17Q100 18 94 64Q90 46 78 36Q70 33 65 26Q58 36 48 39Q38 46 34 64Z',
    color,
    light,
    'M38 54Q40 32 60 21M44 42Q52 30 62 21M90 54Q88 32 68 21M82 40Q76 28 67 21',
  );
