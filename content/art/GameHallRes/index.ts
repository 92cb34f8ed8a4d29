// Pictures of the small games: the cards of the memory game, and the magic balls.
import { icon, iconPicture } from '../icon';
import type { Picture, Pictures } from '../Picture';
import {
  blurred,
  DARK,
  definitions,
  disc,
  glow,
  gradient,
  type Material,
  RAMPS,
  rim,
  round,
  SHADOW,
  solid,
} from '../paint';

/**
 * Builds the memory cards and the glass balls as SVG text while the module loads. Faces and back
 * both go through card, so they share one size and outline, and a player can't tell cards apart by
 * shape. Each ball takes its colours from the ramp of its material. Exported names come from the
 * place of a row in its table.
 */
const W = 156;
const H = 190;

/** What can be found, each in a colour of its own. */
const FACES: readonly (readonly [name: string, material: Material])[] = [
  ['lotus', 'purple'],
  ['pagoda', 'red'],
  ['asian-lantern', 'orange'],
  ['horse-head', 'bronze'],
  ['samurai-helmet', 'blue'],
  ['bow-arrow', 'green'],
  ['emerald', 'jade'],
  ['crown', 'gold'],
];

function card(colours: readonly string[], metal: Material, drawing: string): Picture {
  const ground = gradient([...colours]);
  // solid leaves its element open, so the fill and the closing slash are added where it's used.
  const shape = round(W, H, 16);
  return {
    w: W,
    h: H,
    svg: [
      definitions(ground),
      `${solid(shape, SHADOW + 4)} fill="${ground[1]}"/>`,
      drawing,
      rim(shape, { metal, rim: 6 }),
    ].join(''),
  };
}

/**
 * Centred: 28 + 100 + 28 is the width of 156, and 45 + 100 + 45 the height of 190.
 */
const face = ([name, material]: (typeof FACES)[number]): Picture =>
  card(['#fbf0d4', '#ecd6a4'], 'gold', icon(name, material, { x: 28, y: 45, size: 100 }));

const back = card(
  [RAMPS.blue[2], RAMPS.blue[3]],
  'bronze',
  icon('wheat', 'bronze', { x: 18, y: 35, size: 120, turn: 45 }),
);

// ---- magic balls -------------------------------------------------------------------------------------------------------

const BALL = 100;

/** Each colour has a sign, too, for those who can't tell the colours apart. */
const BALLS: readonly (readonly [sign: string, material: Material])[] = [
  ['flame', 'red'],
  ['droplets', 'blue'],
  ['oak-leaf', 'green'],
  ['moon', 'purple'],
];

/** Glass with a light in it. */
function ball([sign, material]: (typeof BALLS)[number]): Picture {
  const [light, middle, dark, deep] = RAMPS[material];
  const shape = disc(BALL);
  const glass = glow(
    [
      [0, light],
      [0.35, middle],
      [0.8, dark],
      [1, deep],
    ],
    { y: 0.7, r: 0.62 },
  );
  const shine = gradient([
    [0, '#ffffff', 0.85],
    [1, '#ffffff', 0],
  ]);
  // Later parts cover earlier ones: shadow, dark body, glass, sign, and the shine over the sign,
  // so that it seems to lie inside.
  return {
    w: BALL,
    h: BALL,
    svg: [
      definitions(glass, shine),
      blurred(`<ellipse cx="50" cy="92" rx="34" ry="7" fill="#000" opacity="0.5"/>`, 3),
      `${solid(shape, 4)} fill="${DARK}"/>`,
      `${solid(shape, 6)} fill="${glass[1]}"/>`,
      `<g opacity="0.9">${icon(sign, 'white', { x: 26, y: 28, size: 48 })}</g>`,
      `<ellipse cx="50" cy="24" rx="27" ry="14" fill="${shine[1]}"/>`,
    ].join(''),
  };
}

/**
 * Faces count from 1 and balls from 0: lotus is face1, crown face8, flame ball0, moon ball3.
 */
export const pictures: Pictures = {
  back,
  time: iconPicture('hourglass', 'gold', 56),
  ...Object.fromEntries(FACES.map((what, i) => [`face${i + 1}`, face(what)])),
  ...Object.fromEntries(BALLS.map((what, i) => [`ball${i}`, ball(what)])),
};
