// The border of an alliance's land: one picture for each way in which a tile can lie at its edge.
import { AT_CORNERS, SIDES } from '../../src/map/data/borderPieces';
import type { Pictures } from '../art/Picture';
import { WORLD } from './terrain';

const [W, H] = [WORLD.tileWidth, WORLD.tileHeight];
type Spot = readonly [x: number, y: number];
const [TOP, RIGHT, BOTTOM, LEFT]: readonly [Spot, Spot, Spot, Spot] = [
  [W / 2, 0],
  [W, H / 2],
  [W / 2, H],
  [0, H / 2],
];

/** By their bit, as the rows name them, and the way inwards: along the tile's other sides. */
const EDGES: readonly (readonly [bit: number, from: Spot, to: Spot, inwards: Spot])[] = [
  [8, LEFT, TOP, [1, 1]],
  [4, TOP, RIGHT, [-1, 1]],
  [2, LEFT, BOTTOM, [1, -1]],
  [1, BOTTOM, RIGHT, [-1, -1]],
];
const CORNERS: readonly (readonly [bit: number, at: Spot, left: Spot, right: Spot])[] = [
  [8, TOP, [-1, 1], [1, 1]],
  [4, RIGHT, [-1, -1], [-1, 1]],
  [2, BOTTOM, [-1, -1], [1, -1]],
  [1, LEFT, [1, -1], [1, 1]],
];

/** The player's own alliance, and others. */
const COLORS = { 100: '#ffd54a', 200: '#ff6a52' } as const;

/** The line and its glow on the ground: shares of a tile, and how much of the colour they have. */
const BANDS: readonly (readonly [deep: number, opacity: number])[] = [
  [0.42, 0.12],
  [0.3, 0.16],
  [0.2, 0.2],
  [0.09, 0.9],
];

const shape = (...spots: Spot[]): string => `<polygon points="${spots.join(' ')}"/>`;

const go = ([x, y]: Spot, [across, down]: Spot, share: number): Spot => [
  x + (across * share * W) / 2,
  y + (down * share * H) / 2,
];

/** It ends along the tile's sides: bands of neighbours meet without a gap. */
function band(sides: number, corners: number, deep: number): string {
  const edges = EDGES.map(([bit, from, to, inwards]) =>
    sides & bit ? shape(from, to, go(to, inwards, deep), go(from, inwards, deep)) : '',
  );
  const tips = CORNERS.map(([bit, at, left, right]) =>
    corners & bit
      ? shape(at, go(at, left, deep), go(go(at, left, deep), right, deep), go(at, right, deep))
      : '',
  );
  return [...edges, ...tips].join('');
}

function piece(sides: number, corners: number, color: string) {
  const bands = BANDS.map(
    ([deep, opacity]) => `<g fill="${color}" opacity="${opacity}">${band(sides, corners, deep)}</g>`,
  );
  return { w: W, h: H, svg: bands.join('') };
}

/** Pieces with the sides and corners that they show. */
const pieces = new Map<number, readonly [sides: number, corners: number]>([
  ...SIDES.map((id, sides) => [id, [sides, 0]] as const),
  ...Object.entries(AT_CORNERS).flatMap(([sides, byCorners]) =>
    Object.entries(byCorners).map(([corners, id]) => [id, [Number(sides), Number(corners)]] as const),
  ),
]);
pieces.delete(0);

export const borders: Pictures = Object.fromEntries(
  Object.entries(COLORS).flatMap(([owner, color]) =>
    [...pieces].map(([id, [sides, corners]]) => [
      `recBox_${Number(owner) + id}`,
      piece(sides, corners, color),
    ]),
  ),
);
