// Cards of the matching game: their back, and three kinds of troops. Grounds of the prizes of two colours.
import { icon } from '../icon';
import type { Pictures } from '../Picture';
import { lacquer, type Material, paper, plate } from '../paint';

const SIDE = 150;
const SPOT = { x: 31, y: 31, size: 88 } as const;

const face = (sign: string, material: Material) => ({
  w: SIDE,
  h: SIDE,
  svg: paper(plate(SIDE, SIDE, 14), { seed: sign.length }) + icon(sign, material, SPOT),
});

export const cards: Pictures = {
  card0: {
    w: SIDE,
    h: SIDE,
    svg: lacquer(plate(SIDE, SIDE, 14), 'vermilion') + icon('uncertainty', 'gold', SPOT),
  },
  card1: face('cavalry', 'vermilion'),
  card2: face('bow-arrow', 'jade'),
  slotBlue: { w: 128, h: 126, svg: lacquer(plate(128, 126, 12), 'blue') },
  slotRed: { w: 128, h: 126, svg: lacquer(plate(128, 126, 12), 'vermilion') },
  card3: face('shield', 'blue'),
};
