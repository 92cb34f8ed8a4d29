// A bar with a knob, for whole numbers. Only the player's hand raises a change.
import type { TouchEvent } from '#engine/index';
import { Drag } from './drag';
import type { KitObject } from './KitObject';
import { ProgressBar } from './ProgressBar';
import { ownersOf } from './touched';

export class Slider extends ProgressBar {
  private readonly finger = new Drag((event) => this.follow(event));
  /** From the finger to the middle of the knob, so that a knob doesn't jump when it's taken hold of. */
  private grip = 0;

  constructor() {
    super();
    this.opaque = true;
    this.on('touchBegin', this.onBegin, this);
  }

  get knob(): KitObject | null {
    return this.getChild('knob');
  }

  /** Set `max` first: the value stays between the limits. */
  protected override show(value: number): void {
    super.show(this.max < this.min ? 0 : Math.round(Math.min(Math.max(value, this.min), this.max)));
  }

  onChange(fn: () => unknown, owner?: object): void {
    this.on('change', fn, owner);
  }

  private onBegin(event: TouchEvent): void {
    if (this.max <= this.min || !this.finger.begin(event)) return;
    this.finger.take();
    const { knob } = this;
    const onKnob = knob !== null && ownersOf(event.target).includes(knob);
    this.grip = onKnob ? knob.x + knob.width / 2 - this.globalToLocal(event.stageX, event.stageY).x : 0;
    this.follow(event);
  }

  private follow({ stageX, stageY }: TouchEvent): void {
    const { x, width } = this.full;
    if (width <= 0) return;
    const along = (this.globalToLocal(stageX, stageY).x + this.grip - x) / width;
    const before = this.value;
    this.value = this.min + (this.settings.fill === 'left' ? 1 - along : along) * (this.max - this.min);
    if (this.value !== before) this.raise('change');
  }

  override redraw(): void {
    super.redraw();
    const { knob, full } = this;
    if (!knob) return;
    const along = this.settings.fill === 'left' ? 1 - this.share : this.share;
    knob.x = full.x + full.width * along - knob.width / 2;
  }

  override dispose(): void {
    this.finger.end();
    super.dispose();
  }
}
