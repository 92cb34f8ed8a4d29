// The fair at night, where small games are played: its grounds and banners, the games' signs, and how they are played.
import { dusk } from './dusk';
import { dice, times } from './dusk/dice';
import { pictures as parts } from './GameHallRes';
import { icon } from './icon';
import type { Picture, Pictures } from './Picture';
import {
  blurred,
  definitions,
  disc,
  glow,
  gradient,
  inside,
  lacquer,
  type Material,
  paper,
  plate,
  rim,
  round,
} from './paint';

/**
 * Draws night scenes, signs and help sheets as SVG strings. For most scenes a cut of the dusk
 * picture is dimmed, then lanterns, icons or pictures from GameHallRes are laid over it, and later
 * strings cover earlier ones. The help sheets stack steps on paper instead, and the mine has rock
 * of its own. Scenes are kept as functions and cost nothing until called, while the level signs
 * are drawn as soon as the module loads.
 */
type View = readonly [x: number, y: number, width: number];
type Spot = readonly [x: number, y: number, size: number, turn?: number];

const part = (name: string, [x, y, size, turn = 0]: Spot): string => {
  // A name that parts lacks draws an empty group instead of throwing; its width of 1 keeps size /
  // w a finite number.
  const { w, h, svg } = parts[name] ?? { w: 1, h: 1, svg: '' };
  // SVG applies these from right to left: the picture turns about its own middle in its own units,
  // shrinks to the wanted width, then moves. Hence x and y mean the upper left corner before the
  // turn, and the height follows from the width.
  return `<g transform="translate(${x} ${y}) scale(${size / w}) rotate(${turn} ${w / 2} ${h / 2})">${svg}</g>`;
};

/** The kingdom behind the fair, deep in the evening. */
function evening(w: number, h: number, [x, y, width]: View, dark: number): string {
  const night = gradient([
    [0, '#1a1436', dark],
    [1, '#0e1a2c', dark * 0.8],
  ]);
  // The height of the cut follows from its width, so that nothing is stretched: an entry of 694 by
  // 250 with a view 700 wide sees 700 * 250 / 694, about 252 units.
  const view = `${x} ${y} ${width} ${(width * h) / w}`;
  // The inner svg has its own viewBox and clips what lies outside it. The dark rectangle comes
  // after it, in the pixels of the finished picture, so the shade is the same whichever part of
  // the kingdom is seen.
  return `<svg width="${w}" height="${h}" viewBox="${view}">${dusk(1400, 1624).svg}</svg>${definitions(night)}<rect width="${w}" height="${h}" fill="${night[1]}"/>`;
}

/** A paper lantern that shines. */
function lantern([x, y, size]: Spot, material: Material = 'orange'): string {
  const light = glow([
    [0, '#ffd080', 0.75],
    [0.4, '#ff9a40', 0.3],
    [1, '#ff9a40', 0],
  ]);
  const middle = [x + size / 2, y + size / 2];
  // The string starts at the top edge of the picture, whatever y is, and ends a little inside the
  // lantern, which is drawn last and covers that end. For the spot 24, 18, 84 it hangs at x 66 and
  // reaches y 28.
  return [
    definitions(light),
    `<circle cx="${middle[0]}" cy="${middle[1]}" r="${size * 1.1}" fill="${light[1]}"/>`,
    `<path d="M${middle[0]} 0V${y + size * 0.12}" stroke="#3a2414" stroke-width="2"/>`,
    icon('asian-lantern', material, { x, y, size }),
  ].join('');
}

const BANNER = { w: 750, h: 240 } as const;

const banner = (view: View, ...things: string[]): Picture => ({
  ...BANNER,
  svg: evening(BANNER.w, BANNER.h, view, 0.35) + things.join(''),
});

/**
 * The arrow function matters: map also passes the index, which lantern would take for its
 * material.
 */
const row = (sizes: readonly Spot[]): string => sizes.map((spot) => lantern(spot)).join('');

/**
 * Two hang on each side, which leaves x 186 to 560 free for what a banner shows in its middle.
 */
const LANTERNS: readonly Spot[] = [
  [24, 18, 84],
  [126, 4, 60],
  [560, 8, 62],
  [640, 22, 88],
];

/**
 * Each card starts 0.62 of a width after the one before and partly covers it. Turns are 11 degrees
 * apart around the middle card: three cards get -11, 0 and 11, five get -22 to 22.
 */
const cards = (faces: readonly string[], x: number, y: number, size: number): string =>
  faces
    .map((name, i) => part(name, [x + i * size * 0.62, y, size, (i - (faces.length - 1) / 2) * 11]))
    .join('');

/**
 * Balls 0 to 3 in a row, the odd ones 22 lower. At size 84 they are 77 apart, so from x 372 the
 * last ends near 688, just inside an entry's 694.
 */
