// Small pictures of the expedition that settings and code name: the chest that fills while the player is away.
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';

const SIZE = 96;

/** Over the road of experience: where it leads. */
const goal: Picture = {
  w: 150,
  h: 120,
  svg: `${icon('laurels', 'gold', { x: 15, y: 0, size: 120 })}${icon('castle', 'gold', { x: 47, y: 28, size: 56 })}`,
};

export const journeySigns: Pictures = {
  hangTimeIcon_1_png: iconPicture('swap-bag', 'bronze', SIZE),
  hangTimeIcon_2_png: iconPicture('coins', 'gold', SIZE),
  hangTimeIcon_3_png: iconPicture('chest', 'bronze', SIZE),
  hangTimeIcon_4_png: iconPicture('open-treasure-chest', 'bronze', SIZE),
  hangTimeIcon_5_png: iconPicture('open-treasure-chest', 'gold', SIZE),
  roadTaskTitle_png: goal,
  expeditionBox_png: iconPicture('locked-chest', 'gold', 40),
};
