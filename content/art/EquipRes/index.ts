// What an empty place of an army is for: a helmet, armour or a weapon.
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';

export const pictures: Pictures = {
  slot0: iconPicture('samurai-helmet', 'stone', 100),
  slot1: iconPicture('scale-mail', 'stone', 100),
  slot2: iconPicture('crossed-swords', 'stone', 100),
};
