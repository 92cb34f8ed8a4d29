// Lays runs of text out into lines. Pure: measuring comes from outside.
import type { TextRun } from './TextRun';

export interface Line {
  width: number;
  height: number;
  runs: { text: string; width: number; style: TextRun }[];
}

export interface LineRules {
  /** Lines are broken to fit; without it only hard breaks count. */
  width?: number;
  /** Breaks between words, else between characters. */
  wordWrap: boolean;
  /** Keeps words together by going back to the last white space. */
  rightToLeft: boolean;
  /** Size of runs without one. */
  size: number;
}

export type Measure = (text: string, style: TextRun) => number;

const HARD_BREAK = /\r\n|\r|\n/;
/** White space, single characters of scripts without spaces, and words. */
const WORDS = /\s|[\u3000-\u30ff\u3400-\u9fff\uff00-\uffef]|[^\s\u3000-\u30ff\u3400-\u9fff\uff00-\uffef]+/gu;
const SPACE = /^\s$/;

const unitsOf = (text: string, byWords: boolean): string[] =>
  byWords ? (text.match(WORDS) ?? []) : [...text];

export function breakLines(runs: readonly TextRun[], rules: LineRules, measure: Measure): Line[] {
  const lines: Line[] = [{ width: 0, height: 0, runs: [] }];
  const last = (): Line => lines.at(-1) as Line;
  const newLine = (): void => void lines.push({ width: 0, height: 0, runs: [] });
  const add = (text: string, style: TextRun, width: number): void => {
    const line = last();
    line.runs.push({ text, width, style });
    line.width += width;
  };
  const limit = rules.width ?? Infinity;
  if (limit <= 0) return lines;

  for (const style of runs) {
    const pieces = style.text.split(HARD_BREAK);
    pieces.forEach((piece, index) => {
      if (index > 0) newLine();
      let rest = piece;
      for (;;) {
        const line = last();
        line.height = Math.max(line.height, style.size ?? rules.size);
        if (!rest) return;
        const width = measure(rest, style);
        if (line.width + width <= limit) {
          add(rest, style, width);
          return;
        }
        const taken = take(rest, style, limit - line.width, line.width > 0, rules, measure);
        if (taken) add(taken, style, measure(taken, style));
        rest = rest.slice(taken.length).replace(/^ +/, '');
        if (!rest) return;
        newLine();
      }
    });
  }
  return lines;
}

/** As much of a piece as goes onto the line. */
function take(
  text: string,
  style: TextRun,
  room: number,
  behindText: boolean,
  rules: LineRules,
  measure: Measure,
): string {
  let taken = '';
  let width = 0;
  let beforeSpace = 0;
  for (const unit of unitsOf(text, rules.wordWrap)) {
    width += measure(unit, style);
    if (width > room) {
      if (rules.rightToLeft && beforeSpace > 0) return taken.slice(0, beforeSpace);
      if (taken || behindText) return taken;
      return takeCharacters(unit, style, room, measure);
    }
    if (SPACE.test(unit) && taken) beforeSpace = taken.length;
    taken += unit;
  }
  return taken;
}

/** A word wider than the whole line is cut; one character always goes. */
function takeCharacters(word: string, style: TextRun, room: number, measure: Measure): string {
  let taken = '';
  for (const character of word) {
    if (taken && measure(taken + character, style) > room) break;
    taken += character;
  }
  return taken;
}
