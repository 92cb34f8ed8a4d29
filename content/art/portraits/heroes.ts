// The heads of the heroes, and the whole figures. Behind the better heads the sky is brighter.
import type { Picture, Pictures } from '../Picture';
import { definitions, gradient, type Material, newId, RAMPS } from '../paint';
import { body, FIGURE, type Outfit } from './figure';
import { BLACK, combed, fringe, longHair, topknot, WHITE } from './hair';
import {
  blossoms,
  casque,
  circlet,
  furCap,
  hairCrown,
  headband,
  helmet,
  hood,
  pins,
  softCap,
  strawHat,
  winged,
} from './headwear';
import { face, type Look, portrait } from './portrait';
import { hair, stroke } from './strokes';

/**
 * Pairs a list of looks with a list of outfits and turns them into two sets of pictures. A hero is
 * nothing but a position in these lists: it sets his number, the sky behind his head, his outfit
 * and the way he faces. Heads go through portrait and are drawn as soon as the module loads.
 * Figures are wrapped in functions and drawn when called, with the same face and hair enlarged and
 * set on a body. To add a hero, append to both lists, as an insertion renumbers those after it.
 */
const FIRST = 1001;
/**
 * Positions 0 to 5 get the first sky, 6 to 11 the second, and so on. The four skies therefore
 * serve 24 looks.
 */
const EACH_QUALITY = 6;

/**
 * Dark tone first, then light, the order in which the hair styles take them.
 */
type Tint = readonly [string, string];
const BROWN: Tint = ['#4a2a1c', '#a0683c'];
const RED: Tint = ['#6a2218', '#c8603a'];
const SILVER: Tint = ['#8a92a4', '#e2e8f2'];

/** Behind green, blue, purple and orange heroes. */
const SKIES: [string, string][] = [
  ['#b8d08a', '#2c4a3a'],
  ['#9cc8ea', '#263a64'],
  ['#d8a8e8', '#3c2460'],
  ['#ffc46a', '#7a2a1c'],
];

/**
 * Takes the tint of the hair, unlike the moustache and the goatee. The second part of the path is
 * the mouth, set into the beard.
 */
export const fullBeard = ([dark, light]: Tint): string =>
  hair(
    'M43 74Q47 87 58 83Q64 79 70 83Q81 87 85 74Q88 102 64 114Q40 102 43 74ZM57 82H71Q64 89 57 82Z',
    dark,
    light,
    'M49 86Q53 100 62 109M79 86Q75 100 66 109M64 90V110',
  );
/**
 * No colour is given, so it's drawn in the default of stroke, whatever the colour of the hair.
 */
const moustache = stroke('M58 78Q52 80 47 86M70 78Q76 80 81 86', 2.4);
/**
 * Already contains the moustache, so the two shouldn't be combined.
 */
const goatee = moustache + stroke('M64 87V99M61 88Q61 95 62.500 98M67 88Q67 95 65.500 98', 1.8);
const scar = stroke('M80 50L75 72', 1.4, '#b04a3a');

const TAN: Look['skin'] = ['#e8b78c', '#a4663f'];
const DARKER: Look['skin'] = ['#d49a6c', '#8a5230'];

/**
 * The topknot stands before the spread, so a look can replace it: back set to an empty string
 * removes it under a helmet or a hood. The front comes after the spread and puts the hat over the
 * hair.
 */
const man = (hairs: Tint, look: Omit<Look, 'front'> & { hat: string }): Look => ({
  back: topknot(hairs),
  ...look,
  front: combed(hairs) + look.hat,
});
/**
 * The same order as in man, with long hair behind the face and a fringe over it.
 */
const woman = (hairs: Tint, look: Omit<Look, 'front'> & { hat: string }): Look => ({
  woman: true,
  back: longHair(hairs),
  ...look,
  front: fringe(hairs) + look.hat,
});

/**
 * The blank lines mark the groups of six that share a sky. Keep the order in step with OUTFITS.
 */
