// One step of a touch on its way from the touched object up to the stage. Events are reused: copy what you keep.
import type { DisplayObject } from './DisplayObject';

export type TouchType =
  'touchBegin' | 'touchMove' | 'touchEnd' | 'touchTap' | 'touchReleaseOutside' | 'touchCancel';

export class TouchEvent {
  touchId = 0;
  stageX = 0;
  stageY = 0;
  /** The deepest touched object. */
  target!: DisplayObject;
  /** The object whose listeners run now. */
  currentTarget!: DisplayObject;
  stopped = false;
  /** On its way just now. */
  busy = false;

  stopPropagation(): void {
    this.stopped = true;
  }

  /** Runs the listeners of the object and of everything above it. */
  send(type: TouchType, target: DisplayObject): void {
    this.target = target;
    this.stopped = false;
    let object: DisplayObject | null = target;
    while (object && !this.stopped) {
      this.currentTarget = object;
      object.emit(type, this);
      object = object.parent;
    }
  }
}
