// A window springs open over its dim background and shrinks away again. Windows without `bgMask` don't move.
import { Tween } from '#engine/index';
import { type Component, KitObject } from '#kit/index';

/** ms */
const HOLD = 100;
const SWELL = 167;
const SETTLE = 83;
const DIM_OUT = 267;
const SMALL = 0.5;
const LARGE = 1.07;

const scale = (size: number): { scaleX: number; scaleY: number } => ({ scaleX: size, scaleY: size });

export class WindowMovie {
  private readonly mask: KitObject | null;
  private readonly maskIndex: number;
  private readonly maskAlpha: number;

  constructor(
    private readonly window: Component,
    private readonly view: Component,
  ) {
    const mask = view.member('bgMask');
    this.mask = mask instanceof KitObject ? mask : null;
    this.maskIndex = this.mask ? view.getChildIndex(this.mask) : -1;
    this.maskAlpha = this.mask?.alpha ?? 1;
  }

  open(width: number, height: number, done: () => void): void {
    const { mask, view } = this;
    if (!mask || !view.visible) return;
    this.start(mask, width, height);
    const body = view.displayListContainer;
    // At once: a tween may begin a frame later, and the screen would flicker.
    mask.alpha = 0;
    body.visible = false;
    Tween.get(mask).wait(HOLD).to({ alpha: this.maskAlpha }, SWELL);
    Tween.get(body)
      .wait(HOLD)
      .set({ visible: true, ...scale(SMALL) })
      .to(scale(LARGE), SWELL)
      .to(scale(1), SETTLE)
      .call(() => {
        this.rest();
        done();
      });
  }

  close(width: number, height: number, done: () => void): void {
    const { mask, view } = this;
    if (!mask) {
      done();
      return;
    }
    this.cancel();
    this.start(mask, width, height);
    Tween.get(mask).set({ alpha: this.maskAlpha }).to({ alpha: 0 }, DIM_OUT);
    Tween.get(view.displayListContainer)
      .set(scale(1))
      .to(scale(LARGE), SETTLE)
      .to(scale(SMALL), SWELL)
      .call(done);
  }

  /** Stops whatever runs, and with it the call at its end. */
  cancel(): void {
    if (!this.mask) return;
    Tween.removeAll(this.mask);
    Tween.removeAll(this.view.displayListContainer);
    this.view.displayListContainer.visible = true;
    this.rest();
  }

  /** The background moves out from under the view, so that it doesn't scale with it. */
  private start(mask: KitObject, width: number, height: number): void {
    const { window, view } = this;
    this.swallowTaps(true);
    view.setScale(1, 1);
    window.addChild(mask);
    window.addChild(view);
    const body = view.displayListContainer;
    body.anchorX = body.x = width / 2;
    body.anchorY = body.y = height / 2;
  }

  private rest(): void {
    if (!this.mask || this.mask.disposed || this.view.disposed) return;
    this.swallowTaps(false);
    if (this.mask.parent !== this.view) this.view.addChildAt(this.mask, this.maskIndex);
  }
  /** Nothing in the window can be tapped while it moves, and nothing below it. */
  private swallowTaps(swallows: boolean): void {
    this.window.opaque = swallows;
    this.window.touchChildren = !swallows;
  }
}
