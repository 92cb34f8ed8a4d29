// What a step of research needs, in both windows that take one: a line for each thing.
import { column, type Look, type PagesPiece, type Part, type Piece } from '../form';

/** Lines in use; the highest level has a page of its own. */
export const LINES = 6;
export const HIGHEST = 8;

export const from = (first: number): number[] =>
  Array.from({ length: LINES + 1 - first }, (_, i) => first + i);

export const needs = (count: PagesPiece, lines: Piece<Look>[]): Part =>
  column({ gap: 6 }, ...lines.map((line, i): Part => line({ h: 64, show: count(...from(i + 1)) })));
