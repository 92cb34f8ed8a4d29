// Pictures of the activity hub's pages: boxes for points, and what single pages need.
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';
import { pictures as boxes } from '../TaskRes';
import { cards } from './cards';
import { jigsaw } from './jigsaw';

export const pictures: Pictures = {
  ...boxes,
  ...jigsaw,
  ...cards,
  hoard: iconPicture('open-treasure-chest', 'gold', 130),
  // Levels of the king's manual.
  badge0: iconPicture('bordered-shield', 'bronze', 120),
  badge1: iconPicture('bordered-shield', 'gold', 120),
};
