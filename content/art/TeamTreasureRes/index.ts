// Chests on buttons: for who begins, explores and digs.
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';

export const pictures: Pictures = {
  begun: iconPicture('locked-chest', 'bronze', 96),
  explored: iconPicture('locked-chest', 'white', 96),
  dug: iconPicture('open-treasure-chest', 'gold', 96),
};
