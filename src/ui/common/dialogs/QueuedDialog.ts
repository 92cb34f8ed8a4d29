// A dialog whose requests wait in line and are answered one after the other.
import type { Component } from '#kit/index';
import { UIWindow } from '#ui/framework/UIWindow';

export abstract class QueuedDialog<V extends Component, Request> extends UIWindow<V> {
  protected current!: Request;
  private waiting: Request[] = [];

  /** Shows the current request. */
  protected abstract syncDisplay(): void;

  override onInit(request: Request): void {
    this.current = request;
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncDisplay();
  }

  protected override onOpenedAgain(request: Request): void {
    this.waiting.push(request);
  }

  protected override onResetWindow(): void {
    this.syncDisplay();
  }

  protected override onDestroyChildren(): void {
    this.waiting = [];
  }

  /** The last answer closes the dialog first, so that its callback can open a fresh one. */
  protected answer(call: (() => void) | undefined): void {
    const next = this.waiting[0];
    if (!next) {
      this.hiddenSelf();
      call?.();
      return;
    }
    call?.();
    this.waiting.shift();
    this.current = next;
    this.resetViewDisplay();
  }
}
