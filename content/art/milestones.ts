// What the goals of a whole world look like: a scene for each, and the chest that waits at its end.
import { CAPITAL_ROW } from '../world/towns';
import { stage } from './heroes/grounds';
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';
import { lacquer, type Material, plate } from './paint';

/**
 * Shared by the numbered scenes; the backdrop of the end has its own size.
 */
const SIZE = { w: 620, h: 300 } as const;

/**
 * What `icon` needs for one thing, in the order in which `things` unpacks it.
 */
type Thing = readonly [sign: string, material: Material, x: number, y: number, size: number];

/** In the order of the goals: whose light it has, who stands there, and what lies before them. */
const SCENES: readonly [quality: number, heroes: readonly number[], things: readonly Thing[]][] = [
  [1, [1003, 1006], [['flying-flag', 'vermilion', 120, 20, 150]]],
  [2, [1019, 1010, 1013], [['scroll-unfurled', 'parchment', 120, 20, 130]]],
  [3, [1017, 1012], [['three-friends', 'gold', 120, 20, 150]]],
  [4, [1021, 1022], [['laurels-trophy', 'gold', 120, 20, 150]]],
  [
    2,
    [1004, 1009],
    [
      ['flying-flag', 'gold', 110, 20, 130],
      ['flying-flag', 'jade', 180, 40, 120],
    ],
  ],
  [3, [1014, 1020], [['castle', 'stone', 120, 20, 160]]],
  [4, [1021], [['throne-king', 'gold', 120, 20, 170]]],
];

/**
 * Later things lie over earlier ones. In the scene with two flags the first spans 110 to 240 and
 * the second starts at 180, so the jade flag covers part of the golden one.
 */
const things = (list: readonly Thing[]): string =>
  list.map(([sign, material, x, y, size]) => icon(sign, material, { x, y, size })).join('');

/**
 * Each scene is a function, so neither the stage nor the things on it are drawn until somebody
 * calls it. The names count from 1: the first entry of the list becomes `milestoneBg_1_png`, and
 * moving an entry moves its name.
 */
export const milestoneScenes: Record<string, () => Picture> = {
  ...Object.fromEntries(
    SCENES.map(([quality, heroes, before], i) => [
      `milestoneBg_${i + 1}_png`,
      () => stage({ ...SIZE, quality, heroes, shade: 0.4, things: things(before) }),
    ]),
  ),
  // No heroes and no shade here, just the ground.
  milestoneEBg_1_png: () => stage({ w: 602, h: 420, quality: 4, shade: 0 }),
};

/**
 * Kept in one place so that the picture and the plate drawn in it have the same size.
 */
const ribbon = { w: 420, h: 72 };

/**
 * Unlike the scenes, these are drawn as soon as the module loads. The key with the capital's row
 * follows the table of towns.
 */
export const milestoneSigns: Pictures = {
  milestoneGet_0_png: iconPicture('locked-chest', 'stone', 96),
  milestoneGet_1_png: iconPicture('locked-chest', 'gold', 96),
  milestoneGet_2_png: iconPicture('open-treasure-chest', 'bronze', 96),
  milestoneLock_png: iconPicture('present', 'vermilion', 68),
  milestoneGift_png: iconPicture('upgrade', 'jade', 76),
  [`cityName_${CAPITAL_ROW}`]: iconPicture('crown', 'gold', 52),
  milestoneEBg_2_png: iconPicture('throne-king', 'gold', 150),
  cityNameBgType3: { ...ribbon, svg: lacquer(plate(ribbon.w, ribbon.h, 10), 'vermilion') },
};
