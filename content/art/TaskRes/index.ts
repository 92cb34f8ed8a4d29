// Boxes of the daily tasks: closed, ready to be opened, and empty.
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';

const SIZE = 72;

export const pictures: Pictures = {
  boxLocked: iconPicture('locked-chest', 'bronze', SIZE),
  boxReady: iconPicture('locked-chest', 'gold', SIZE),
  boxOpen: iconPicture('open-chest', 'stone', SIZE),
};
