// Where the famous cities lie on the board on which alliances register: the great ones around the capital, the small ones in
// the corners.
import type { Spot } from './roads';

export const BOARD = { w: 602, h: 822 } as const;
/** What belongs to one city. */
export const SITE = { w: 198, h: 264 } as const;

const [LEFT, MIDDLE, RIGHT] = [101, 301, 501];
const [TOP, CENTRE, BOTTOM] = [137, 411, 685];

/** Great and small ones by turns, as their places are numbered. */
export const sites: readonly Spot[] = [
  ...([
    [MIDDLE, TOP],
    [LEFT, TOP],
    [LEFT, CENTRE],
    [RIGHT, TOP],
  ] as const),
  ...([
    [RIGHT, CENTRE],
    [LEFT, BOTTOM],
    [MIDDLE, BOTTOM],
    [RIGHT, BOTTOM],
  ] as const),
];
export const capitalSite: Spot = [MIDDLE, CENTRE];
