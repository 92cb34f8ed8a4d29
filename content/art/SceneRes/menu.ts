// The buttons over buildings: a round seal with what it does.
import { icon } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { definitions, disc, gradient, lacquer, type Material, paper, RAMPS, ring } from '../paint';

/**
 * Draws the round seals that hang over buildings, and the ring that fills around one. The table
 * turns a button's code into an icon and a colour; the colour then decides both the ground and,
 * through METALS, the material of the icon. Codes without a row, such as 3, 4 and 30, have no
 * picture in the export.
 */
const SIZE = 76;

/** By the code that the button shows. Red seals call the player, paper ones lead into the building. */
const SEALS: Readonly<Record<number, readonly [name: string, colour: 'call' | 'jade' | 'gold' | 'paper']>> = {
  1: ['swordman', 'jade'],
  2: ['prisoner', 'paper'],
  5: ['open-book', 'paper'],
  6: ['caduceus', 'paper'],
  7: ['coins', 'gold'],
  8: ['upgrade', 'jade'],
  9: ['swordman', 'paper'],
  10: ['bowman', 'paper'],
  11: ['cavalry', 'paper'],
  12: ['abacus', 'paper'],
  13: ['windmill', 'paper'],
  14: ['wooden-crate', 'paper'],
  15: ['mining', 'paper'],
  16: ['crossed-swords', 'paper'],
  17: ['receive-money', 'gold'],
  18: ['locked-chest', 'paper'],
  19: ['scroll-quill', 'paper'],
  20: ['claw-hammer', 'call'],
  21: ['shaking-hands', 'jade'],
  22: ['arena', 'paper'],
  23: ['dragon-head', 'paper'],
  24: ['rolling-dices', 'paper'],
  25: ['present', 'call'],
  26: ['open-treasure-chest', 'gold'],
  27: ['shaking-hands', 'jade'],
  28: ['visored-helm', 'paper'],
  29: ['spell-book', 'paper'],
  31: ['flag-objective', 'paper'],
  32: ['treasure-map', 'paper'],
  33: ['open-chest', 'gold'],
  34: ['whip', 'call'],
  35: ['handcuffs', 'paper'],
  36: ['anvil', 'paper'],
  37: ['breastplate', 'paper'],
  38: ['gauntlet', 'paper'],
  39: ['spyglass', 'paper'],
};

/**
 * satisfies checks that each value is a Material but keeps the exact keys, so a lookup with a
 * colour that isn't listed can fail at compile time.
 */
const METALS = { call: 'gold', jade: 'gold', gold: 'parchment', paper: 'bronze' } satisfies Record<
  string,
  Material
>;

function seal([name, colour]: readonly [string, 'call' | 'jade' | 'gold' | 'paper'], size = SIZE): Picture {
  const shape = disc(size);
  // Functions rather than finished strings, so only the chosen ground is drawn.
  const back = {
    call: () => lacquer(shape, 'vermilion'),
    jade: () => lacquer(shape, 'jade'),
    gold: () => lacquer(shape, 'gold'),
    paper: () => paper(shape, { fillet: false }),
  }[colour]();
  // Whole numbers here: size 76 gives an icon of 42 with an edge of 17, and size 100 gives 55 with
  // 22.5 rounded up to 23. The icon then sits one higher than the edge says.
  const inside = Math.round(size * 0.55);
  const edge = Math.round((size - inside) / 2);
  return { w: size, h: size, svg: back + icon(name, METALS[colour], { x: edge, y: edge - 1, size: inside }) };
}

/** Fills up around a house's seal until there's gold to collect. */
function progress(): Picture {
  // 84 against the seal's 76, so it reaches 4 beyond it on each side when both share a middle.
  const size = SIZE + 8;
  const [light, middle] = RAMPS.gold;
  const fill = gradient([light, middle]);
  return { w: size, h: size, svg: `${definitions(fill)}${ring(disc(size), 0.5, 6)} fill="${fill[1]}"/>` };
}

export const menu: Pictures = {
  ...Object.fromEntries(Object.entries(SEALS).map(([code, look]) => [`menu${code}`, seal(look)])),
  menuProgress: progress(),
  menuBattle: seal(['crossed-swords', 'call'], 100),
};
