// Base of every window and dialog that the window manager opens and closes.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { nameOf, register } from '#core/registry';
import { attempt } from '#core/runtime/attempt';
import type { Point } from '#engine/index';
import { Component, createView, type KitObject, type ViewClass } from '#kit/index';
import { e } from '#types/events';
import { findButtonCentre } from './buttonSearch';
import { type Captions, captions } from './captions';
import { nameMembers } from './displayNames';
import { type FrameOf, frameOf } from './frames';
import { Owner } from './Owner';
import { PackageHold } from './PackageHold';
import type { InitArgs } from './UIBase';
import type { Tappable, WindowForm } from './WindowForm';
import { WindowMovie } from './WindowMovie';

const NOT_LOADED = 'window.notLoaded';

/**
 * A window names its view class and reads its arguments in `onInit`:
 *
 *   export class HelpWnd extends UIWindow<UI_HelpWnd> {
 *     static { this.register(UI_HelpWnd, { title: 20415, closedBy: ['bgMask'] }); }
 *     override onInit(page = 0): void { … }
 *   }
 *
 * Hooks in order: `onInit`, `regEvent`, `regExEvent`, `onShowDone`; while it's open `onOpenedAgain` and `onTopAgain`; on
 * closing `unregEvent`, `unregExEvent`, `onDestroyChildren`.
 */
export class UIWindow<V extends Component = Component> extends Owner(Component) {
  /** What it says of itself where it registers. */
  static form: WindowForm = {};
  private static viewClass: ViewClass<Component>;

  private readonly viewClass = (this.constructor as typeof UIWindow).viewClass as ViewClass<V>;
  private made: V | null = null;
  private madeFrame: FrameOf<V> | null = null;
  private inited = false;
  private givenName = '';
  private movie: WindowMovie | null = null;
  private starting = false;
  private closing = false;
  private closed = false;
  private onClosed: (() => void) | null = null;
  private readonly waitingShows: (readonly unknown[])[] = [];
  private waitingClose: (() => void) | null = null;
  protected readonly hold: PackageHold;

  /** It opens by the name of its layout, unless the form has another. */
  static register<View extends Component>(
    this: new () => UIWindow<View>,
    viewClass: ViewClass<View>,
    form: WindowForm<Tappable<View>> = {},
  ): void {
    Object.assign(this, { viewClass, form });
    register(form.name ?? viewClass.COMPONENT, this);
  }

  constructor() {
    super();
    this.hold = new PackageHold(this.viewClass.PACKAGE);
    this.name = nameOf(this.viewClass);
    this.displayListContainer.name = this.name;
  }

  /** Takes hold of the package and makes the view, at once or when the package has loaded. */
  createWnd(args: readonly unknown[]): void {
    this.hold.take();
    if (this.initView(args)) return;
    this.hold.load((loaded) => {
      if (!this.closed && !(loaded && this.initView(args))) this.tellMissing();
    });
  }

  /** Goes, and says why: the next tap asks for its files again. */
  protected tellMissing(): void {
    if (this.closed) return;
    App.log('no view for the window', nameOf(this));
    service('CommonTip')?.showLabelTip(LMgr.TN(NOT_LOADED));
    this.giveUp();
  }

  private giveUp(): void {
    CGame.ui.hiddenDelayPanel();
    this.hiddenSelf();
  }

  private initView(args: readonly unknown[]): boolean {
    const view = createView(this.viewClass);
    if (!view) return false;
    this.made = view;
    this.addChild(view);
    this.movie = new WindowMovie(this, view);
    this.starting = true;
    const isWell = attempt(() => this.start(args));
    this.starting = false;
    if (!isWell) this.giveUp();
    this.waitingClose?.();
    return true;
  }

  private start(args: readonly unknown[]): void {
    this.reSize(CGame.uiStageWidth, CGame.uiStageHeight);
    this.makeFrame();
    this.onInit(...(args as never[]));
    this.regEvent();
    this.regExEvent();
    this.regObjectName();
    this.inited = true;
    this.viewName = this.givenName;
    this.onShowDone();
    this.playVisibleMovie();
    for (const shown of this.waitingShows.splice(0)) this.reShow(shown);
  }

  private makeFrame(): void {
    const { title, closedBy = [] } = (this.constructor as typeof UIWindow).form;
    const frame = frameOf(this, LMgr.TN(title));
    if (frame) this.madeFrame = this.own(frame) as FrameOf<V>;
    for (const name of closedBy) (this.view[name as keyof V] as KitObject).onClick(this.hiddenSelf, this);
  }

  /** Title, close button and background, from `onInit` until it closes. */
  protected get frame(): FrameOf<V> {
    return this.madeFrame as FrameOf<V>;
  }

