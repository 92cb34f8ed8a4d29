// Signs on the map of the whole world, by the number of what they mark.
import { icon } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { disc, lacquer, type Material } from '../paint';

const SIZE = 52;

/** Anything, the player's city, the leader's, a member's, the alliance's land, its mines, where one looks, towns. */
const SIGNS: readonly (readonly [name: string, material: Material, ground: Material])[] = [
  ['position-marker', 'parchment', 'ink'],
  ['house', 'gold', 'vermilion'],
  ['crown', 'gold', 'purple'],
  ['house', 'parchment', 'jade'],
  ['vertical-banner', 'gold', 'jade'],
  ['mining', 'gold', 'ink'],
  ['spyglass', 'gold', 'ink'],
  ['pagoda', 'gold', 'ink'],
];

function sign([name, material, ground]: (typeof SIGNS)[number]): Picture {
  const inside = Math.round(SIZE * 0.62);
  const edge = (SIZE - inside) / 2;
  return {
    w: SIZE,
    h: SIZE,
    svg:
      lacquer(disc(SIZE), ground, { metal: 'gold', rim: 3 }) +
      icon(name, material, { x: edge, y: edge, size: inside }),
  };
}

export const pictures: Pictures = Object.fromEntries(SIGNS.map((look, i) => [`pos${i}`, sign(look)]));
