// Which pictures stand in the city, by their number in the table of pictures.
import { type Kind, levelsOf, rowOf } from './buildings';

/** Ruins by how much they cover; the settings name them. */
export const RUINS = { 99001: 1, 99002: 4, 99003: 9, 99004: 16 };

/** Other looks of the main city. */
export const CASTLES = [9101, 9102];

/** Kinds of mist, so that neighbours differ. */
export const MISTS = 3;

export const lookOf = ({ type, looks }: Kind, level: number): number =>
  rowOf(type, looks?.[level - 1] ?? level);

/** All that a kind of building has on its way up. */
export const looksOf = (kind: Kind): number[] => [
  ...new Set(Array.from({ length: levelsOf(kind) }, (_, i) => lookOf(kind, i + 1))),
];
