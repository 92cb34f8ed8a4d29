// A line of text on a map, around its place: as wide as it may be and no wider, however long the text.
import { TextField } from '#engine/index';

const LOOK = { stroke: 4, strokeColor: 0x2b1d14, bold: true, align: 'center', cuts: true } as const;
/** Pixels below which letters aren't made smaller: then the text ends with "…". */
const SMALLEST = 18;
/** Wider than any text. */
const FREE = 2000;

export class Caption extends TextField {
  constructor(
    private readonly fullSize: number,
    private readonly top: number,
  ) {
    super();
    Object.assign(this, LOOK, { height: fullSize * 1.5 });
  }

  write(text: string, room: number): void {
    if (text === this.text && room === this.width) return;
    this.text = text;
    this.size = this.fullSize;
    this.width = FREE;
    const { textWidth } = this;
    if (textWidth > room) this.size = Math.max(SMALLEST, Math.floor((this.fullSize * room) / textWidth));
    this.width = room;
    this.x = -room / 2;
    this.y = this.top + (this.fullSize - this.size) / 2;
  }
}
