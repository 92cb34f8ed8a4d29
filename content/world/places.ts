// Where things stand in the world: a loose grid of places, each for a city, a camp, a field or a town. The further from
// the middle, the stronger the bandits and the richer the fields.
import { LEVELS } from '../city/buildings';
import { noise, random } from '../scene/render/noise';
import { FIELD_LEVELS } from './tables';
import { isBareGround, isOpenGround, WORLD } from './terrain';

/** Tiles that a place has for itself. */
const ROOM = { columns: 3, rows: 7 } as const;
const CENTRE = { x: WORLD.width / 2, y: WORLD.height / 2 } as const;
const CAPITAL_SIZE = 16;
const BASTION_SIZE = 4;
/** Tries to find open ground in a place. */
const TRIES = 6;

export interface Place {
  x: number;
  y: number;
  /** From 1. */
  level: number;
  /** Always the same between 0 and 1. */
  pick: number;
}

/** As the eye measures: rows are a quarter as high as columns are wide. */
const lengthOf = (columns: number, rows: number): number => Math.hypot(columns, rows / 4);
type Spot = Pick<Place, 'x' | 'y'>;
export const distanceTo = (from: Spot, { x, y }: Spot): number => lengthOf(x - from.x, y - from.y);
const distance = (x: number, y: number): number => distanceTo(CENTRE, { x, y });
const FARTHEST = distance(0, 0);

function findGround(column: number, row: number, size: number): [x: number, y: number] | null {
  for (let i = 0; i < TRIES; i++) {
    const x = column * ROOM.columns + Math.floor(random(column + i, row) * (ROOM.columns - 1)) + 1;
    const y = row * ROOM.rows + Math.floor(random(column, row + i * 7) * (ROOM.rows - 3)) + 3;
    if (isOpenGround(x, y, size)) return [x, y];
  }
  return null;
}

/** Share of the places near the middle that are for cities, and of all that stay empty. */
const CITIES = 0.4;
const EMPTY = 0.12;
const TOWNS = 0.006;
/** Widths of a tile between two towns. */
const APART = 6;

/** Open ground nearest to the middle of the world. */
function findCentre(size: number): [x: number, y: number] {
  const { x: middle, y: row } = CENTRE;
  const tiles = Array.from({ length: 60 * 160 }, (_, i): [number, number] => [
    middle - 30 + (i % 60),
    row - 80 + Math.floor(i / 60),
  ]);
  const near = tiles.sort((a, b) => distance(...a) - distance(...b));
  return near.find(([x, y]) => isOpenGround(x, y, size)) ?? [middle, row];
}

/** The emperor's city, with open land around for its towers. */
const [capitalX, capitalY] = findCentre(CAPITAL_SIZE);
export const capital = { x: capitalX, y: capitalY };
const GROUNDS = { columns: 7, rows: 16 };

/** Where its towers should stand, and how far from there they may. */
const CORNERS = [
  [0, -15],
  [-6, -3],
  [6, -3],
  [0, 9],
] as const;
const ASIDE = [0, 1, -1, 2, -2, 3, -3];
export const bastions = CORNERS.flatMap(([dx, dy]) => {
  const near = ASIDE.flatMap((down) =>
    ASIDE.map((across) => ({ x: capitalX + dx + across, y: capitalY + dy + down })),
  );
  return near.find(({ x, y }) => isBareGround(x, y, BASTION_SIZE)) ?? [];
});
const isImperial = (x: number, y: number): boolean =>
  Math.abs(x - capitalX) <= GROUNDS.columns && Math.abs(y - capitalY) <= GROUNDS.rows;

const homes: Place[] = [];
const wilds: Place[] = [];
const towns: Place[] = [];

const hasTownNear = (x: number, y: number): boolean =>
  towns.some((town) => lengthOf(town.x - x, town.y - y) < APART);

for (let row = 0; row < WORLD.height / ROOM.rows - 1; row++) {
  for (let column = 0; column < WORLD.width / ROOM.columns - 1; column++) {
    const pick = random(column + 101, row + 57);
    if (pick < EMPTY) continue;
    const isTown = pick > 1 - TOWNS && !hasTownNear(column * ROOM.columns, row * ROOM.rows);
    const far = distance(column * ROOM.columns, row * ROOM.rows) / FARTHEST;
    const isHome = !isTown && random(column + 13, row + 201) < CITIES * (1 - far);
    const ground = findGround(column, row, isTown ? 9 : isHome ? 4 : 1);
    if (!ground || isImperial(...ground)) continue;
    const [x, y] = ground;
    // Newcomers begin in the middle: most of what is around them is of the first level.
    const level = Math.floor(far * LEVELS * 1.2 + noise(column / 2, row / 2) * 1.6 + 0.2);
    const place = { x, y, level: Math.max(1, Math.min(LEVELS, level)), pick: random(column + 77, row + 5) };
    (isTown ? towns : isHome ? homes : wilds).push(place);
  }
}

homes.sort((a, b) => distance(a.x, a.y) - distance(b.x, b.y));

/** Places for cities, from the middle outwards. */
export { homes, towns, wilds };
export const fieldLevel = ({ level }: Place): number => Math.min(FIELD_LEVELS, level);
