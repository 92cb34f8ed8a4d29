// Pictures over a battle: the plates that hang over its squads, blue for one's own and red for the enemy's.
import type { Picture, Pictures } from '../Picture';
import { DARK, definitions, gradient, type Material, RAMPS } from '../paint';

const [W, H] = [96, 34];

/** A lacquered plate with a round boss for the kind of troops, and a groove for the bar. */
function plate(color: Material): Picture {
  const [, lit, deep, dark] = RAMPS[color];
  const lacquer = gradient(['#2b3040', '#141824']);
  const boss = gradient([lit, deep, dark]);
  const rim = gradient([RAMPS.gold[0], RAMPS.bronze[1], RAMPS.bronze[3]]);
  return {
    w: W,
    h: H,
    svg: [
      definitions(lacquer, boss, rim),
      `<rect x="14" y="3" width="${W - 16}" height="${H - 6}" rx="7" fill="${lacquer[1]}" fill-opacity="0.9" stroke="${dark}" stroke-width="2"/>`,
      `<rect x="34" y="20.500" width="56" height="7" rx="3.500" fill="${DARK}" stroke="#000" stroke-opacity="0.5"/>`,
      `<circle cx="17" cy="17" r="15" fill="${rim[1]}" stroke="${DARK}" stroke-width="1.400"/><circle cx="17" cy="17" r="12" fill="${boss[1]}"/>`,
    ].join(''),
  };
}

export const pictures: Pictures = { own: plate('blue'), enemy: plate('red') };
