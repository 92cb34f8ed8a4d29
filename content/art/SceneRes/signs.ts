// Signs on the ground of the world.
import type { Pictures } from '../Picture';
import { definitions, glow, gradient, RAMPS } from '../paint';

const light = glow([
  [0, '#ffb84a', 0.05],
  [0.72, '#ffb84a', 0.28],
  [1, '#ffb84a', 0],
]);

const [W, H] = [260, 130];
/** Corners of a diamond, open between them. */
const corners = [
  `M${W / 2 - 44} 27L${W / 2} 5L${W / 2 + 44} 27`,
  `M${W / 2 - 44} ${H - 27}L${W / 2} ${H - 5}L${W / 2 + 44} ${H - 27}`,
  `M54 ${H / 2 - 22}L10 ${H / 2}L54 ${H / 2 + 22}`,
  `M${W - 54} ${H / 2 - 22}L${W - 10} ${H / 2}L${W - 54} ${H / 2 + 22}`,
].join('');

const bronze = gradient([RAMPS.bronze[1], RAMPS.bronze[2]]);

export const signs: Pictures = {
  /** From a card to what it's about. */
  pointer: {
    w: 52,
    h: 42,
    svg: `${definitions(bronze)}<path d="M3 3H49L26 38Z" fill="${bronze[1]}" stroke="${RAMPS.bronze[3]}" stroke-width="4" stroke-linejoin="round"/>`,
  },
  /** Round a city that the player has chosen. */
  chosen: {
    w: W,
    h: H,
    svg: `${definitions(light)}<ellipse cx="${W / 2}" cy="${H / 2}" rx="${W / 2}" ry="${H / 2}" fill="${light[1]}"/><path d="${corners}" fill="none" stroke="#3a1c0c" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"/><path d="${corners}" fill="none" stroke="#ffd873" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"/>`,
  },
};
