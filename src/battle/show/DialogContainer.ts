// A leader's speech bubble.
import { LMgr } from '#core/language/LMgr';
import { Bitmap, Container, Rectangle, resources, TextField, type Texture } from '#engine/index';
import type { Effect } from './Effect';

/** A JSON list of what comes to a soldier's mind. */
const LINES = 54401;
const SIZE = 20;
const COLOR = 0x522004;
const PAD = 16;
const HEIGHT = 44;
const WIDEST = 330;

/** Until these times the bubble grows from one size to the next, ms. */
const POP: readonly (readonly [until: number, size: number])[] = [
  [0, 0.1],
  [200, 1.03],
  [300, 1],
  [1300, 1],
  [1600, 0.1],
];

/** What comes to a leader's mind after he has heard something. */
export const anythingBut = (heard: string): string => {
  const lines = LMgr.list(LMgr.keyOf(LINES)).filter((line) => line !== heard);
  // An empty list gives index 0, where nothing is, so the answer is then an empty string.
  return lines[Math.floor(Math.random() * lines.length)] ?? '';
};

export class DialogContainer extends Container implements Effect {
  private elapsed = 0;

  static create(parent: Container, x: number, y: number, text: string): DialogContainer {
    const bubble = new DialogContainer(text);
    bubble.x = x;
    bubble.y = y;
    // The size that play() starts from; at full size the bubble would flash up before its first
    // frame.
    bubble.scaleX = bubble.scaleY = 0.1;
    parent.addChild(bubble);
    return bubble;
  }

  constructor(text: string) {
    super();
    const words = new TextField();
    words.size = SIZE;
    words.bold = true;
    words.color = COLOR;
    words.text = text;
    // Short words keep their own width, to which the box is fitted below; only longer ones are
    // wrapped.
    if (words.width > WIDEST) {
      words.wordWrap = true;
      words.width = WIDEST;
    }
    // Words 20 high get the least height, as 20 + 16 is less than 44; words 40 high get 56.
    const height = Math.max(HEIGHT, words.height + PAD);
    const box = new Bitmap(resources.get<Texture>('dialogBox_png'), new Rectangle(20, 20, 20, 4));
    box.width = words.width + 2 * PAD;
    box.height = height;
    box.x = -box.width / 2;
    // The box ends at y 0 and is centred on x 0, so the bubble grows and shrinks about its lower
    // middle.
    box.y = -height;
    const tail = new Bitmap(resources.get<Texture>('dialogBox_head_png'));
    tail.x = -13;
    tail.y = -6;
    words.x = -words.width / 2;
    words.y = -height + (height - words.height) / 2;
    for (const part of [box, tail, words]) this.addChild(part);
  }

  play(ms: number): boolean {
    this.elapsed += ms;
    // At 100 ms next is 1 and the size 0.1 + 0.93 * 100 / 200 = 0.565. From 1600 ms on findIndex
    // gives -1, and the effect is over.
    const next = POP.findIndex(([until]) => until > this.elapsed);
    if (next < 1) return false;
    const [from, small] = POP[next - 1]!;
    const [to, large] = POP[next]!;
    this.scaleX = this.scaleY = small + ((large - small) * (this.elapsed - from)) / (to - from);
    return true;
  }

  end(): void {
    this.removeFromParent();
  }
}
