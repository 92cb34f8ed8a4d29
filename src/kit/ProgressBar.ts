// A bar that shows a share of a whole.
import type { ComponentDescription } from './description';
import { Hidden, type KitObject } from './KitObject';
import { Label } from './Label';

type Settings = NonNullable<ComponentDescription['bar']>;

export class ProgressBar extends Label {
  protected settings: Settings = { fill: 'right' };
  /** Place and size of the part that fills, when the bar is full. */
  protected readonly full = { x: 0, y: 0, width: 0, height: 0 };
  private least = 0;
  private most = 100;
  private current = 0;

  /**
   * The order counts: the part must be measured at its full size before the value is set, because
   * setting it redraws and so shrinks the part.
   */
  protected override onBuilt({ bar }: ComponentDescription): void {
    if (bar) this.settings = bar;
    this.most = this.settings.max ?? 100;
    const part = this.fillPart;
    if (part) Object.assign(this.full, { x: part.x, y: part.y, width: part.width, height: part.height });
    this.value = this.settings.value ?? 0;
    this.redraw();
  }

  /** What fills: "bar" of the layout. */
  private get fillPart(): KitObject | null {
    return this.getChild('bar');
  }

  get min(): number {
    return this.least;
  }
  set min(min: number) {
    this.least = min;
    this.redraw();
  }
  get max(): number {
    return this.most;
  }
  set max(max: number) {
    this.most = max;
    this.redraw();
  }
  get value(): number {
    return this.current;
  }
  set value(value: number) {
    // Goes through show, so a subclass that overrides it also decides how a newly set value
    // appears.
    this.show(value);
  }

  protected show(value: number): void {
    this.current = value;
    this.redraw();
  }

  /** Between 0 and 1, also for senseless limits. */
  protected get share(): number {
    const range = this.most - this.least;
    // With limits 20 and 120, a value of 45 gives 25 / 100 = 0.25, and 150 is held at 1. Equal or
    // reversed limits give 0, which also avoids dividing by zero.
    return range > 0 ? Math.min(1, Math.max(0, (this.current - this.least) / range)) : 0;
  }

  redraw(): void {
    const part = this.fillPart;
    const { fill, title = 'none' } = this.settings;
    const { x, y, width, height } = this.full;
    if (part) {
      const across = fill === 'left' || fill === 'right';
      // Worked out from the full size, not from the part's present one, so repeated redraws don't
      // add up. A part 200 wide at x 10 with a share of 0.25 becomes 50 wide: "right" leaves it at
      // 10, "left" moves it to 10 + 200 - 50 = 160.
      const size = (across ? width : height) * this.share;
      part.setSize(across ? size : width, across ? height : size);
      part.setXY(fill === 'left' ? x + width - size : x, fill === 'up' ? y + height - size : y);
      part.setHidden(Hidden.empty, size <= 0);
    }
    // With "none" the title stays as it is. Only the shown numbers are rounded: current keeps its
    // fraction, and "both" prints the maximum unrounded.
    if (title === 'percent') this.title = `${Math.round(this.share * 100)}%`;
    else if (title === 'value') this.title = Math.round(this.current);
    else if (title === 'both') this.title = `${Math.round(this.current)}/${this.most}`;
  }

  /** The part that fills grows with the bar. */
  override setSize(width: number, height: number): void {
    const { full } = this;
    // Zero until onBuilt has measured the part, so earlier changes of size don't count. The
    // differences must be taken before super changes this.width: a bar going from 100 to 150 takes
    // a part of 80 to 130, and the 20 around it stay.
    if (full.width > 0) {
      full.width += width - this.width;
      full.height += height - this.height;
    }
    super.setSize(width, height);
    if (full.width > 0) this.redraw();
  }
}
