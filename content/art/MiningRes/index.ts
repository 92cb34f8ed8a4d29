// Pictures of the mine's game: rails, the miner, rocks that bar the way, pots at its end, and cards with numbers.
import { icon } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { blurred, DARK, disc, lacquer, type Material, paper, raised, round } from '../paint';

/**
 * Puts together the mine's pictures from plain shapes and icons while the module loads. Rails are
 * built of wooden sleepers and iron bars on tiles of one size, so that they meet when tiles lie
 * side by side. Miner, rock and pots are icons over a shadow or a disc, and the cards show their
 * number as gems. Pots and cards are named by their place in a table, counted from 1.
 */
const TILE = { w: 44, h: 46 } as const;

// ---- rails -------------------------------------------------------------------------------------------------------------

const wood = (x: number, y: number, w: number, h: number): string =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="2" fill="#8a5a30"/>`;
const iron = (x: number, y: number, w: number, h: number): string =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="#d8b878"/>`;

/**
 * The bars run the full 46 of the height, so a track goes on without a gap in the tile below. They
 * are painted after the sleepers and lie on top.
 */
const upright = [3, 18, 33].map((y) => wood(8, y, 28, 8)).join('') + iron(13, 0, 4, 46) + iron(27, 0, 4, 46);
/**
 * A sleeper is kept whole if it touches the stretch, not cut at its ends. For 0 to 14 only the one
 * at 3 passes, for 30 to 44 only the one at 31. These stretches end 1 inside the upright's outer
 * bars, which start at 13 and end at 31, so a branch joins without a gap.
 */
const level = (from: number, to: number): string =>
  [3, 17, 31]
    .filter((x) => x + 8 > from && x < to)
    .map((x) => wood(x, 9, 8, 28))
    .join('') +
  iron(from, 14, to - from, 4) +
  iron(from, 28, to - from, 4);

/**
 * The parts are joined before they are raised, so crossing rails get their relief as one drawing.
 */
const track = (...parts: string[]): Picture => ({
  ...TILE,
  svg: raised(parts.join(''), { edge: 0.6, height: 1.6, shine: 0.3 }),
});

/** By kind of tile: across, down, and where a way leaves to the left or to the right. */
const TRACKS: Pictures = {
  track1: track(level(0, 44)),
  track2: track(upright),
  track4: track(level(0, 14), upright),
  track5: track(level(30, 44), upright),
};

// ---- the miner, rocks and pots -------------------------------------------------------------------------------------------

const ROLE = 76;
const role = (flip: boolean): Picture => ({
  w: ROLE,
  h: ROLE,
  svg: [
    blurred(`<ellipse cx="38" cy="68" rx="24" ry="6" fill="#000" opacity="0.6"/>`, 3),
    icon('miner', 'gold', { x: 4, y: 2, size: 68, flip }),
  ].join(''),
});

const ROCK = { w: 84, h: 66 } as const;
/**
 * The icon's square is larger than the room for it: it begins 8 above the picture and ends at 68,
 * 2 below its edge.
 */
const rock: Picture = {
  ...ROCK,
  svg: [
    blurred(`<ellipse cx="42" cy="58" rx="36" ry="6" fill="#000" opacity="0.6"/>`, 3),
    icon('stone-pile', 'stone', { x: 4, y: -8, size: 76 }),
  ].join(''),
};

const POT = { w: 88, h: 88 } as const;
/** What glows in each: the better, the rarer. */
const POTS: readonly (readonly [sign: string, material: Material])[] = [
  ['gold-nuggets', 'bronze'],
  ['crystal-growth', 'jade'],
  ['gems', 'purple'],
  ['open-treasure-chest', 'gold'],
];
/**
 * Only the pot whose sign is gold has a golden rim; the others get bronze.
 */
const pot = ([sign, material]: (typeof POTS)[number]): Picture => ({
  ...POT,
  svg:
    lacquer(disc(POT.w), 'ink', { metal: material === 'gold' ? 'gold' : 'bronze', rim: 5 }) +
    icon(sign, material, { x: 16, y: 16, size: 56 }),
});

// ---- cards -----------------------------------------------------------------------------------------------------------------

const CARD = { w: 190, h: 250 } as const;
/** As many as the card says, like on dice. */
const SPOTS: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [[1, 1.5]],
  [
    [1, 0.5],
    [1, 2.5],
  ],
  [
    [1, 0.3],
    [1, 1.5],
    [1, 2.7],
  ],
  [
    [0.4, 0.6],
    [1.6, 0.6],
    [0.4, 2.4],
    [1.6, 2.4],
  ],
  [
    [0.4, 0.6],
    [1.6, 0.6],
    [1, 1.5],
    [0.4, 2.4],
    [1.6, 2.4],
  ],
  [
    [0.4, 0.3],
    [1.6, 0.3],
    [0.4, 1.5],
    [1.6, 1.5],
    [0.4, 2.7],
    [1.6, 2.7],
  ],
  [
    [0.4, 0.3],
    [1.6, 0.3],
    [1, 0.9],
    [0.4, 1.5],
    [1.6, 1.5],
    [0.4, 2.7],
    [1.6, 2.7],
  ],
  [
    [0.4, 0.3],
    [1.6, 0.3],
    [1, 0.9],
    [0.4, 1.5],
    [1.6, 1.5],
    [1, 2.1],
    [0.4, 2.7],
    [1.6, 2.7],
  ],
];
const GEM = 46;

/**
 * Spots are in steps of 48 across and 52 down, from the corner of a gem. The single spot [1, 1.5]
 * gives x 72 and y 102; with half a gem, 23, added, its middle is 95, 125, the middle of the card.
 * Cards from five upwards have red gems, lower ones blue.
 */
const card = (spots: (typeof SPOTS)[number]): Picture => ({
  ...CARD,
  svg:
    paper(round(CARD.w, CARD.h, 16), { metal: 'gold', smooth: true }) +
    spots
      .map(([x, y]) =>
        icon('emerald', spots.length > 4 ? 'red' : 'blue', { x: 24 + x * 48, y: 24 + y * 52, size: GEM }),
      )
      .join(''),
});

const cardBack: Picture = {
  ...CARD,
  svg:
    `<path d="${round(CARD.w, CARD.h, 16)(3)}" fill="${DARK}"/>` +
    lacquer(round(CARD.w, CARD.h, 16), 'blue', { metal: 'gold', rim: 7 }) +
    icon('war-pick', 'gold', { x: 35, y: 65, size: 120 }),
};

/**
 * The place in SPOTS must match the number of gems in the row, as card1 to card8 are named by
 * place alone.
 */
export const pictures: Pictures = {
  ...TRACKS,
  role0: role(true),
  role1: role(false),
  rock,
  ...Object.fromEntries(POTS.map((look, i) => [`pot${i + 1}`, pot(look)])),
  ...Object.fromEntries(SPOTS.map((spots, i) => [`card${i + 1}`, card(spots)])),
  cardBack,
};