const LOOKS: readonly Look[] = [
  man(BLACK, { robe: ['#5a6a4a', '#c89a5a'], skin: TAN, beard: moustache, hat: headband('#8a3a24') }),
  man(BROWN, { robe: ['#8a6a34', '#e8d8b0'], skin: TAN, beard: goatee, hat: strawHat() }),
  woman(BLACK, { robe: ['#dfe6da', '#6aa07a'], hat: blossoms('#fff4f0') }),
  man(BROWN, {
    robe: ['#6a3a24', '#d8b480'],
    skin: DARKER,
    beard: moustache,
    hat: furCap('#5a7a3a', '#b89468'),
  }),
  man(RED, { robe: ['#4a4038', '#a07a4a'], skin: DARKER, beard: fullBeard(RED), hat: headband('#3a3a44') }),
  woman(BROWN, { robe: ['#d88a3a', '#f8e4b0'], skin: TAN, hat: strawHat('#e4c27a') }),

  woman(BLACK, { robe: ['#2f5a84', '#d8e4f0'], eyes: '#2a5f74', hat: headband('#d8e4f0', RAMPS.blue[1]) }),
  man(BLACK, { robe: ['#34465e', '#e8dcc0'], beard: goatee, hat: winged('#232a3a') }),
  woman(BROWN, { robe: ['#4a8a7a', '#f0e4c8'], hat: pins(RAMPS.jade[1]) }),
  man(BLACK, {
    back: '',
    robe: ['#3a4250', '#8a94a4'],
    skin: TAN,
    beard: scar,
    hat: casque('#56606e', '#2a3a54'),
  }),
  man(BLACK, { robe: ['#2a5a9a', '#f2d27a'], beard: moustache, hat: softCap('#244a84', '#f2c85a') }),
  man(BLACK, { back: '', robe: ['#2a3244', '#7a8aa4'], hat: hood('#3a4660') }),

  woman(SILVER, { robe: ['#6a4a8a', '#e4e0f4'], eyes: '#5a4a9a', hat: circlet(RAMPS.purple[1]) }),
  man(BROWN, { robe: ['#5a3a6a', '#d8c08a'], beard: fullBeard(BROWN), hat: softCap('#4a2a5e', '#c8a04a') }),
  woman(BLACK, { robe: ['#a45a9a', '#f8e0f0'], hat: blossoms('#f49ac4') + pins(RAMPS.purple[1]) }),
  man(SILVER, { robe: ['#e4e0ec', '#8a6ac0'], eyes: '#4a5a9a', hat: hairCrown(RAMPS.purple[1]) }),
  man(WHITE, {
    robe: ['#4a3a64', '#e0d8c8'],
    beard: fullBeard(WHITE),
    hat: winged('#3a2a50', RAMPS.purple[1]),
  }),
  woman(BLACK, { back: '', robe: ['#3a5a94', '#c8b4f0'], hat: hood('#6a5ab0') + circlet(RAMPS.blue[1]) }),

  man(BLACK, {
    back: '',
    robe: ['#8a2418', '#f0c050'],
    skin: TAN,
    beard: fullBeard(BLACK),
    hat: helmet('#8a3a2a', '#e8502a'),
  }),
  man(BLACK, { robe: ['#c88a1c', '#fff0c0'], beard: goatee, hat: hairCrown(RAMPS.red[1]) }),
  woman(BLACK, {
    robe: ['#26326a', '#f4cc6a'],
    eyes: '#3a4a9a',
    hat: circlet(RAMPS.gold[1]) + pins(RAMPS.blue[1]),
  }),
  man(RED, {
    robe: ['#a83a1c', '#f8d080'],
    skin: DARKER,
    beard: moustache + scar,
    hat: furCap('#a82a1c', '#e8d0a0'),
  }),
  man(WHITE, { robe: ['#7a4a1c', '#f0dcb0'], beard: fullBeard(WHITE), hat: headband('#b8742a') }),
  man(BLACK, {
    back: '',
    robe: ['#f0e8dc', '#d8742a'],
    beard: moustache,
    hat: helmet('#c89a3a', '#f4f0e8', RAMPS.blue[1]),
  }),
];

/** What each is known for: armour and a weapon, or a thing in his hands. */
const soldier = (armour: Material, weapon: Outfit['weapon']): Partial<Outfit> => ({ armour, weapon });
/**
 * Sets no armour, which is what makes body choose the robe.
 */
