// What the workshop makes, where armies and grades have pictures of their own.
import { STONE_KINDS } from '../progress/equipment';
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';
import type { Material } from './paint';

const SIZE = 96;

type Kind = (typeof STONE_KINDS)[number];

/**
 * Record asks for an entry per kind, so a new one in STONE_KINDS doesn't compile until it has an
 * icon here.
 */
const STONES: Record<Kind, [icon: string, material: Material]> = {
  attack: ['fire-gem', 'red'],
  defence: ['crystal-growth', 'jade'],
  health: ['minerals', 'purple'],
  fortune: ['cut-diamond', 'gold'],
  spirit: ['crystal-shine', 'blue'],
};

/** Better stones are more of them: up to four. */
const HEAPS: readonly (readonly [size: number, ...places: (readonly [x: number, y: number])[]])[] = [
  [76, [10, 10]],
  [56, [2, 6], [38, 34]],
  [50, [23, 0], [0, 44], [46, 44]],
  [46, [1, 1], [49, 1], [1, 49], [49, 49]],
];

const stones: Pictures = Object.fromEntries(
  STONE_KINDS.flatMap((kind) =>
    HEAPS.map(([size, ...places], i): [string, Picture] => {
      // Later places paint over earlier ones: in the heap of two, the first stone spans 2 to 58
      // across and the second 38 to 94.
      const svg = places.map(([x, y]) => icon(...STONES[kind], { x, y, size })).join('');
      // The grade counts from 1 and equals the number of stones: the second heap of attack is
      // item_attackStone2.
      return [`item_${kind}Stone${i + 1}`, { w: SIZE, h: SIZE, svg }];
    }),
  ),
);

export const equipment: Pictures = {
  item_spear: iconPicture('barbed-spear', 'white', SIZE),
  item_sabre: iconPicture('curvy-knife', 'white', SIZE),
  item_bow: iconPicture('high-shot', 'bronze', SIZE),
  item_banner: iconPicture('vertical-banner', 'vermilion', SIZE),
  item_buckle: iconPicture('belt-buckles', 'bronze', SIZE),
  ...stones,
};
