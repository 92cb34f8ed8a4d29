// Where the lines of a list begin, though the heights of many are known only once they have been drawn.

const UNKNOWN = -1;

export class Lines {
  private sizes: number[] = [];
  /** The redraw of the list that each line was last part of. */
  private drawn: number[] = [];
  /** Up to date as far as `settled`. */
  private starts: number[] = [0];
  private settled = 0;
  private usual = 0;
  private gap = 0;

  get count(): number {
    return this.sizes.length;
  }

  /** Lines that stay keep the size that they had. */
  shape(count: number, usual: number, gap: number): void {
    for (let line = this.sizes.length; line < count; line++) {
      this.sizes.push(UNKNOWN);
      this.drawn.push(0);
    }
    this.sizes.length = this.drawn.length = count;
    this.starts.length = count + 1;
    if (usual !== this.usual || gap !== this.gap) this.settled = 0;
    this.settled = Math.min(this.settled, count);
    // Something must be drawn to find out how large it is.
    this.usual = Math.max(1, usual);
    this.gap = gap;
  }

  set(line: number, size: number): void {
    if (this.sizes[line] === size) return;
    this.sizes[line] = size;
    this.settled = Math.min(this.settled, line);
  }

  setDrawn(line: number, redraw: number): void {
    this.drawn[line] = redraw;
  }

  /** Lines without any height take no gap either. */
  isEmpty(line: number): boolean {
    return this.sizes[line] === 0;
  }

  /** What was empty may have got something to show since. */
  isOutdated(line: number, redraw: number): boolean {
    return this.drawn[line] !== redraw;
  }

  startOf(line: number): number {
    const last = Math.min(Math.max(line, 0), this.count);
    const { starts, sizes, usual, gap } = this;
    for (; this.settled < last; this.settled++) {
      const size = sizes[this.settled] as number;
      const known = size === UNKNOWN ? usual : size;
      starts[this.settled + 1] = (starts[this.settled] as number) + (known > 0 ? known + gap : 0);
    }
    return starts[last] as number;
  }

  endOf(line: number): number {
    return Math.max(this.startOf(line), this.startOf(line + 1) - this.gap);
  }

  get length(): number {
    return Math.max(0, this.startOf(this.count) - this.gap);
  }

  /** The first line that ends below the position. */
  at(position: number): number {
    let [low, high] = [0, Math.max(0, this.count - 1)];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.startOf(middle + 1) > position) high = middle;
      else low = middle + 1;
    }
    return low;
  }
}
