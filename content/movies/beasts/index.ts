// The beasts of the world map, by their row of the table of pictures.
import { DRAGON } from '../../world/looks';
import type { Unit } from '../armies/Unit';
import { dragon } from './dragon';

export const beasts: Record<number, Unit> = {
  [DRAGON.young]: dragon(
    { back: 'jade', belly: 'parchment', mane: 'blue', horns: 'silver', eyes: 'gold' },
    0.56,
  ),
  [DRAGON.old]: dragon(
    { back: 'vermilion', belly: 'gold', mane: 'orange', horns: 'parchment', eyes: 'gold' },
    1,
  ),
};
