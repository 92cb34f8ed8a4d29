// Pictures of red packets.
import { edges, type Pictures } from '../Picture';
import { disc, RAMPS, raised, ring, solid } from '../paint';
import { redPaper } from '../unionSigns';

/**
 * Draws the packets' paper, whose middle 120 by 120 stretches between borders of 40, and a round
 * seal layered from dark to gold, with a raised ring last.
 */
const SIDE = 170;
const shape = disc(SIDE);

export const pictures: Pictures = {
  /** Behind lists of packets. */
  paper: { ...redPaper(200, 200, false), grid: edges(200, 200, 40) },
  /** Closes an envelope. */
  seal: {
    w: SIDE,
    h: SIDE,
    svg: `${solid(shape, 2)} fill="#3a0a08"/>${solid(shape, 8)} fill="${RAMPS.gold[2]}"/>${raised(`${ring(shape, 5, 14)} fill="${RAMPS.gold[1]}"/>`, { edge: 1, height: 4 })}`,
  },
};
