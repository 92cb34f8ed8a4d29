// The oracle's cards: twelve animals in gold on night silk, their back, and the boxes for rounds.
import { stage } from './heroes/grounds';
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';
import { brackets, corners, definitions, glow, lacquer, type Material, night, round } from './paint';

const CARD = { w: 156, h: 160 } as const;
const SIGN = 104;

/** By the number of the card, from 1. */
const ANIMALS = [
  ...['rat', 'bull', 'tiger-head', 'rabbit', 'dragon-head', 'snake'],
  ...['horse-head', 'sheep', 'monkey', 'rooster', 'sitting-dog', 'pig'],
] as const;

/**
 * Centres the sign on the card: (156 - 104) / 2 = 26 across and (160 - 104) / 2 = 28 down. Faces
 * and back share it, so a card that turns keeps its sign in place.
 */
const spot = { x: (CARD.w - SIGN) / 2, y: (CARD.h - SIGN) / 2, size: SIGN } as const;

function face(animal: string): Picture {
  // The glow is clear at its end, so the circle of 68 melts into the silk before it reaches the
  // card's edge, 78 from the middle.
  const moon = glow([
    [0, '#e8b860', 0.55],
    [0.6, '#8a4a9a', 0.3],
    [1, '#8a4a9a', 0],
  ]);
  // The order matters: first the silk, which is opaque, then the moon, then the animal in front of
  // both.
  return {
    ...CARD,
    svg: [
      night(round(CARD.w, CARD.h, 10), { rim: 4, opacity: 1 }),
      definitions(moon),
      `<circle cx="${CARD.w / 2}" cy="${CARD.h / 2}" r="68" fill="${moon[1]}"/>`,
      icon(animal, 'gold', spot),
    ].join(''),
  };
}

/**
 * The same size and rounding of 10 as a face, so that one can replace the other without a jump.
 */
const back: Picture = {
  ...CARD,
  svg: [
    lacquer(round(CARD.w, CARD.h, 10), 'purple', { rim: 4 }),
    brackets(corners(CARD.w, CARD.h, 34, 1)),
    icon('astrolabe', 'bronze', spot),
  ].join(''),
};

/**
 * The position is the number in the name: divinationBox_0_png is bronze and divinationBox_3_png
 * gold. New materials belong at the end.
 */
const BOXES: readonly Material[] = ['bronze', 'jade', 'vermilion', 'gold'];

/**
 * Cards count from 1 and boxes from 0, hence i + 1 in one line and i in the other. The back's name
 * has no _png, so look it up without.
 */
export const divinationSigns: Pictures = {
  divinationBg_1: back,
  ...Object.fromEntries(ANIMALS.map((animal, i) => [`divinationCard_${i + 1}_png`, face(animal)])),
  ...Object.fromEntries(
    BOXES.map((material, i) => [`divinationBox_${i}_png`, iconPicture('locked-chest', material, 78)]),
  ),
  divinationSign_png: iconPicture('astrolabe', 'gold', 150),
  divinationPack_0_png: iconPicture('card-pickup', 'bronze', 150),
  divinationPack_1_png: iconPicture('card-pickup', 'gold', 150),
};

/**
 * Grounds without heroes, drawn only when their function is called, unlike the finished pictures
 * above.
 */
export const divinationScenes: Record<string, () => Picture> = {
  activityDivination_png: () => stage({ w: 694, h: 236, quality: 3, shade: 0.75 }),
  divinationBg_7_png: () => stage({ w: 602, h: 190, quality: 3, shade: 0.5 }),
  divinationPackBg_0_png: () => stage({ w: 620, h: 300, quality: 2, shade: 0.5 }),
  divinationPackBg_1_png: () => stage({ w: 620, h: 300, quality: 4, shade: 0.5 }),
};
