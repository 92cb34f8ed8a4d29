// Pictures of the alliance's windows.
import { iconPicture } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { type Material, RAMPS, raised } from '../paint';

/**
 * Names an icon and a material for each sign in the alliance's windows and exports them all as one
 * flat map. Every table goes through drawn, which joins a prefix with the row's number and makes
 * the picture at the size given for that table. Some tables are keyed by numbers with gaps, others
 * are lists whose position is the number, from 0. The arrow is the one picture drawn by hand.
 */
type Sign = readonly [icon: string, material: Material];

/** By the number of the hub's function. */
const FUNCTIONS: Record<number, Sign> = {
  1: ['shop', 'gold'],
  2: ['scroll-quill', 'jade'],
  4: ['shaking-hands', 'gold'],
  5: ['guarded-tower', 'bronze'],
  6: ['present', 'vermilion'],
  8: ['castle', 'stone'],
  9: ['asian-lantern', 'orange'],
  10: ['bow-arrow', 'green'],
  11: ['samurai-helmet', 'blue'],
  12: ['gavel', 'gold'],
};

/** From the first button below the hub's functions. */
const BOTTOM: readonly Sign[] = [
  ['chat-bubble', 'blue'],
  ['cog', 'bronze'],
  ['three-friends', 'gold'],
  ['crossed-swords', 'vermilion'],
  ['tied-scroll', 'gold'],
];

/** By the number of the setting. */
const SETTINGS: Record<number, Sign> = {
  0: ['flying-flag', 'vermilion'],
  1: ['throne-king', 'stone'],
  2: ['rule-book', 'blue'],
  3: ['exit-door', 'bronze'],
  4: ['crown', 'gold'],
  5: ['broken-shield', 'red'],
  7: ['quill-ink', 'white'],
  9: ['person', 'jade'],
  10: ['envelope', 'parchment'],
  11: ['podium', 'gold'],
  12: ['three-friends', 'gold'],
};

/** From the lowest post. */
const POSTS: readonly Sign[] = [
  ['swordman', 'bronze'],
  ['star-medal', 'blue'],
  ['scroll-unfurled', 'purple'],
  ['laurel-crown', 'gold'],
  ['crown', 'vermilion'],
];

/** By kind of building. */
const KINDS: Record<number, Sign> = {
  1: ['castle', 'vermilion'],
  2: ['barn', 'bronze'],
  3: ['gold-mine', 'gold'],
  4: ['watchtower', 'stone'],
};

/** Behind the multiplier of a lucky donation. */
const LUCK: readonly Sign[] = [
  ['sun-radiations', 'bronze'],
  ['sun-radiations', 'gold'],
  ['sun-radiations', 'vermilion'],
];

/**
 * The order is the meaning: the first row becomes sex0 and the second sex1.
 */
const SEXES: readonly Sign[] = [
  ['male', 'blue'],
  ['female', 'red'],
];

/**
 * Object.entries treats lists and numbered tables alike, as a list's keys are its positions. So
 * FUNCTIONS gives function4 for key 4, while BOTTOM gives bottom0 for its first row. A number
 * without a row, like 3 in FUNCTIONS or 6 in SETTINGS, gets no entry at all.
 */
const drawn = (prefix: string, signs: Record<number, Sign> | readonly Sign[], size: number): Pictures =>
  Object.fromEntries(
    Object.entries(signs).map(([number, [name, material]]): [string, Picture] => [
      `${prefix}${number}`,
      iconPicture(name, material, size),
    ]),
  );

/** On its way, point upwards. */
const ARROW: Picture = {
  w: 28,
  h: 150,
  svg: raised(
    `<path d="M12 20H16V146H12Z" fill="${RAMPS.bronze[1]}"/><path d="M14 0L5 26H23Z" fill="${RAMPS.silver[0]}"/><path d="M12 112L2 126V148L12 138ZM16 112L26 126V148L16 138Z" fill="${RAMPS.vermilion[1]}"/>`,
    { edge: 0.8, height: 2 },
  ),
};

/**
 * The prefixes keep the tables apart, since the same numbers occur in several of them; a shared
 * prefix would let the later table replace rows of the earlier one.
 */
export const pictures: Pictures = {
  arrow: ARROW,
  aim: iconPicture('crosshair', 'gold', 120),
  ...drawn('function', FUNCTIONS, 88),
  ...drawn('bottom', BOTTOM, 72),
  ...drawn('setting', SETTINGS, 72),
  ...drawn('post', POSTS, 48),
  ...drawn('sex', SEXES, 32),
  ...drawn('kind', KINDS, 56),
  ...drawn('luck', LUCK, 320),
  registered: iconPicture('flying-flag', 'vermilion', 56),
  box: iconPicture('open-treasure-chest', 'gold', 150),
  won: iconPicture('laurels-trophy', 'gold', 88),
  lost: iconPicture('broken-shield', 'stone', 88),
};
