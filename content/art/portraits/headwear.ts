// What heroes wear on their heads, over their hair.
import { RAMPS, raised } from '../paint';
import { gem, metal, stroke } from './strokes';

/**
 * Draws hats and ornaments as strings of SVG that are laid over a finished head. They share the
 * head's 128 square, centred on x = 64, so they take colours but no position. Inside each string
 * the pieces run from back to front: usually cloth, then a metal or trimmed edge over its rim,
 * then a gem. Because the coordinates agree, two results can simply be joined, as with a hood and
 * a circlet, and the second lies on top.
 */
const cloth = (path: string, color: string): string =>
  raised(`<path d="${path}" fill="${color}"/>`, { edge: 1.4, height: 3.5, shine: 0.3 });

/** Of plates, with a crest or a plume. */
export const helmet = (color: string, plume: string, jewel: string = RAMPS.red[1]): string =>
  cloth('M60 17Q60 2 80 1Q104 0 114 20Q102 12 92 13Q100 18 102 28Q88 14 68 18Z', plume) +
  cloth('M32 66Q26 16 64 14Q102 16 96 66L90 64Q92 46 82 40H46Q36 46 38 64Z', color) +
  stroke('M50 18Q44 28 44 38M78 18Q84 28 84 38', 1.2, '#00000055') +
  metal('M33 44Q64 30 95 44L94 50Q64 37 34 50Z') +
  gem(64, 40, 3.4, jewel);

/** With cheek pieces and a high ridge. */
export const casque = (color: string, trim: string): string =>
  cloth('M34 46Q34 12 64 10Q94 12 94 46Q64 34 34 46Z', color) +
  cloth('M33 44L44 50L42 80Q34 74 31 60ZM95 44L84 50L86 80Q94 74 97 60Z', color) +
  metal('M60 36L62 2L66 2L68 36Z') +
  cloth('M33 43Q64 30 95 43L94 49Q64 37 34 49Z', trim) +
  gem(64, 38, 3, RAMPS.jade[1]);

/**
 * The first piece is the band across the forehead, the second the two loose ends of the knot,
 * which stick out on the right as far as x = 114.
 */
export const headband = (color: string, jewel: string = RAMPS.gold[1]): string =>
  cloth('M35 44Q64 29 93 44L92 51Q64 37 36 51Z', color) +
  cloth('M92 45L114 40Q110 50 94 51ZM92 48L110 60Q100 62 91 53Z', color) +
  gem(64, 40.5, 3, jewel);

/** An official's cap with wings. */
export const winged = (color: string, jewel: string = RAMPS.jade[1]): string =>
  cloth('M36 40Q34 12 52 10Q64 4 76 10Q94 12 92 40Q64 32 36 40Z', color) +
  cloth('M36 30Q18 26 2 32Q18 37 36 36ZM92 30Q110 26 126 32Q110 37 92 36Z', color) +
  metal('M38 36Q64 27 90 36L90 39Q64 31 38 39Z') +
  gem(64, 22, 3.4, jewel);

/** A square cap of soft cloth. */
export const softCap = (color: string, trim: string): string =>
  cloth('M38 38L42 8Q64 2 86 8L90 38Q64 30 38 38Z', color) +
  cloth('M36 40Q64 29 92 40L91 46Q64 35 37 46Z', trim) +
  stroke('M64 6V30', 1.2, '#00000044');

/** Of straw, against rain and sun. */
export const strawHat = (color = '#d8ae62'): string =>
  cloth('M4 44Q40 30 64 -2Q88 30 124 44Q64 26 4 44Z', color) +
  stroke('M24 38L62 4M44 33L63 6M84 33L65 6M104 38L66 4', 1, '#8a5a24') +
  stroke('M8 43Q64 27 120 43', 1.4, '#8a5a24');

/** Of fur and felt, for the cold north. */
export const furCap = (color: string, fur: string): string =>
  cloth('M40 34Q42 10 64 4Q86 10 88 34Z', color) +
  cloth('M30 46Q28 30 40 30Q64 23 88 30Q100 30 98 46Q64 34 30 46Z', fur) +
  gem(64, 16, 3, RAMPS.gold[1]);

/** A small crown that holds a topknot. */
export const hairCrown = (jewel: string = RAMPS.jade[1]): string =>
  metal('M52 19L54 6L59 11L64 1L69 11L74 6L76 19Q64 15 52 19Z') +
  metal('M40 14L88 12L88 14L40 16Z') +
  gem(64, 13, 2.6, jewel);

/** Blossoms on one side. */
export const blossoms = (color: string): string => {
  // Five overlapping circles set in a ring around the given point.
  const flower = (x: number, y: number, r: number): string =>
    [0, 1, 2, 3, 4]
      .map((petal) => {
        // A fifth of a full turn, 72 degrees, for each petal, starting at the right.
        const turn = (petal * 2 * Math.PI) / 5;
        // For a flower at 90, 30 with r = 5, petal 0 sits at 95.0, 30.0 and petal 1 at 91.5, 34.8.
        // Each has a radius of 4, which is less than the distance of 5, so a small hole stays open
        // in the middle.
        return `<circle cx="${(x + r * Math.cos(turn)).toFixed(1)}" cy="${(y + r * Math.sin(turn)).toFixed(1)}" r="${r * 0.8}" fill="${color}"/>`;
      })
      .join('');
  // The gems use the same centres as the flowers and come after them, because they cover those
  // holes. Move a flower and its gem together.
  return (
    raised(flower(90, 30, 5) + flower(98, 42, 3.6), { edge: 0.8, height: 2.5 }) +
    gem(90, 30, 2.2, RAMPS.gold[1]) +
    gem(98, 42, 1.6, RAMPS.gold[1])
  );
};

/** Golden pins with beads that hang down. */
export const pins = (jewel: string): string =>
  metal('M30 30L54 20L55 23L32 34ZM98 30L74 20L73 23L96 34Z') +
  [0, 1, 2]
    .map((i) => gem(31 - i * 0.5, 40 + i * 7, 2.2, jewel) + gem(97 + i * 0.5, 40 + i * 7, 2.2, jewel))
    .join('');

/**
 * Narrow enough to be worn over a hood: the band rises from y = 44 at the temples to a point at
 * 27, with the gem below it.
 */
export const circlet = (jewel: string): string =>
  metal('M36 44Q50 38 58 35L64 27L70 35Q78 38 92 44L91 47Q64 34 37 47Z') + gem(64, 35, 3.2, jewel);

/**
 * The lower edge arches up to about y = 36 in the middle, which leaves the face open, and the
 * sides fall to 72.
 */
export const hood = (color: string): string =>
  cloth('M26 72Q20 6 64 6Q108 6 102 72Q98 36 64 29Q30 36 26 72Z', color);
