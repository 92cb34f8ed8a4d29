// Light around the chests of a world's goals: 1 is the world's, 2 the player's own.
import { halo } from './gifts';

export const milestones = { lichengbei: halo(150, '#ffd35a', ['1', '2']) };
