// A bar with a knob, for whole numbers. Only the player's hand raises a change.
import { CallList, type TouchEvent } from '#engine/index';
import type { ComponentDescription } from './description';
import type { KitObject } from './KitObject';
import { ProgressBar } from './ProgressBar';

export class Slider extends ProgressBar {
  private readonly changes = new CallList();

  constructor() {
    super();
    this.opaque = true;
  }

  override onBuilt(description: ComponentDescription): void {
    super.onBuilt(description);
    this.on('touchBegin', this.drag, this);
    this.on('touchMove', this.drag, this);
  }

  get knob(): KitObject | null {
    return this.getChild('knob');
  }

  override get value(): number {
    return super.value;
  }

  /** Set `max` first: the value stays between the limits. */
  override set value(value: number) {
    super.value = Math.round(Math.min(Math.max(value, this.min), Math.max(this.min, this.max)));
  }

  onChange(fn: () => unknown, owner?: object): void {
    this.changes.add(fn, owner);
  }

  offChange(fn: () => unknown, owner?: object): void {
    this.changes.remove(fn, owner);
  }

  private drag({ stageX, stageY }: TouchEvent): void {
    if (this.max <= this.min || this.full.width <= 0) return;
    const { x } = this.globalToLocal(stageX, stageY);
    const along = (x - this.full.x) / this.full.width;
    const share = this.settings.fill === 'left' ? 1 - along : along;
    const before = this.value;
    this.value = this.min + share * (this.max - this.min);
    if (this.value !== before) this.changes.run();
  }

  protected override fillUp(): void {
    super.fillUp();
    const knob = this.getChild('knob');
    if (!knob) return;
    const along = this.settings.fill === 'left' ? 1 - this.share : this.share;
    knob.x = this.full.x + this.full.width * along - knob.width / 2;
  }
}
