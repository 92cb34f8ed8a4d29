// Lays runs of text out into lines. Pure: measuring comes from outside.
import type { TextRun } from './TextRun';

export interface Line {
  width: number;
  height: number;
  /** In 16-bit units; a hard break counts as one. */
  length: number;
  /** Ends where the text says so, not where the room ends. */
  endsHard: boolean;
  /** A word was too long for the line and goes on in the next. */
  splitsWord: boolean;
  runs: LineRun[];
}

export interface LineRun {
  text: string;
  width: number;
  style: TextRun;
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

export type MeasureWidth = (text: string, style: TextRun) => number;

const HARD_BREAK = /\r\n|\r|\n/;
/** No line breaks at a space that holds words together. */
const GAP = '[^\\S\u00a0]';
const SPACE = new RegExp(`^${GAP}$`);

// Chinese and Japanese break between any two characters, but no line begins with a closing mark or ends with an opening one.
const ANYWHERE = '\\u3000-\\u30ff\\u3400-\\u9fff\\uf900-\\ufaff\\uff00-\\uffef';
const OPENING = '“‘（「『【〈《〔';
const CLOSING = '”’、。，．！？：；）」』】〉》〕…ー々っゃゅょッャュョ';
const LETTER = `[${OPENING}]*[${ANYWHERE}][${CLOSING}]*`;
const WORD = `(?:(?!${GAP})[^${ANYWHERE}])+[${CLOSING}]*`;
/** With what it counts: "8時". */
const NUMBER = `[${OPENING}]*\\d+${LETTER}`;
const WORDS = new RegExp(`${GAP}|${NUMBER}|[${OPENING}]+${WORD}|${LETTER}|${WORD}`, 'g');
const IS_LETTER = new RegExp(`^${LETTER}$`);

/** Pixels; spares measuring the rest of a long text anew for each line. */
const NARROWEST_LETTER = 2;

const newLine = (): Line => ({
  width: 0,
  height: 0,
  length: 0,
  endsHard: false,
  splitsWord: false,
  runs: [],
});

export function breakLines(runs: readonly TextRun[], rules: LineRules, measure: MeasureWidth): Line[] {
  const limit = rules.width ?? Infinity;
  let line = newLine();
  const lines = [line];
  if (limit <= 0) return lines;

  const nextLine = (): void => {
    line = newLine();
    lines.push(line);
  };
  const add = (text: string, style: TextRun, width: number): void => {
    line.runs.push({ text, width, style });
    line.width += width;
    line.length += text.length;
  };
  const addPiece = (piece: string, style: TextRun): void => {
    for (let rest = piece; ; nextLine()) {
      line.height = Math.max(line.height, style.size ?? rules.size);
      if (!rest) return;
      const width = widthOf(rest, style, limit, measure);
      if (line.width + width <= limit) {
        add(rest, style, width);
        return;
      }
      const isEmpty = line.width === 0;
      const whole = take(rest, style, limit - line.width, rules, measure);
      line.splitsWord = !whole && isEmpty;
      const taken = line.splitsWord ? takeCharacters(rest, style, limit, measure) : whole;
      if (taken) add(taken, style, measure(taken, style));
      rest = rest.slice(taken.length);
      if (taken || !rules.rightToLeft) rest = rest.replace(/^ +/, '');
      if (!rest) return;
    }
  };

  for (const style of runs) {
    const pieces = style.text.split(HARD_BREAK);
    for (let i = 0; i < pieces.length; i++) {
      if (i > 0) {
        line.endsHard = true;
        line.length++;
        nextLine();
      }
      addPiece(pieces[i] as string, style);
    }
  }
  return lines;
}

/** Infinity for what is too long anyway. */
const widthOf = (text: string, style: TextRun, room: number, measure: MeasureWidth): number =>
  text.length * NARROWEST_LETTER > room ? Infinity : measure(text, style);

/** As many whole words of a piece as go onto the line. */
function take(
  text: string,
  style: TextRun,
  room: number,
  { wordWrap, rightToLeft }: LineRules,
  measure: MeasureWidth,
): string {
  let taken = 0;
  let width = 0;
  let beforeSpace = 0;
  let last = { unit: '', width: 0 };
  for (const [unit] of text.matchAll(wordWrap ? WORDS : /./gsu)) {
    const wide = widthOf(unit, style, room, measure);
    width += wide;
    if (width > room) {
      if (rightToLeft && beforeSpace > 0) return text.slice(0, beforeSpace);
      // A single letter on the last line looks lost: what stands before it comes along.
      const isLost = wordWrap && taken + unit.length === text.length && IS_LETTER.test(unit);
      const hasCompany = last.unit.length < taken && !SPACE.test(last.unit) && last.width + wide <= room;
      const line = text.slice(0, isLost && hasCompany ? taken - last.unit.length : taken);
      // White space at the end would push centred lines aside.
      return rightToLeft ? line : line.trimEnd() || line;
    }
    if (taken > 0 && SPACE.test(unit)) beforeSpace = taken;
    taken += unit.length;
    last = { unit, width: wide };
  }
  return text;
}

/** A word wider than the whole line is cut; one character always goes. */
function takeCharacters(word: string, style: TextRun, room: number, measure: MeasureWidth): string {
  let taken = '';
  for (const character of word) {
    if (taken && measure(taken + character, style) > room) break;
    taken += character;
  }
  return taken;
}
