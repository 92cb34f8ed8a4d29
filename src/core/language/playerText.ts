// What other players have written, before it joins a line of ours: it can neither break the line, act as markup, take what
// fills our gaps, nor turn the direction in which the rest is read.
import { AFTools, escapeMarkup } from '#engine/index';

/** Marks that turn the direction of what follows. */
const TURNS = /[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;
const BREAKS = /<br>|[\r\n\u2028\u2029]+/g;
/** Parts a gap, "{0}", without being seen. */
const NOTHING = '\u200b';

export const onOneLine = (text: string): string => text.replace(TURNS, '').replace(BREAKS, ' ');

export const playerText = (text: string): string =>
  escapeMarkup(onOneLine(text)).replace(/\{(?=\d)/g, `{${NOTHING}`);

const LETTER = /\p{L}/u;
const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/;

/** Words that run the other way than ours keep their punctuation where it belongs, on each line into which they wrap. */
export function inItsDirection(sentence: string): string {
  const [letter] = LETTER.exec(sentence) ?? [];
  if (!letter) return sentence;
  const isRightToLeft = RIGHT_TO_LEFT.test(letter);
  if (isRightToLeft === AFTools.textRTL) return sentence;
  const mark = isRightToLeft ? '\u200f' : '\u200e';
  const inner = sentence.replace(/(\p{P})(?=\s)/gu, `$1${mark}`).replace(/(\s)(?=\p{P})/gu, `$1${mark}`);
  return mark + inner + mark;
}
