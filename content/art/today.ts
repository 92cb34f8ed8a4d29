// Posters of what can be done today. Texts stand at their left side.
import type { Today } from '../rules/today';
import { stage } from './heroes/grounds';
import { iconPicture } from './icon';
import { on, shine } from './offers';
import type { Picture, Pictures } from './Picture';
import type { Material } from './paint';

/**
 * Paints a poster for each thing that can be done today, along with wider grounds for whole
 * windows. A row of the table holds what differs, poster turns it into a picture through the
 * shared helpers, and the scene names are derived from the row names. Scenes are functions and
 * paint when called, while the small signs are made as the module loads.
 */
const POSTER = { w: 640, h: 190 } as const;

/** Whose light it has, who stands there, and what lies before him. */
const POSTERS: Readonly<
  Record<Today, readonly [quality: number, hero: number, sign: string, material: Material]>
> = {
  build: [1, 1006, 'pagoda', 'red'],
  train: [4, 1010, 'spears', 'red'],
  recruit: [3, 1021, 'scroll-unfurled', 'gold'],
  hunt: [0, 1004, 'broadsword', 'white'],
  alliance: [2, 1019, 'flying-flag', 'vermilion'],
  research: [2, 1013, 'open-book', 'green'],
  taxes: [4, 1006, 'gold-stack', 'gold'],
  mine: [0, 1005, 'minerals', 'blue'],
  arena: [4, 1017, 'laurels-trophy', 'gold'],
  expedition: [1, 1012, 'cavalry', 'blue'],
  tasks: [2, 1009, 'tied-scroll', 'vermilion'],
  beasts: [3, 1024, 'fruit-bowl', 'gold'],
  equipment: [0, 1015, 'anvil-impact', 'stone'],
  fortress: [0, 1020, 'castle', 'stone'],
  games: [3, 1003, 'asian-lantern', 'orange'],
};

/**
 * The glow is centred on the sign: a sign of 96 at 376, 18 has its middle at 424, 66. Move both
 * together.
 */
const poster = ([quality, hero, sign, material]: (typeof POSTERS)[Today]): Picture =>
  on([[sign, material, 376, 18, 96]], { ...POSTER, quality, heroes: [hero], shade: 0.9 }, shine(424, 66, 76));

/**
 * The row "build" becomes today_build_png. As the table is typed by Today, a new value there does
 * not compile until it has a row, and its scene then appears by itself.
 */
export const todayScenes: Record<string, () => Picture> = {
  ...Object.fromEntries(
    Object.entries(POSTERS).map(([name, look]) => [`today_${name}_png`, () => poster(look)]),
  ),
  todayBg_01_png: () => stage({ w: 690, h: 240, quality: 4, heroes: [1021, 1019], shade: 0.6 }),
  calendar_bg_png: () => stage({ w: 690, h: 240, quality: 2, heroes: [1013, 1009], shade: 0.6 }),
  // Written out by hand because these names have no row; their signs are larger, 110 at 384, 36,
  // and get no glow.
  today_wheel_png: () =>
    on([['cartwheel', 'gold', 384, 36, 110]], { ...POSTER, quality: 4, heroes: [1022], shade: 0.9 }),
  today_trial_png: () =>
    on([['ancient-ruins', 'stone', 384, 36, 110]], { ...POSTER, quality: 1, heroes: [1010], shade: 0.9 }),
  today_cities_png: () =>
    on([['castle', 'gold', 384, 36, 110]], { ...POSTER, quality: 4, heroes: [1012], shade: 0.9 }),
};

/** Beside titles, and what is seen when nothing goes on. */
export const todaySigns: Pictures = {
  todayTitle_01_png: iconPicture('sunrise', 'gold', 96),
  todayTitle_02_png: iconPicture('calendar', 'gold', 96),
  calendar_title_png: iconPicture('calendar', 'gold', 96),
  today_none_png: iconPicture('lotus', 'jade', 160),
};
