// Colours the ground under something that is carried: green where it may stand, red where it may not.
import { type Rectangle, Sprite } from '#engine/index';

const FREE = { fill: 0x7fd08a, line: 0xe9ffd8 };
const BLOCKED = { fill: 0xd8452f, line: 0xffd0c0 };

export class GroundMark extends Sprite {
  private drawn = '';

  show({ x, y, width, height }: Rectangle, isFree: boolean): void {
    const look = `${isFree} ${x} ${width}`;
    if (look === this.drawn) return;
    this.drawn = look;
    const { graphics } = this;
    const { fill, line } = isFree ? FREE : BLOCKED;
    // The mark is a diamond whose corners are the middles of the rectangle's sides: 100 by 50 at
    // 0, 0 gives 0, 25, then 50, 0, then 100, 25 and 50, 50.
    const [middleX, middleY] = [x + width / 2, y + height / 2];
    graphics.clear();
    for (const brush of ['fill', 'line'] as const) {
      if (brush === 'fill') graphics.fill(fill, 0.4);
      else graphics.line(3, line, 0.9);
      graphics
        .moveTo(x, middleY)
        .lineTo(middleX, y)
        .lineTo(x + width, middleY);
      graphics.lineTo(middleX, y + height).lineTo(x, middleY);
    }
  }

  /**
   * Forgets the last look too: otherwise show() for the same place would return early and leave
   * the ground bare.
   */
  hide(): void {
    this.drawn = '';
    this.graphics.clear();
  }
}
