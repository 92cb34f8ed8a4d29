// A panel of the map views: makes its own view, loading the view's package first when needed.
import { nameOf } from '#core/registry';
import { type Component, createView, type ViewClass } from '#kit/index';
import { nameMembers } from './displayNames';
import { PackageHold } from './PackageHold';
import { type InitArgs, UIBase } from './UIBase';

export class UIPanel<V extends Component = Component> extends UIBase {
  private made: V | null = null;
  private inited = false;
  private readonly hold: PackageHold;

  constructor(private readonly viewClass: ViewClass<V>) {
    super();
    this.hold = new PackageHold(viewClass.PACKAGE);
  }

  /** Makes and starts a panel: `MapViewDeleteOption.open(unit)`. */
  static open<P extends UIPanel>(this: new () => P, ...args: InitArgs<P>): P {
    const panel = new this();
    panel.create(args);
    return panel;
  }

  private create(args: unknown[]): void {
    if (this.initView(args)) return;
    this.hold.take();
    this.hold.load(() => this.initView(args));
  }

  private initView(args: unknown[]): boolean {
    const view = createView(this.viewClass);
    if (!view) return false;
    this.made = view;
    this.onInit(...(args as never[]));
    this.regEvent();
    view.displayObject.name = nameOf(this);
    nameMembers(view);
    this.inited = true;
    this.onShowDone();
    return true;
  }

  /** The panel's view, from `onInit` on. */
  get view(): V {
    return this.made as V;
  }

  get isInited(): boolean {
    return this.inited;
  }

  get displayObject(): V['displayObject'] | null {
    return this.made?.displayObject ?? null;
  }

  get viewName(): string {
    return this.displayObject?.name ?? '';
  }

  set viewName(name: string) {
    if (this.made) this.made.displayObject.name = name;
  }

  get objWidth(): number {
    return this.made?.width ?? 0;
  }

  get objHeight(): number {
    return this.made?.height ?? 0;
  }

  get isVisible(): boolean {
    return this.displayObject?.visible ?? false;
  }

  set isVisible(visible: boolean) {
    if (this.made) this.made.displayObject.visible = visible;
  }

  reSize(width: number, height: number): void {
    this.made?.setSize(width, height);
  }

  protected regEvent(): void {}
  protected unregEvent(): void {}
  protected onShowDone(): void {}
  protected onDestroyChildren(): void {}

  override onDestroy(): void {
    super.onDestroy();
    this.unregEvent();
    this.onDestroyChildren();
    this.giveBack();
    const view = this.made;
    this.made = null;
    view?.removeFromParent();
    view?.dispose();
    this.hold.drop();
    this.inited = false;
  }
}
