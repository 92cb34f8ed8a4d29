// What the world can be searched for, by the numbers that code gives it.
import { icon } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { disc, lacquer, type Material } from '../paint';

/**
 * Makes a medal for each thing that can be searched for, named search1 to search10 after its code.
 * Unlike the seals of the menu, each row chooses its own ground.
 */
const SIZE = 104;

const QUARRY: Readonly<Record<number, readonly [name: string, material: Material, ground: Material]>> = {
  1: ['wheat', 'gold', 'jade'],
  2: ['log', 'bronze', 'jade'],
  3: ['metal-bar', 'blue', 'jade'],
  4: ['coins-pile', 'gold', 'jade'],
  5: ['barracks-tent', 'gold', 'vermilion'],
  6: ['ancient-ruins', 'parchment', 'ink'],
  7: ['evil-tower', 'stone', 'ink'],
  8: ['ninja-head', 'parchment', 'vermilion'],
  9: ['horse-head', 'gold', 'vermilion'],
  10: ['bow-arrow', 'parchment', 'vermilion'],
};

function medal([name, material, ground]: (typeof QUARRY)[number]): Picture {
  // 104 * 0.64 is 66.56, rounded to 67, which leaves an edge of 18.5. The edge isn't rounded, so
  // the icon stays exactly in the middle.
  const inside = Math.round(SIZE * 0.64);
  const edge = (SIZE - inside) / 2;
  return {
    w: SIZE,
    h: SIZE,
    svg:
      lacquer(disc(SIZE), ground, { metal: 'gold' }) +
      icon(name, material, { x: edge, y: edge, size: inside }),
  };
}

export const search: Pictures = Object.fromEntries(
  Object.entries(QUARRY).map(([code, look]) => [`search${code}`, medal(look)]),
);
