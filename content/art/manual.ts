// The king's manual: the ruler's book on his terrace, with what it promises.
import { stage } from './heroes/grounds';
import { icon } from './icon';
import type { Picture } from './Picture';

const WIDE = { w: 678, h: 180 } as const;

export const manualScenes: Record<string, () => Picture> = {
  km_banner_a_png: () => stage({ ...WIDE, quality: 3, heroes: [1018], shade: 0.75 }),
  km_banner_b_png: () =>
    stage({
      w: 602,
      h: 180,
      quality: 4,
      heroes: [1018, 1005],
      shade: 0.5,
      things: icon('book-cover', 'gold', { x: 50, y: 30, size: 120 }),
    }),
};
