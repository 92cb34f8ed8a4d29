// Soldiers of a battle: the player's wear blue and gold, the enemy's red and black, so that one tells them apart at a
// glance.
import { archersIn } from './archers';
import { cavalryIn } from './cavalry';
import type { Coat } from './horse';
import { infantryIn } from './infantry';
import type { Dress } from './soldier';
import type { Unit } from './Unit';

const OWN: Dress = { coat: 'blue', armour: 'gold', plume: 'white' };
const ENEMY: Dress = { coat: 'red', armour: 'ink', plume: 'red' };
const WHITE_HORSE: Coat = { skin: 'white', mane: 'stone', cloth: 'blue' };
const DARK_HORSE: Coat = { skin: 'stone', mane: 'ink', cloth: 'red' };

export const battle: Record<number, Unit> = {
  30098: infantryIn(OWN),
  31098: cavalryIn(OWN, WHITE_HORSE),
  32098: archersIn(OWN),
  30099: infantryIn(ENEMY),
  31099: cavalryIn(ENEMY, DARK_HORSE),
  32099: archersIn(ENEMY),
};
