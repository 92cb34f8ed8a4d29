// Where the gallery hangs its pieces: one beside the other, with a word below each, under headings.
import { Component, Drawing, type KitObject, TextView } from '#kit/index';

const EDGE = 16;
const GAP = 16;
const WORD = 18;
const GROUNDS = { night: 0x1b2836, paper: 0xecd9b2 };

export class Board extends Component {
  private left = EDGE;
  private top = EDGE;
  private low = 0;

  constructor(
    private readonly ground: keyof typeof GROUNDS = 'night',
    /** What happens once the board hangs. */
    readonly onShown: () => void = () => {},
  ) {
    super();
    this.setSize(750, 1334);
    const back = new Drawing({ shape: 'rect', fill: GROUNDS[ground] });
    back.setSize(750, 3000);
    this.addChild(back);
  }

  heading(text: string): this {
    this.newLine();
    const label = this.word(text, 22, 700);
    label.bold = true;
    label.setXY(EDGE, this.top);
    this.top += 36;
    return this;
  }

  /** `room` keeps place below for what stands outside of the view, such as names. */
  add(view: KitObject, word = '', room = 0): this {
    if (this.left + view.width > 750 - EDGE && this.left > EDGE) this.newLine();
    this.addChild(view).setXY(this.left, this.top);
    const low = this.top + view.height * view.scaleY + room;
    if (word) this.word(word, WORD, Math.max(60, view.width * view.scaleX)).setXY(this.left, low + 4);
    this.low = Math.max(this.low, low + (word ? 26 : 0));
    this.left += view.width * view.scaleX + GAP;
    return this;
  }

  newLine(): this {
    if (this.left > EDGE) this.top = this.low + GAP;
    this.left = EDGE;
    return this;
  }

  private word(text: string, size: number, width: number): TextView {
    const label = new TextView({
      size,
      color: this.ground === 'night' ? 0xa9b4c2 : 0x5b3a22,
      autoSize: 'shrink',
    });
    label.setSize(width, size * 1.4);
    label.text = text;
    return this.addChild(label);
  }
}
