// Pictures of the alliance's windows.
import { iconPicture } from '../icon';
import type { Picture, Pictures } from '../Picture';
import type { Material } from '../paint';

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

const SEXES: readonly Sign[] = [
  ['male', 'blue'],
  ['female', 'red'],
];

const drawn = (prefix: string, signs: Record<number, Sign> | readonly Sign[], size: number): Pictures =>
  Object.fromEntries(
    Object.entries(signs).map(([number, [name, material]]): [string, Picture] => [
      `${prefix}${number}`,
      iconPicture(name, material, size),
    ]),
  );

export const pictures: Pictures = {
  ...drawn('function', FUNCTIONS, 88),
  ...drawn('bottom', BOTTOM, 72),
  ...drawn('setting', SETTINGS, 72),
  ...drawn('post', POSTS, 48),
  ...drawn('sex', SEXES, 32),
  ...drawn('kind', KINDS, 56),
  ...drawn('luck', LUCK, 320),
  box: iconPicture('open-treasure-chest', 'gold', 150),
  won: iconPicture('laurels-trophy', 'gold', 88),
  lost: iconPicture('broken-shield', 'stone', 88),
};
