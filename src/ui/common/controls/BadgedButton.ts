// A button with a red point, with or without a number.
import type { Component, Controller } from '#kit/index';
import type { UI_ComRedDot } from '#ui/bindings/CommonRes';
import { ComRedDot, type DotLook } from './ComRedDot';
import { Tappable } from './Tappable';

/**
 * Adds a red point to a tappable component. The point's look and number go to its own component,
 * while a controller of the view shows or hides it, so neither of those setters brings up a hidden
 * point.
 */
type View = Component & { redDot: UI_ComRedDot; ShowRedDot: Controller };

export class BadgedButton<V extends View = View> extends Tappable<V> {
  private badge!: ComRedDot;

  override onInit(): void {
    // A subclass with its own onInit has to call this one first, or the badge's setters find
    // nothing.
    this.badge = this.own(ComRedDot.on(this.view.redDot));
  }

  setRedType(type: DotLook): void {
    this.badge.setRedType(type);
  }

  setNumStr(count: number): void {
    this.badge.setNumStr(count);
  }

  /** True shows it. */
  setHideRed(shown: boolean): void {
    this.view.ShowRedDot.isOn = shown;
  }
}
