// Ends a text that is longer than its place with "…".
import type { Line, MeasureWidth } from './breakLines';
import { heightOf } from './placeRuns';

/**
 * Drops lines from the end until the rest fits the height, then shortens the last one left to make
 * room for the "…". Texts that fit come back as the same array.
 */
interface Place {
  width: number;
  height: number;
  lineSpacing: number;
}

const MORE = '…';

/** One line always stays. */
export function cutLines(lines: readonly Line[], place: Place, measure: MeasureWidth): readonly Line[] {
  let count = lines.length;
  while (count > 1 && heightOf(lines.slice(0, count), place.lineSpacing) > place.height) count--;
  const last = lines[count - 1];
  return last && count < lines.length
    ? [...lines.slice(0, count - 1), ended(last, place.width, measure)]
    : lines;
}

function ended(line: Line, width: number, measure: MeasureWidth): Line {
  const runs = [...line.runs];
  let run = runs.pop();
  // Room for the last run and the mark: in a width of 200, a line of 190 ending in a run of 50
  // leaves 60.
  let room = width - line.width + (run?.width ?? 0);
  while (run) {
    const letters = [...run.text.trimEnd()];
    const { style } = run;
    while (letters.length > 0 && measure(letters.join('') + MORE, style) > room) letters.pop();
    // When no letter fits beside the mark, it moves into the run before, whose width is added to
    // the room. In the first run it stands alone, even if too wide.
    const before = letters.length === 0 ? runs.pop() : undefined;
    if (!before) {
      const text = letters.join('') + MORE;
      const end = { text, style, width: measure(text, style) };
      return { ...line, runs: [...runs, end], width: width - room + end.width };
    }
    room += before.width;
    run = before;
  }
  return line;
}
