// Notices that a finger rests on a part of a window. It costs nothing while no finger does.
import { CGame } from '#core/hub/CGame';
import { dragStarted, type KitObject } from '#kit/index';
import { e } from '#types/events';

/** Ticks of the game's update timer (30 ms). */
const FIRST = 20;
const NEXT = 11;

export class PressAndHold {
  private ticks = 0;

  private constructor(
    private readonly object: KitObject,
    private readonly onHeld: () => boolean,
  ) {}

  /** `onHeld` tells whether it wants to be called again while the finger stays. */
  static on(object: KitObject, onHeld: () => boolean): void {
    const hold = new PressAndHold(object, onHeld);
    object.on('touchBegin', hold.begin, hold);
    object.on('touchEnd', hold.end, hold);
    object.on('releaseOutside', hold.end, hold);
    object.on('removed', hold.end, hold);
  }

  private begin(): void {
    this.end();
    CGame.event.on(e.e97777, this.tick, this);
    // The finger scrolls instead.
    dragStarted.add(this.end, this);
  }

  private end(): void {
    this.ticks = 0;
    CGame.event.off(e.e97777, this.tick, this);
    dragStarted.remove(this.end, this);
  }

  private tick(): void {
    if (this.object.disposed) this.end();
    if (++this.ticks < FIRST) return;
    this.ticks = FIRST - NEXT;
    if (!this.onHeld()) this.end();
  }
}
