// Follows a finger over the whole stage, from where it went down until it is lifted.
import { CallList, stage, type TouchEvent } from '#engine/index';

/** Who drags with a finger: the first that recognises its movement. */
const takers = new Map<number, Drag>();

/** Told when a finger starts to drag something. */
export const dragStarted = new CallList<[touchId: number]>();

export class Drag {
  touchId = -1;

  constructor(
    private readonly onMove: (event: TouchEvent) => void,
    private readonly onEnd: (event: TouchEvent, cancelled: boolean) => void = () => {},
  ) {}

  get active(): boolean {
    return this.touchId >= 0;
  }

  /** A second finger doesn't disturb the first. */
  begin({ touchId }: TouchEvent): boolean {
    if (this.active && this.touchId !== touchId) return false;
    this.end();
    this.touchId = touchId;
    stage.on('touchMove', this.move, this);
    stage.on('touchEnd', this.lift, this);
    stage.on('touchCancel', this.cancel, this);
    return true;
  }

  /** Claims the finger; false if it already drags something else. */
  take(): boolean {
    const taker = takers.get(this.touchId);
    if (taker) return taker === this;
    takers.set(this.touchId, this);
    dragStarted.run(this.touchId);
    return true;
  }

  get taken(): boolean {
    return takers.get(this.touchId) === this;
  }

  end(): void {
    if (!this.active) return;
    if (this.taken) takers.delete(this.touchId);
    this.touchId = -1;
    stage.off('touchMove', this.move, this);
    stage.off('touchEnd', this.lift, this);
    stage.off('touchCancel', this.cancel, this);
  }

  private move(event: TouchEvent): void {
    if (event.touchId === this.touchId) this.onMove(event);
  }

  private lift(event: TouchEvent): void {
    this.finish(event, false);
  }

  private cancel(event: TouchEvent): void {
    this.finish(event, true);
  }

  private finish(event: TouchEvent, cancelled: boolean): void {
    if (event.touchId !== this.touchId) return;
    this.onEnd(event, cancelled);
    this.end();
  }
}
