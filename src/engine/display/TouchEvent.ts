// One step of a touch on its way from the touched object up to the stage. Events are reused: copy what you keep.
import type { DisplayObject } from './DisplayObject';

export type TouchType =
  'touchBegin' | 'touchMove' | 'touchEnd' | 'touchTap' | 'touchReleaseOutside' | 'touchCancel';

export class TouchEvent {
  touchId = 0;
  stageX = 0;
  stageY = 0;
  /** When the finger did it, in engine time; a busy page hears of it later. */
  time = 0;
  /** The deepest touched object. */
  target!: DisplayObject;
  /** The object whose listeners run now. */
  currentTarget!: DisplayObject;
  private stopped = false;
  private readonly path: DisplayObject[] = [];

  stopPropagation(): void {
    this.stopped = true;
  }

  /** Runs the listeners of the object and of everything that was above it, though a handler may take it away. */
  send(type: TouchType, target: DisplayObject): void {
    this.target = target;
    this.stopped = false;
    this.path.length = 0;
    for (let object: DisplayObject | null = target; object; object = object.parent) this.path.push(object);
    for (let i = 0; i < this.path.length && !this.stopped; i++) {
      this.currentTarget = this.path[i] as DisplayObject;
      this.currentTarget.emit(type, this);
    }
  }
}