const known = (icon: string, material: Material): Partial<Outfit> => ({ holds: [icon, material] });

/**
 * Matched to LOOKS by position. Robe, skin and build come from the look, so an entry adds just
 * what is worn or held; a look without an entry gets an empty outfit.
 */
const OUTFITS: readonly Partial<Outfit>[] = [
  soldier('stone', 'spear'),
  known('wheat', 'gold'),
  known('herbs-bundle', 'green'),
  soldier('green', 'sword'),
  known('wood-axe', 'bronze'),
  known('basket', 'orange'),

  soldier('blue', 'bow'),
  known('scroll-quill', 'parchment'),
  known('teapot-leaves', 'blue'),
  soldier('silver', 'axe'),
  known('two-coins', 'gold'),
  known('paper-lantern', 'orange'),

  soldier('purple', 'spear'),
  known('scroll-unfurled', 'parchment'),
  known('lotus-flower', 'purple'),
  soldier('silver', 'bow'),
  known('abacus', 'bronze'),
  known('handheld-fan', 'blue'),

  soldier('bronze', 'glaive'),
  known('emerald', 'jade'),
  known('crystal-ball', 'blue'),
  soldier('vermilion', 'glaive'),
  known('compass', 'gold'),
  known('feather', 'white'),
];

/** Large heads are told apart at a glance. */
const SIZE = 2.3;
/**
 * Moves the body down to make room for the large head. HEAD uses it too: the foot of the neck, 64,
 * 104 in the head's square, lands at 240, 214 + 42 = 256, and the head tilts around that point.
 */
const NECK = 42;
/** On its shoulders, a little towards the raised hand. */
const HEAD = `translate(${FIGURE.w / 2 - 64 * SIZE} ${214 + NECK - 104 * SIZE}) scale(${SIZE}) rotate(-4 64 104)`;

/** Towards the feet, where names stand. */
function faded(shapes: string): string {
  // In a mask white keeps and black hides, so the picture is whole for the first 85 percent and
  // gone from 98 percent on.
  const fade = gradient([
    [0, '#fff'],
    [0.85, '#fff'],
    [0.98, '#000'],
    [1, '#000'],
  ]);
  // A fresh id keeps figures on the same page from using each other's mask.
  const id = newId();
  return `${definitions(fade)}<defs><mask id="${id}"><rect width="100%" height="100%" fill="${fade[1]}"/></mask></defs><g mask="url(#${id})">${shapes}</g>`;
}

/** Every other one stands the other way round. */
export function figure(look: Look, outfit: Partial<Outfit>, isTurned: boolean): Picture {
  // The skin must be the same pair as the default in face. It colours the hands here, while the
  // face falls back on its own default.
  const { robe, woman, skin = ['#f8d6b4', '#d59572'], back = '', beard = '', front } = look;
  // The outfit is spread last, so whatever it sets wins over the look.
  const dressed = body({ robe, woman, skin, ...outfit });
  // The head is split into two groups with the same transform, because the body has to lie between
  // them: over the long hair, but under the neck and the face.
  const shapes = `<g transform="${HEAD}">${back}</g><g transform="translate(0 ${NECK})">${dressed}</g><g transform="${HEAD}">${face(look)}${beard}${front}</g>`;
  // Mirrors around x = 240, so the figure stays in the middle and the weapon changes sides.
  const turned = `<g transform="translate(${FIGURE.w} 0) scale(-1 1)">${shapes}</g>`;
  return { ...FIGURE, svg: faded(isTurned ? turned : shapes) };
}

/**
 * Position 12 gives hero_1013 and sky 12 / 6 = 2, the purple one. A dusk in the look itself would
 * win, since the look is spread after it.
 */
export const heroHeads: Pictures = Object.fromEntries(
  LOOKS.map((look, i) => [
    `hero_${FIRST + i}`,
    portrait({ dusk: SKIES[Math.floor(i / EACH_QUALITY)] as [string, string], ...look }),
  ]),
);

/** Each a file of its own, since few are seen. */
export const heroImages: Record<string, () => Picture> = Object.fromEntries(
  LOOKS.map((look, i) => [`HeroImage_${FIRST + i}_png`, () => figure(look, OUTFITS[i] ?? {}, i % 2 === 1)]),
);
