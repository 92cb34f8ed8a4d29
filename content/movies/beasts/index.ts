// Beasts and other figures of the world map, by their row of the table of pictures.
import { ADVENTURES, DRAGON } from '../../world/looks';
import type { Unit } from '../armies/Unit';
import { adventures } from './adventures';
import { dragon } from './dragon';

export const beasts: Record<number, Unit> = {
  ...Object.fromEntries(ADVENTURES.map((id, i) => [id, adventures[i] as Unit])),
  [DRAGON.young]: dragon(
    { back: 'jade', belly: 'parchment', mane: 'blue', horns: 'silver', eyes: 'gold' },
    0.56,
  ),
  [DRAGON.old]: dragon(
    { back: 'vermilion', belly: 'gold', mane: 'orange', horns: 'parchment', eyes: 'gold' },
    1,
  ),
};
