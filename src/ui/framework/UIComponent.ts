// Wraps one view of a UI package: list cells, icons, sub-pages, window frames.
import { nameOf } from '#core/registry';
import type { Component } from '#kit/index';
import { type Captions, captions } from './captions';
import { nameMembers } from './displayNames';
import { type InitArgs, UIBase } from './UIBase';

export type ViewOf<C> = C extends UIComponent<infer V> ? V : never;

/**
 * Made and started in one step: `ItemIcon.on(view.btnItem, amount)`. The arguments go to `onInit`. Hooks run in the
 * order `onInit`, `regEvent`, `onShowDone`; on destruction `unregEvent`, `onDestroyChildren`.
 */
export class UIComponent<V extends Component = Component> extends UIBase {
  private wrapped: V | null;
  private givenName = '';
  private inited = false;

  constructor(view: V) {
    super();
    this.wrapped = view;
  }

  static on<C extends UIComponent>(this: new (view: never) => C, view: ViewOf<C>, ...args: InitArgs<C>): C {
    const component = new this(view as never);
    component.initView(...args);
    return component;
  }

  /** The wrapped view; only hooks and callers that know the component is alive may read it. */
  get view(): V {
    return this.wrapped as V;
  }

  /** Texts that stay as they are, by member: `this.captions({ btnSearch: 51114 })`. */
  protected captions(texts: Captions<V>): void {
    captions(this.view, texts);
  }

  get isInited(): boolean {
    return this.inited;
  }

  get displayObject(): V['displayObject'] | null {
    return this.wrapped?.displayObject ?? null;
  }

  get isVisible(): boolean {
    return this.displayObject?.visible ?? false;
  }

  set isVisible(visible: boolean) {
    if (this.wrapped) this.wrapped.visible = visible;
  }

  get viewName(): string {
    return this.displayObject?.name ?? '';
  }

  set viewName(name: string) {
    this.givenName = name;
    if (!this.wrapped) return;
    this.wrapped.displayObject.name = name;
    this.wrapped.name = name;
  }

  get viewHeight(): number {
    return this.wrapped?.height ?? 0;
  }

  get viewData(): unknown {
    return this.wrapped?.data ?? null;
  }

  set viewData(data: unknown) {
    if (this.wrapped) this.wrapped.data = data;
  }

  set touchEnabled(enabled: boolean) {
    if (this.wrapped) this.wrapped.touchable = enabled;
  }

  private initView(...args: unknown[]): void {
    this.onInit(...(args as never[]));
    this.regEvent();
    if (!this.givenName) this.viewName = nameOf(this);
    this.regObjectName();
    this.inited = true;
    this.viewName = this.givenName;
    this.onShowDone();
  }

  /** Names for the tutorial. */
  protected regObjectName(): void {
    if (this.wrapped) nameMembers(this.wrapped, { lists: true });
  }

  protected regEvent(): void {}
  protected unregEvent(): void {}
  protected onShowDone(): void {}
  protected onDestroyChildren(): void {}

  addToParent(container: Component): void {
    if (this.wrapped && !this.wrapped.parent) container.addChild(this.wrapped);
  }

  removeFromParent(): void {
    this.wrapped?.removeFromParent();
    this.displayObject?.removeFromParent();
  }

  setScale(scale: number): void {
    this.wrapped?.setScale(scale, scale);
  }

  isShow(): boolean {
    return this.wrapped?.parent != null;
  }

  override onDestroy(): void {
    super.onDestroy();
    const view = this.wrapped;
    if (!view) return;
    this.unregEvent();
    this.onDestroyChildren();
    this.giveBack();
    this.removeFromParent();
    view.data = null;
    this.wrapped = null;
    view.dispose();
  }
}
