// Signs on the road of experience: steps that wait, run and are done, and a chapter's treasure.
import { icon, iconPicture } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { disc, lacquer, type Material } from '../paint';

const SIZE = 88;
const step = (name: string, ground: Material, metal: Material): Picture => ({
  w: SIZE,
  h: SIZE,
  svg: `${lacquer(disc(SIZE), ground, { rim: 6, metal: 'gold' })}${icon(name, metal, { x: 20, y: 19, size: SIZE - 40 })}`,
});

export const pictures: Pictures = {
  step: step('scroll-unfurled', 'ink', 'parchment'),
  lastStep: step('castle', 'vermilion', 'gold'),
  treasure: iconPicture('locked-chest', 'gold', 64),
  taken: iconPicture('open-treasure-chest', 'bronze', 64),
};
