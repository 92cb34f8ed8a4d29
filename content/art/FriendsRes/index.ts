// Pictures of the friends.
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';

export const pictures: Pictures = {
  friendship: iconPicture('hearts', 'vermilion', 48),
};