const balls = (x: number, y: number, size: number): string =>
  [0, 1, 2, 3]
    .map((colour) => part(`ball${colour}`, [x + colour * size * 0.92, y + (colour % 2) * 22, size]))
    .join('');

// ---- entries of the hall -----------------------------------------------------------------------------------------------

const ENTRY = { w: 694, h: 250 } as const;

function entry(view: View, things: string): Picture {
  const shape = round(ENTRY.w, ENTRY.h, 18);
  // Its name stands at the beginning.
  const shade = gradient(
    [
      [0, '#120c1e', 0.85],
      [0.55, '#120c1e', 0.45],
      [1, '#120c1e', 0],
    ],
    0,
  );
  // Goes between the evening and the things, so cards and balls keep their full brightness.
  const dark = `${definitions(shade)}<rect width="${ENTRY.w}" height="${ENTRY.h}" fill="${shade[1]}"/>`;
  return {
    ...ENTRY,
    svg:
      inside(shape(3), evening(ENTRY.w, ENTRY.h, view, 0.45) + dark + things) +
      rim(shape, { metal: 'gold', rim: 5 }),
  };
}

// ---- how a game is played, without a word --------------------------------------------------------------------------------

const HELP = { w: 640, h: 760 } as const;
/**
 * Height of one step. Three steps start at 40, 264 and 488 and end at 712, within the sheet's 760;
 * a fourth would not fit.
 */
const STEP = 224;

const arrow = (y: number): string => icon('plain-arrow', 'bronze', { x: 290, y, size: 52 });

function help(...steps: string[]): Picture {
  const drawn = steps.map((step, i) => `<g transform="translate(0 ${40 + i * STEP})">${step}</g>`);
  // One arrow fewer than steps, and none for a single step. The two 34s cancel out, so the arrows
  // stand at 224 and 448, across the borders between the steps.
  const between = steps.slice(1).map((_, i) => arrow(34 + (i + 1) * STEP - 34));
  return { ...HELP, svg: paper(plate(HELP.w, HELP.h, 16)) + drawn.join('') + between.join('') };
}

const hand = (x: number, y: number): string => icon('click', 'white', { x, y, size: 84 });
/**
 * Last step of both help sheets. Its coordinates count from the top of the step, since help moves
 * each step into place.
 */
const prize = [
  icon('hourglass', 'gold', { x: 150, y: 30, size: 110 }),
  icon('open-treasure-chest', 'gold', { x: 330, y: 10, size: 150 }),
].join('');

const link = (from: number, to: number, y: number): string =>
  `<path d="M${from} ${y}H${to}" stroke="#fff2b0" stroke-width="16" stroke-linecap="round" opacity="0.95"/>`;

/** Each a file of its own. */
export const gameScenes: Record<string, () => Picture> = {
  gameHall_bg_jpg: () => ({ w: 913, h: 1624, svg: evening(913, 1624, [243, 0, 913], 0.72) }),
  gameHall_banner_jpg: () =>
    banner(
      [330, 720, 760],
      row(LANTERNS),
      icon('juggler', 'gold', { x: 288, y: 34, size: 176 }),
      icon('party-flags', 'red', { x: 190, y: 96, size: 96 }),
      icon('carnival-mask', 'purple', { x: 470, y: 110, size: 92 }),
    ),
  gameHall_type1_png: () => entry([200, 760, 700], cards(['face1', 'face8', 'back'], 400, 36, 118)),
  gameHall_type2_png: () => entry([620, 720, 700], balls(372, 62, 84)),

  bgMemoryCard_1_png: () =>
    banner(
      [200, 720, 760],
      row(LANTERNS),
      cards(['face1', 'face3', 'face7', 'face6', 'face8'], 202, 42, 116),
    ),
  bgMemoryCard_2_png: () => banner([200, 720, 760], row(LANTERNS)),
  gameHall_bgType2A_png: () =>
    banner([600, 690, 760], row(LANTERNS), icon('crystal-ball', 'purple', { x: 286, y: 30, size: 180 })),
  gameHall_bgType2B_png: () => banner([600, 690, 760], row(LANTERNS)),

  gameHelp_1_png: () =>
    help(
      `${part('back', [160, 10, 120])}${part('face8', [350, 10, 120])}${hand(440, 90)}`,
      `${part('face8', [160, 10, 120])}${part('face8', [350, 10, 120])}${icon('check-mark', 'green', { x: 276, y: 40, size: 80 })}`,
      prize,
    ),
  // The link runs from 170 to 470 because balls 100 wide at 120 and 420 have their middles there;
  // it comes first, so the balls cover it. The second step compares prizes: two balls over a few
  // coins, three over a stack of gold.
  gameHelp_2_png: () =>
    help(
      `${link(170, 470, 86)}${[120, 270, 420].map((x) => part('ball1', [x, 36, 100])).join('')}${hand(480, 80)}`,
      [
        ...[90, 180].map((x) => part('ball2', [x, 54, 76])),
        icon('coins', 'gold', { x: 120, y: 128, size: 44 }),
        ...[330, 405, 480].map((x) => part('ball2', [x, 54, 70])),
        icon('gold-stack', 'gold', { x: 396, y: 112, size: 84 }),
      ].join(''),
      prize,
    ),
};

