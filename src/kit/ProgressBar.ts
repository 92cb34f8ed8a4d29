// A bar that shows a share of a whole.
import { Tween } from '#engine/index';
import type { ComponentDescription } from './description';
import type { KitObject } from './KitObject';
import { Label } from './Label';

type Settings = NonNullable<ComponentDescription['bar']>;

export class ProgressBar extends Label {
  protected settings: Settings = { fill: 'right' };
  protected full = { x: 0, y: 0, width: 0, height: 0 };
  private least = 0;
  private most = 100;
  private current = 0;

  override onBuilt(description: ComponentDescription): void {
    super.onBuilt(description);
    this.settings = description.bar ?? this.settings;
    this.most = this.settings.max ?? 100;
    this.current = this.settings.value ?? 0;
    const part = this.fillPart;
    if (part) this.full = { x: part.x, y: part.y, width: part.width, height: part.height };
    this.fillUp();
  }

  /** What fills: "bar" of the layout. */
  protected get fillPart(): KitObject | null {
    return this.getChild('bar');
  }

  get min(): number {
    return this.least;
  }
  set min(min: number) {
    this.least = min;
    this.fillUp();
  }
  get max(): number {
    return this.most;
  }
  set max(max: number) {
    this.most = max;
    this.fillUp();
  }
  get value(): number {
    return this.current;
  }
  set value(value: number) {
    this.current = value;
    this.fillUp();
  }

  animateTo(value: number, seconds: number): void {
    Tween.removeAll(this);
    Tween.get(this).to({ value }, seconds * 1000);
  }

  /** Between 0 and 1, also for senseless limits. */
  get share(): number {
    const range = this.most - this.least;
    return range > 0 ? Math.min(1, Math.max(0, (this.current - this.least) / range)) : 0;
  }

  protected fillUp(): void {
    const part = this.fillPart;
    const { fill, title = 'none' } = this.settings;
    const { x, y, width, height } = this.full;
    if (part) {
      const across = fill === 'left' || fill === 'right';
      const size = (across ? width : height) * this.share;
      if (across) part.setSize(size, height);
      else part.setSize(width, size);
      part.setXY(fill === 'left' ? x + width - size : x, fill === 'up' ? y + height - size : y);
      part.setShown('byPages', size > 0);
    }
    if (title === 'percent') this.title = `${Math.round(this.share * 100)}%`;
    else if (title === 'value') this.title = Math.round(this.current);
    else if (title === 'both') this.title = `${Math.round(this.current)}/${this.most}`;
  }

  /** The part that fills grows with the bar. */
  override setSize(width: number, height: number): void {
    const wider = width - this.width;
    const higher = height - this.height;
    super.setSize(width, height);
    if (this.full.width === 0 || (wider === 0 && higher === 0)) return;
    this.full.width += wider;
    this.full.height += higher;
    this.fillUp();
  }
}
