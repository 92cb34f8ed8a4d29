// A component that tells its owner when it's tapped: `row.setCB(this.choose, this, index)`.
import { Handler } from '#core/runtime/Handler';
import type { Component } from '#kit/index';
import { UIComponent } from '#ui/framework/UIComponent';

export class Tappable<V extends Component = Component> extends UIComponent<V> {
  private onTap: Handler | null = null;

  /** Called with the arguments that are given here. */
  setCB<Args extends unknown[]>(call: (...args: Args) => unknown, owner: object, ...args: Args): void {
    this.onTap = new Handler(owner, call, args);
  }

  protected override regEvent(): void {
    this.view.onClick(this.tapped, this);
  }

  protected tapped(): void {
    this.callBack();
  }

  protected callBack(): void {
    this.onTap?.run();
  }

  protected forgetCB(): void {
    this.onTap = null;
  }

  protected override onDestroyChildren(): void {
    this.forgetCB();
  }
}
