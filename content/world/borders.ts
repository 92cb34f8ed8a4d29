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

/** By their bit, as the rows name them. */
const EDGES: readonly (readonly [bit: number, from: Spot, to: Spot])[] = [
  [8, LEFT, TOP],
  [4, TOP, RIGHT],
  [2, LEFT, BOTTOM],
  [1, BOTTOM, RIGHT],
];
const CORNERS: readonly (readonly [bit: number, at: Spot])[] = [
  [8, TOP],
  [4, RIGHT],
  [2, BOTTOM],
  [1, LEFT],
];

/** The player's own alliance, and others. */
const COLORS = { 100: '#ffd54a', 200: '#ff6a52' } as const;

/** Inwards by a share of the way to the tile's middle. */
const inwards = ([x, y]: Spot, share: number): string =>
  `${x + (W / 2 - x) * share},${y + (H / 2 - y) * share}`;

const edge = (from: Spot, to: Spot, color: string): string =>
  `<polygon points="${inwards(from, 0)} ${inwards(to, 0)} ${inwards(to, 0.42)} ${inwards(from, 0.42)}" fill="${color}" opacity="0.34"/>
  <polygon points="${inwards(from, 0)} ${inwards(to, 0)} ${inwards(to, 0.13)} ${inwards(from, 0.13)}" fill="${color}" opacity="0.95"/>`;

const dot = (at: Spot, color: string): string => {
  const [x = 0, y = 0] = inwards(at, 0.05).split(',').map(Number);
  return `<ellipse cx="${x}" cy="${y}" rx="5" ry="2.6" fill="${color}" opacity="0.95"/>`;
};

function piece(sides: number, corners: number, color: string) {
  const lines = EDGES.flatMap(([bit, from, to]) => (sides & bit ? [edge(from, to, color)] : []));
  const dots = CORNERS.flatMap(([bit, at]) => (corners & bit ? [dot(at, color)] : []));
  return { w: W, h: H, svg: [...lines, ...dots].join('') };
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
