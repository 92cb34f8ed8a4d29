// Troughs and what fills them.
import type { Picture, Pictures } from '../Picture';
import { definitions, gradient, type Material, night, RAMPS, round } from '../paint';
import { frame } from './frames';

/** Something bright and fluid behind glass. */
function fluid(material: Material): Picture {
  const [light, middle, dark, deep] = RAMPS[material];
  // `middle` stands on both sides of `light`, so the shine is a soft band at 0.42.
  const body = gradient([
    [0, dark],
    [0.2, middle],
    [0.42, light],
    [0.55, middle],
    [1, deep],
  ]);
  // The margins of 14 and 10 hold the corners of radius 9 and leave 16 by 2 to stretch.
  return frame(
    44,
    22,
    `${definitions(body)}<rect width="44" height="22" rx="9" fill="${body[1]}"/><rect x="6" y="3.500" width="32" height="3.500" rx="1.700" fill="#fff" opacity="0.35"/>`,
    14,
    10,
  );
}

/**
 * The fills share one size and grid, so they can be exchanged in the same trough.
 */
export const bars: Pictures = {
  barBack: frame(56, 32, night(round(56, 32, 14), { rim: 2.5 }), 20, 15),
  barGreen: fluid('green'),
  barGold: fluid('gold'),
  barRed: fluid('red'),
  barBlue: fluid('blue'),
  barPurple: fluid('purple'),
};
