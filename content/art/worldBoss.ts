// The dragon on the page of his visit.
import { stage } from './heroes/grounds';
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';
import { lacquer, plate } from './paint';

const RIBBON = { w: 350, h: 56 };

export const bossScenes: Record<string, () => Picture> = {
  // The head's middle lies at 246 + 100 = 346, next to that of the stage at 347, and 8 units stay
  // free above and below it.
  worldBossADImg_png: () =>
    stage({
      w: 694,
      h: 216,
      quality: 4,
      shade: 0.5,
      things: icon('spiked-dragon-head', 'vermilion', { x: 246, y: 8, size: 200 }),
    }),
};

/**
 * One size serves both the ribbon's entry and its plate, so they can't drift apart.
 */
export const bossSigns: Pictures = {
  actRedBg_png: { ...RIBBON, svg: lacquer(plate(RIBBON.w, RIBBON.h, 8), 'vermilion') },
  worldBossTitle_png: iconPicture('hourglass', 'gold', 50),
};
