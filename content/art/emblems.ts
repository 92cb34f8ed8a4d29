// Emblems of alliances: a ground, and a symbol on it. Players choose both.
import { icon } from './icon';
import type { Picture, Pictures } from './Picture';
import { DARK, definitions, gradient, inside, type Material, RAMPS, raised } from './paint';

const SIZE = 96;
const SHIELD = 'M48 4Q66 12 88 12Q90 62 48 92Q6 62 8 12Q30 12 48 4Z';

/**
 * The order is part of the keys: moving an entry gives another colour to a number that a player
 * may have chosen.
 */
const CLOTHS: readonly Material[] = ['red', 'blue', 'green', 'purple', 'orange', 'stone', 'ink', 'vermilion'];
/** Stripes and fields that tell grounds of like colours apart. */
const FIELDS = ['', 'M0 0H48V96H0Z', 'M0 40H96V60H0Z', 'M0 96L96 0V96Z'];

const SYMBOLS: readonly string[] = [
  'dragon-head',
  'tiger-head',
  'eagle-emblem',
  'tortoise',
  'horse-head',
  'wolf-head',
  'crossed-swords',
  'lotus',
  'mountains',
  'wave-crest',
  'sun',
  'moon',
  'flame',
  'oak',
  'castle',
  'stag-head',
];

function ground(index: number): Picture {
  const [light, middle, dark, deep] = RAMPS[CLOTHS[index % CLOTHS.length] as Material];
  const cloth = gradient([light, middle, dark]);
  // The field changes after a full round of cloths: index 10 is cloth 2, green, with field 1, the
  // left half, and gets the key union_iconBg_11.
  const field = FIELDS[Math.floor(index / CLOTHS.length) % FIELDS.length] ?? '';
  // Dark outline, golden rim, then the cloth at 0.86 so that the gold shows around it.
  return {
    w: SIZE,
    h: SIZE,
    svg: [
      definitions(cloth),
      `<path d="${SHIELD}" fill="${DARK}" stroke="${DARK}" stroke-width="6" stroke-linejoin="round"/>`,
      raised(`<path d="${SHIELD}" fill="${RAMPS.gold[1]}"/>`, { edge: 1.4, height: 4 }),
      `<g transform="translate(6.700 6.400) scale(0.86)"><path d="${SHIELD}" fill="${cloth[1]}" stroke="${deep}" stroke-width="2.400"/>${inside(SHIELD, `<path d="${field}" fill="${deep}" opacity="0.45"/>`)}</g>`,
    ].join(''),
  };
}

/**
 * Two rounds: plain cloths for 0 to 7, the halved field for 8 to 15.
 */
const GROUNDS = CLOTHS.length * 2;

/**
 * Keys count from 1 while the arrays count from 0.
 */
export const emblems: Pictures = {
  ...Object.fromEntries(Array.from({ length: GROUNDS }, (_, i) => [`union_iconBg_${i + 1}`, ground(i)])),
  ...Object.fromEntries(
    SYMBOLS.map((name, i): [string, Picture] => [
      `union_iconTop_${i + 1}`,
      { w: SIZE, h: SIZE, svg: icon(name, 'gold', { x: 4, y: 4, size: SIZE - 8 }) },
    ]),
  ),
};
