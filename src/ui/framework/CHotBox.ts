// Turns a swipe over a picture into a step: -1 to the left, +1 to the right.
import type { DisplayObject, TouchEvent } from '#engine/index';

/** Pixels of the stage. */
const MIN_TRAVEL = 100;

export class CHotBox {
  private startX = 0;
  private onStep: ((step: -1 | 1) => void) | null = null;
  private owner: object | undefined;

  constructor(private readonly area: DisplayObject) {
    area.on('touchBegin', this.onBegin, this);
    area.on('touchTap', this.onTap, this);
  }

  setHotFunc(onStep: (step: -1 | 1) => void, owner: object): void {
    this.onStep = onStep;
    this.owner = owner;
  }

  private onBegin(touch: TouchEvent): void {
    this.startX = touch.stageX;
  }

  private onTap(touch: TouchEvent): void {
    const travel = touch.stageX - this.startX;
    if (Math.abs(travel) >= MIN_TRAVEL) this.onStep?.call(this.owner, travel < 0 ? -1 : 1);
  }

  onDestroy(): void {
    this.area.off('touchBegin', this.onBegin, this);
    this.area.off('touchTap', this.onTap, this);
  }
}