// ---- the mine --------------------------------------------------------------------------------------------------------------

/** Rock that lamps light from above, with ore in it. */
function cave(w: number, h: number, things = ''): string {
  const wall = gradient(['#3a2c34', '#241c26', '#140f16']);
  const light = glow([
    [0, '#ffc070', 0.6],
    [0.5, '#d87a30', 0.2],
    [1, '#d87a30', 0],
  ]);
  const roll = dice(w + h);
  // One stone for every 9000 square pixels keeps the rock equally dense at any size: 165 on the
  // full background, 23 on the banner.
  const stones = times(Math.round((w * h) / 9000), () => {
    const [x, y, size] = [roll(0, w), roll(0, h), roll(26, 74)];
    // Four corners relative to the first. With size 50 they lie at 0,0, then 50,-15, then 70,10
    // and 35,30.
    return `<path d="M${x} ${y}l${size} ${-size * 0.3}l${size * 0.4} ${size * 0.5}l${-size * 0.7} ${size * 0.4}Z"/>`;
  });
  const beam = (x: number): string => `<rect x="${x}" width="26" height="${h}" fill="#4a2e1a"/>`;
  // Without things the beams are left out too, since an empty string stays empty in the join. The
  // lamp light lies over the beams but under the things.
  return [
    definitions(wall, light),
    `<rect width="${w}" height="${h}" fill="${wall[1]}"/><g fill="#8a6a70" opacity="0.13">${stones}</g>`,
    things && `${beam(40) + beam(w - 66)}<rect width="${w}" height="26" fill="#5a3a20"/>`,
    `<ellipse cx="${w / 2}" cy="0" rx="${w * 0.6}" ry="${Math.min(h, 520)}" fill="${light[1]}"/>`,
    things,
  ].join('');
}

export const mineScenes: Record<string, () => Picture> = {
  bgMiningGame_png: () => ({ w: 913, h: 1624, svg: cave(913, 1624) }),
  MiningMainBanner_png: () => ({
    w: 694,
    h: 300,
    svg: cave(
      694,
      300,
      [
        icon('miner', 'gold', { x: 110, y: 74, size: 190 }),
        icon('crystal-growth', 'jade', { x: 300, y: 150, size: 110 }),
        icon('mine-wagon', 'bronze', { x: 400, y: 90, size: 180 }),
        icon('gems', 'purple', { x: 452, y: 62, size: 76 }),
      ].join(''),
    ),
  }),
};

// ---- levels of the ball game -----------------------------------------------------------------------------------------------

const LEVEL = 150;
const LEVELS: readonly Material[] = ['green', 'blue', 'purple'];

function level(stars: number, isChosen: boolean): Picture {
  const ground = LEVELS[stars - 1] ?? 'ink';
  // Centres the row: a star is 34 wide, so half a row is 17 per star. One star starts at 58, two
  // at 41, three at 24.
  const start = LEVEL / 2 - stars * 17;
  // The group is shrunk to 134 of 150 and moved by 8, which leaves a margin around the disc where
  // the blurred circle of a chosen level can show.
  return {
    w: LEVEL,
    h: LEVEL,
    svg: [
      isChosen ? blurred(`<circle cx="75" cy="75" r="66" fill="#ffd873"/>`, 5) : '',
      `<g transform="translate(8 8) scale(${(LEVEL - 16) / LEVEL})">`,
      lacquer(disc(LEVEL), ground, { metal: isChosen ? 'gold' : 'bronze', rim: isChosen ? 9 : 6 }),
      icon('pointy-hat', isChosen ? 'gold' : 'parchment', { x: 30, y: 14, size: 90 }),
      ...Array.from({ length: stars }, (_, i) =>
        icon('round-star', 'gold', { x: start + i * 34, y: 98, size: 34 }),
      ),
      '</g>',
    ].join(''),
  };
}

/**
 * Six signs: n for a level that is not chosen, s for one that is, each with one to three stars.
 */
export const gameSigns: Pictures = Object.fromEntries(
  [1, 2, 3].flatMap((stars): [string, Picture][] => [
    [`magicLevel_n${stars}_png`, level(stars, false)],
    [`magicLevel_s${stars}_png`, level(stars, true)],
  ]),
);
