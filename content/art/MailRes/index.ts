// Pictures of the mails and reports.
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';

/**
 * Gives each mail sign its icon, material and size; attack and versus share the crossed swords and
 * differ only in colour and size.
 */
export const pictures: Pictures = {
  read: iconPicture('scroll-unfurled', 'white', 72),
  new: iconPicture('tied-scroll', 'gold', 72),
  gift: iconPicture('present', 'vermilion', 72),
  attack: iconPicture('crossed-swords', 'vermilion', 48),
  defence: iconPicture('rosa-shield', 'jade', 48),
  versus: iconPicture('crossed-swords', 'gold', 80),
  prison: iconPicture('manacles', 'gold', 56),
};
