// Cuts text into the pieces that are drawn and kept by themselves: words, digits, and Chinese or Japanese characters. So a
// ticking number draws nothing new, and a word is drawn once for all texts that hold it.

/** Scripts that run from right to left order their words among themselves. */
const RIGHT_TO_LEFT = /[\u0590-\u08ff\u200f\ufb1d-\ufdff\ufe70-\ufeff]/;
/** Numbers and times run from left to right in every language. */
const NUMBER = /^\d+([:.,]\d+)*$/;
const SINGLE = '0-9\\u3000-\\u30ff\\u3400-\\u9fff\\uf900-\\ufaff\\uff00-\\uffef';
/** Marks stay with what they mark. */
const PIECES = new RegExp(`\\s+|[${SINGLE}]\\p{M}*|[^\\s${SINGLE}]+`, 'gu');

export function piecesOf(text: string, rightToLeft: boolean): readonly string[] {
  const staysWhole = rightToLeft ? !NUMBER.test(text) : RIGHT_TO_LEFT.test(text);
  return staysWhole ? [text] : (text.match(PIECES) ?? []);
}

/** Days or hours: "2026-12-24 – 2026-12-31", "08:00-10:00". */
const SPAN = /(?<=\d) –(?= \u200e?\d)|(?<=[:/]\d+)-(?=\d+[:/])/g;

/**
 * Right-to-left texts would show "+1%" as "1%+", and "×6" as "6×": a mark that nobody sees keeps the sign in front, the year
 * before the month, and stage 4-5 as it's called on the map. Where something lasts from a day or hour to another, the first is
 * read first, on the right.
 */
export const withSigns = (text: string): string =>
  text
    .replace(/(?<![\d.,%])[+\-−×¥$](?=\d)|(?<![\d.,-]|\d[:/])\d[\d.,]*-(?=\d)/g, '\u200e$&')
    .replace(SPAN, '$&\u200f');
