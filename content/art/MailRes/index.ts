// Pictures of the mails.
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';

export const pictures: Pictures = {
  read: iconPicture('scroll-unfurled', 'white', 72),
  new: iconPicture('tied-scroll', 'gold', 72),
  gift: iconPicture('present', 'vermilion', 72),
};
