// Reads `[color=#rrggbb]`, `[b]`, `[size=n]` and `[url=text]` with their end tags. Whatever isn't a known tag with an
// end, or an end without a beginning, is text.
import type { TextRun } from './TextRun';

const TAG = /\[(\/?)(b|color|size|url)(?:=([^\]]*))?\]/gi;
const COLOUR = /^#[0-9a-f]{6}$/i;
/** Breaks a tag without being seen. */
const NOTHING = '\u200b';

type Look = Omit<TextRun, 'text'>;

interface Tag {
  at: number;
  length: number;
  name: string;
  look: Look | null;
  /** The tag at the other end. */
  partner: Tag | null;
}

function lookOf(name: string, value: string | undefined, links: boolean): Look | null {
  if (name === 'b') return value === undefined ? { bold: true } : null;
  if (name === 'color')
    return value && COLOUR.test(value) ? { color: Number.parseInt(value.slice(1), 16) } : null;
  if (name === 'size') return value && /^\d{1,3}$/.test(value) ? { size: Number(value) } : null;
  return links && value !== undefined ? { link: value } : null;
}

/** Finds the tags that have both ends. */
function pairedTags(text: string, links: boolean): Tag[] {
  const open: Tag[] = [];
  const paired: Tag[] = [];
  for (const match of text.matchAll(TAG)) {
    const [whole, end, tagName = '', value] = match;
    const tag: Tag = {
      at: match.index,
      length: whole.length,
      name: tagName.toLowerCase(),
      look: null,
      partner: null,
    };
    if (!end) {
      tag.look = lookOf(tag.name, value, links);
      if (tag.look) open.push(tag);
      continue;
    }
    const place = open.findLastIndex((other) => other.name === tag.name);
    if (place < 0) continue;
    tag.partner = open[place] as Tag;
    tag.partner.partner = tag;
    // Tags opened inside and not closed before this end are text.
    open.length = place;
    paired.push(tag.partner, tag);
  }
  return paired.sort((a, b) => a.at - b.at);
}

export function readMarkup(text: string, links = false): TextRun[] {
  const runs: TextRun[] = [];
  const looks: Look[] = [{}];
  let from = 0;
  const add = (to: number): void => {
    if (to > from) runs.push({ ...looks.at(-1), text: text.slice(from, to) });
  };
  for (const { at, length, look } of pairedTags(text, links)) {
    add(at);
    from = at + length;
    if (look) looks.push({ ...looks.at(-1), ...look });
    else looks.pop();
  }
  add(text.length);
  return runs;
}

/** Disarms text of other players for fields that read markup: it shows as it was written. */
export const escapeMarkup = (text: string): string => text.replaceAll('[', `[${NOTHING}`);
