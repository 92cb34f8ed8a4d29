// Sets out what a card says just now: a line without anything to say takes no room, and the buttons follow the last
// line, two in a row. The card is as high as they need.
import { App } from '#core/hub/App';
import { type Component, type KitObject, TextView } from '#kit/index';

/** Parts beside each other. */
export type Line = readonly KitObject[];

const BUTTON = { width: 182, height: 66 } as const;
const GAP = 8;
/** Below the last button or line: the frame's edge, and the room around it. */
const FOOT = 86;

/** Of a line that is nothing but a text: as many rows as that takes. */
function heightOf({ parts, height }: { parts: Line; height: number }): number {
  const [text] = parts;
  return parts.length === 1 && text instanceof TextView ? text.writtenHeight + GAP : height;
}

const says = (part: KitObject): boolean =>
  part.isShown && !(part instanceof TextView && String(part.text) === '');

export class CardFlow {
  private readonly lines: { parts: Line; tops: number[]; height: number }[];
  private readonly start: number;

  /** As they were laid out: lines below each other, then all buttons at one place. */
  constructor(
    private readonly card: Component,
    lines: readonly Line[],
    private readonly buttons: readonly KitObject[],
  ) {
    const buttonsAt = buttons[0]?.y ?? card.height - FOOT;
    const starts = lines.map((parts) => Math.min(...parts.map(({ y }) => y)));
    this.start = starts[0] ?? buttonsAt;
    this.lines = lines.map((parts, i) => ({
      parts,
      tops: parts.map(({ y }) => y - (starts[i] ?? 0)),
      height: (starts[i + 1] ?? buttonsAt) - (starts[i] ?? 0),
    }));
  }

  settle(): void {
    let y = this.start;
    for (const line of this.lines) {
      const { parts, tops } = line;
      if (!parts.some(says)) continue;
      for (const [i, part] of parts.entries()) part.y = y + (tops[i] ?? 0);
      y += heightOf(line);
    }
    this.card.height = this.place(y) + FOOT;
  }

  /** Tells where they end. */
  private place(top: number): number {
    const shown = this.buttons.filter(({ isShown }) => isShown);
    const { width } = this.card;
    const columns = [width / 2 - GAP / 2 - BUTTON.width, width / 2 + GAP / 2];
    if (App.isRTFModel) columns.reverse();
    for (const [i, button] of shown.entries()) {
      const isAlone = i === shown.length - 1 && i % 2 === 0;
      button.x = isAlone ? (width - BUTTON.width) / 2 : (columns[i % 2] ?? 0);
      button.y = top + Math.floor(i / 2) * (BUTTON.height + GAP);
    }
    return top + Math.ceil(shown.length / 2) * (BUTTON.height + GAP) - GAP;
  }
}
