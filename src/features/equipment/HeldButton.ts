// A button that repeats while it's held, faster and faster. A tap is one step.
import { CGame } from '#core/hub/CGame';
import type { Component } from '#kit/index';
import { e } from '#types/events';

/** Frames until the first step of a held button. */
const FIRST = 20;

export class HeldButton {
  private pause = FIRST;
  private frames = 0;
  private isHeld = false;

  constructor(
    private readonly button: Component,
    private readonly step: () => void,
  ) {
    button.on('touchBegin', this.begin, this);
    button.on('touchEnd', this.end, this);
    button.on('releaseOutside', this.end, this);
    button.on('removed', this.stop, this);
  }

  private begin(): void {
    this.stop();
    this.isHeld = true;
    this.pause = FIRST;
    this.frames = 0;
    CGame.event.on(e.e97777, this.frame, this);
  }

  private frame(): void {
    if (this.button.disposed) {
      this.stop();
      return;
    }
    if (++this.frames <= this.pause) return;
    this.pause = Math.ceil(this.pause / 2);
    this.frames = 0;
    this.step();
  }

  /** Letting go is the last step. */
  private end(): void {
    if (!this.isHeld) return;
    this.stop();
    this.step();
  }

  private stop(): void {
    this.isHeld = false;
    CGame.event.off(e.e97777, this.frame, this);
  }

  onDestroy(): void {
    this.stop();
  }
}
