// Where both armies stand on the battle map, and how their squads move at the charge.
import { ArmType } from '#protocol/records/battle';

export type Offset = readonly [x: number, y: number];

export const enum Side {
  /** The defender, in the upper part of the map. */
  Up = 1,
  /** The attacker, that is the player, in the lower part. */
  Down = 2,
}

export const FRONT_ROW = 3;
/** Which slot stands before each of the back row. */
export const IN_FRONT_OF: Readonly<Record<number, number>> = { 3: 1, 4: 0, 5: 2 };
export const MOST_SQUADS = 6;
export const MOST_SOLDIERS = 20;

/** Leaders of the squads by slot: three in front, three behind them. */
export const SLOTS: Readonly<Record<Side, readonly Offset[]>> = {
  [Side.Up]: [
    [614, 576],
    [416, 498],
    [812, 654],
    [523, 333],
    [721, 411],
    [919, 489],
  ],
  [Side.Down]: [
    [388, 939],
    [190, 861],
    [586, 1017],
    [86, 1025],
    [284, 1103],
    [482, 1180],
  ],
};

interface Moves {
  /** To where the squad gathers before it charges. */
  gather: Offset;
  charge: Offset;
  /** What the back row adds to its gathering. */
  advance: Offset;
}

export const MOVES: Readonly<Record<Side, Moves>> = {
  [Side.Up]: { gather: [-35, 59], charge: [-78, 122.5], advance: [-107, 165] },
  [Side.Down]: { gather: [35, -59], charge: [78, -122.5], advance: [107, -165] },
};

const GAP = 40;
const radians = (degrees: number): number => (degrees * Math.PI) / 180;
const BACK: Offset = [-Math.cos(radians(58)) * GAP, Math.sin(radians(58)) * GAP];
const ASIDE: Offset = [Math.cos(radians(20)) * GAP, Math.sin(radians(20)) * GAP];

/** The leader and, fanned out behind him, four rows of five soldiers, each from its middle outwards. */
const FAN: readonly Offset[] = [
  [0, 0],
  ...[1, 2, 3, 4].flatMap((row) =>
    [0, -1, 1, -2, 2].map(
      (place): Offset => [BACK[0] * row + ASIDE[0] * place, BACK[1] * row + ASIDE[1] * place],
    ),
  ),
];

/** A soldier's place beside his leader. */
export function fanOffset(side: Side, place: number): Offset {
  const [x, y] = FAN[place] ?? [0, 0];
  return side === Side.Down ? [x, y] : [-x, -y];
}

/** Slots of the enemy in which a squad looks for its opponent, in this order. */
export function getAtkFormation(slot: number): readonly number[] {
  const column = slot % 3;
  return slot >= 0 && slot < 9 ? [column, column + 3, column + 6] : [];
}

export const isMelee = (kind: ArmType): boolean => kind === ArmType.Infantry || kind === ArmType.Cavalry;

// ---- ids: side, squad and place in one number ------------------------------------------------------------------------

export const getObjId = (side: Side, squad: number, place: number): number =>
  10_000 * side + 100 * squad + place;
export const getFDir = (id: number): Side => Math.floor(id / 10_000);
export const getFIdx = (id: number): number => Math.floor((id % 10_000) / 100);
export const getIdx = (id: number): number => id % 100;