  /** The window's view, from `onInit` until it closes. */
  get view(): V {
    return this.made as V;
  }

  /** Texts that stay as they are, by member: `this.captions({ btnSearch: 51114 })`. */
  protected captions(texts: Captions<V>): void {
    captions(this.view, texts);
  }

  get isInited(): boolean {
    return this.inited;
  }

  protected get isClosed(): boolean {
    return this.closed;
  }

  get viewName(): string {
    return this.made?.displayObject.name ?? '';
  }

  set viewName(name: string) {
    this.givenName = name;
    if (this.made) this.made.displayObject.name = name;
  }

  /** Something runs in it that would be lost: it goes on when the player comes back after his line broke. */
  get outlivesLine(): boolean {
    return false;
  }

  /** It waits behind others until the player can see it: closing those doesn't close it. */
  get waitsUnseen(): boolean {
    return false;
  }

  onInit(..._args: never[]): void {}
  protected regEvent(): void {}
  protected unregEvent(): void {}
  protected regExEvent(): void {}
  protected unregExEvent(): void {}
  protected onResize(): void {}
  protected onDestroyChildren(): void {}
  protected onResetWindow(): void {}

  protected onShowDone(): void {
    CGame.dispatchEvent(e.e21001, nameOf(this));
    CGame.ui.hiddenDelayPanel();
  }

  /** Opened while it's open, with what `onInit` takes. A window that does nothing else for it is only on top again. */
  protected onOpenedAgain(..._args: InitArgs<this>): void {
    this.onTopAgain();
  }

  /** The window above has closed. */
  protected onTopAgain(): void {}

  /** Opened again, with arguments, or on top again, without. What there is to show waits for the view. */
  reShow(args?: readonly unknown[]): void {
    if (!this.inited) {
      if (args) this.waitingShows.push(args);
    } else if (args) this.onOpenedAgain(...(args as InitArgs<this>));
    else this.onTopAgain();
  }

  protected regObjectName(): void {
    if (!this.made) return;
    if (!this.givenName) this.viewName = nameOf(this);
    nameMembers(this.made, { kitNames: true, lists: true });
  }

  private playVisibleMovie(): void {
    this.movie?.open(CGame.uiStageWidth, CGame.uiStageHeight, () =>
      CGame.dispatchEvent(e.e21020, nameOf(this)),
    );
  }

  private playHiddenMovie(done: () => void): void {
    if (this.movie) this.movie.close(CGame.uiStageWidth, CGame.uiStageHeight, done);
    else done();
  }

  /** Shows the next content in the same window, as if it closed and opened. */
  protected resetViewDisplay(animate = true): void {
    if (this.closing) return;
    if (!animate) {
      this.onResetWindow();
      return;
    }
    this.playHiddenMovie(() => {
      this.onResetWindow();
      this.playVisibleMovie();
    });
  }

  /** One whose view is still to come takes its size when it starts. */
  reSize(width: number, height: number): void {
    if (!this.made) return;
    this.made.setSize(width, height);
    this.setSize(width, height);
    this.onResize();
  }

  addToParent(layer: Component): void {
    layer.addChild(this);
  }

  hiddenSelf(): void {
    CGame.ui.hidePanel(this);
  }

  /** Where a button or component of the view lies on the stage: "name", or "container#name". */
  getButtonPos(name: string): Point | null {
    return findButtonCentre(this.made, name);
  }

  /** A window that closes itself while it starts does so once it has started. */
  onDestroy(animate = true, onClosed: (() => void) | null = null): void {
    if (this.starting) {
      this.waitingClose = () => this.onDestroy(animate, onClosed);
      return;
    }
    this.closing = true;
    this.onClosed = onClosed;
    if (animate) this.playHiddenMovie(() => this.closeUIWindowSelf());
    else this.closeUIWindowSelf();
  }

  /** Closes for good, also in the middle of a movie. */
  closeUIWindowSelf(): void {
    if (this.closed) return;
    this.closed = true;
    if (this.made) {
      this.movie?.cancel();
      for (const hook of [this.unregEvent, this.unregExEvent, this.onDestroyChildren])
        attempt(() => hook.call(this));
    } else CGame.ui.hiddenDelayPanel(); // Nobody waits for it any longer.
    this.giveBack();
    this.made = null;
    this.hold.drop();
    this.removeFromParent();
    this.inited = false;
    this.dispose();
    this.onClosed?.();
    CGame.ui.tellClosed(nameOf(this));
  }
}

/**
 * Windows by registered name, so that they are opened without importing them and with checked arguments.
 * `tools/windowNames.ts` fills it.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by a file that is made
export interface Windows {}

export type WindowName = keyof Windows & string;
export type WindowArgs<Name extends WindowName> = InitArgs<Windows[Name]>;
