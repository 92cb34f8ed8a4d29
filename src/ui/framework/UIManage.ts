// The window manager: opens windows by name on their layers, keeps their order and closes them.
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { classOf, nameOf, register } from '#core/registry';
import { attempt } from '#core/runtime/attempt';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { SceneManager } from '#core/scenes/SceneManager';
import { journey } from '#core/start/journey';
import { cancelDelay, delay, endDoubleTap } from '#engine/index';
import { type Component, closeClicked, root } from '#kit/index';
import { e } from '#types/events';
import type { DelayPanel } from './DelayPanel';
import { LateWindow } from './LateWindow';
import { UIWindow, type WindowArgs, type WindowName, type Windows } from './UIWindow';
import type { WindowKind } from './WindowForm';

export type WindowClass = typeof UIWindow;

/** Closes by its own button only: what it tells is the way on. */
const NEEDS_ANSWER = 'ComNetErrorPanel';

/** The window, and not what stands in for it while its script is loading. */
const itself = <Name extends WindowName>(window: UIWindow | null): Windows[Name] | null =>
  window instanceof LateWindow ? null : (window as Windows[Name] | null);

const layerOf = (window: UIWindow): Component =>
  LayerDefine.it()[(window.constructor as WindowClass).form.layer ?? 'UIMain'];

export class UIManage {
  static {
    register('UIManage', this);
  }

  private static instance: UIManage | null = null;

  private readonly open = new Map<string, UIWindow>();
  /** Closed windows whose close movie still runs. */
  private readonly closing = new Map<string, UIWindow>();
  /** Names from the bottom to the window opened last. */
  private order: string[] = [];
  /** Windows that the full-panel switch hid or showed. */
  private locked: string[] = [];
  /** A window being made can ask to be closed before it is recorded. */
  private readonly closedInCreation = new Set<string>();
  /** Nobody has heard of these yet. */
  private closedTogether: string[] | null = null;
  private delayed = 0;
  private waiting: DelayPanel | null = null;

  static it(): UIManage {
    UIManage.instance ??= new UIManage();
    return UIManage.instance;
  }

  /** Opens a window, or brings it to the top and shows it the new arguments. Null also while its script is loading. */
  showPanel<Name extends WindowName>(name: Name, ...args: WindowArgs<Name>): Windows[Name] | null {
    return itself<Name>(this.openWindow(name, args));
  }

  /** `showPanel` for names that come from tables. One that code names is refused: there the arguments are checked. */
  showPanelByName<Name extends string>(
    name: [Name] extends [WindowName] ? ([WindowName] extends [Name] ? Name : never) : Name,
    args?: readonly unknown[],
  ): UIWindow | null {
    return this.openWindow(name, args);
  }

  private openWindow(name: string, args?: readonly unknown[]): UIWindow | null {
    cancelDelay(this.delayed);
    const WindowClass = this.getUINameClass(name);
    if (!WindowClass && import.meta.env.DEV) console.warn(`There is no window ${name}.`);
    if (!WindowClass || (this.is(name, 'closedInWar') && this.isFightingInWar())) return null;
    this.toTop(name);
    const shown = this.open.get(name);
    if (shown) {
      shown.visible = true;
      shown.addToParent(layerOf(shown));
      shown.reShow(args ?? []);
      return shown;
    }
    this.closing.get(name)?.closeUIWindowSelf();
    return this.create(name, WindowClass, args ?? []);
  }

  /** A window that can't even be made leaves nothing behind. */
  private create(name: string, WindowClass: WindowClass, args: readonly unknown[]): UIWindow | null {
    this.showDelayPanel();
    const isMade = attempt(() => {
      const window = new WindowClass();
      window.createWnd(args);
      window.addToParent(layerOf(window));
      this.open.set(name, window);
    });
    // Whoever taps on and on loses no tap to the news.
    if (!this.is(name, 'passing')) endDoubleTap();
    const window = this.getPanelByName(name);
    if (!isMade) {
      this.forget(name);
      this.hiddenDelayPanel();
    }
    if (this.closedInCreation.delete(name)) this.hidePanelByName(name);
    return window;
  }

  /** The script of a window has come: the window takes the place of what stood in for it, and nobody hears of that. */
  replace(standIn: LateWindow, WindowClass: WindowClass, args: readonly unknown[]): UIWindow | null {
    const name = nameOf(standIn);
    const { parent, visible } = standIn;
    const place = parent?.getChildIndex(standIn) ?? 0;
    this.open.delete(name);
    standIn.dispose();
    const window = this.create(name, WindowClass, args);
    if (!window) return null;
    parent?.setChildIndex(window, place);
    if (!visible) window.visible = false;
    return window;
  }

  private isFightingInWar(): boolean {
    return service('EmperorData')?.getIsKuaFuGoFight(true) ?? false;
  }

  private toTop(name: string): void {
    this.forget(name);
    this.order.push(name);
  }

  private forget(name: string): void {
    this.order = this.order.filter((other) => other !== name);
  }

  /** Opens a window later, unless another opens before. */
  delayShowPanel<Name extends WindowName>(ms: number, name: Name, ...args: WindowArgs<Name>): void {
    if (ms <= 0) return;
    cancelDelay(this.delayed);
    this.delayed = delay(ms, () => this.showPanel(name, ...args));
  }

  hidePanel(window: WindowName | UIWindow): void {
    this.hidePanelByName(typeof window === 'string' ? window : nameOf(window));
  }

  hidePanelByName(name: string, immediately = false): void {
    const window = this.open.get(name);
    if (!window) {
      if (this.order.includes(name)) this.closedInCreation.add(name);
      return;
    }
    closeClicked(window);
    this.forget(name);
    this.open.delete(name);
    this.closing.set(name, window);
    window.onDestroy(!immediately, () => {
      if (this.closing.get(name) === window) this.closing.delete(name);
    });
    if (!this.is(name, 'passing')) this.getTopPanel()?.reShow();
  }

  /**
   * Closes every window at once; the ones that are always on, or still to be seen, stay unless `all` is set. Only those who
   * are left hear of it, so that no window opens what comes after another one while it's about to close itself.
   */
  hideAllPanel(all = false): void {
    this.closedTogether = [];
    for (const name of [...this.order].reverse())
      if (!this.stays(name) && (all || !this.staysInGame(name))) this.hidePanelByName(name, true);
    const closed = this.closedTogether;
    this.closedTogether = null;
    for (const name of closed) this.tellClosed(name);
  }

  private stays(name: string): boolean {
    const outlivesLine = this.open.get(name)?.outlivesLine ?? false;
    return name === NEEDS_ANSWER || (SceneManager.it().isRenewing && outlivesLine);
  }

  private staysInGame(name: string): boolean {
    return this.is(name, 'lasting') || (this.open.get(name)?.waitsUnseen ?? false);
  }

  /** The main screen is there again: what has outlived the broken line lies over it, as before. */
  bringBack(): void {
    for (const [name, window] of this.open) {
      if (!window.outlivesLine) continue;
      this.toTop(name);
      window.addToParent(layerOf(window));
    }
  }

  /** Windows say so when they're gone. */
  tellClosed(name: string): void {
    if (this.closedTogether) this.closedTogether.push(name);
    else CGame.dispatchEvent(e.e21002, name);
  }

  /** Null also while the window's script is loading. */
  getPanel<Name extends WindowName>(name: Name): Windows[Name] | null {
    return itself<Name>(this.getPanelByName(name));
  }

  getPanelByName(name: string): UIWindow | null {
    return this.open.get(name) ?? null;
  }

  /** Whether the window is open, hidden or not. */
  isVisible(name: WindowName): boolean {
    return this.open.has(name);
  }

  setPanelVisible(name: string, visible: boolean): void {
    const window = this.open.get(name);
    if (window) window.visible = visible;
  }

  getUINameClass(name: string): WindowClass | null {
    const found = classOf(name);
    return found && found.prototype instanceof UIWindow ? (found as WindowClass) : null;
  }

  /** As its file says where it registers, also before its script is there. */
  is(name: string, kind: WindowKind): boolean {
    return this.getUINameClass(name)?.form.is?.includes(kind) ?? false;
  }

  /** The open ones of a kind, hidden or not. */
  openOf(kind: WindowKind): UIWindow[] {
    return [...this.open].flatMap(([name, window]) => (this.is(name, kind) ? window : []));
  }

  hideAllOf(kind: WindowKind): void {
    for (const name of this.order.filter((one) => this.is(one, kind))) this.hidePanelByName(name);
  }

  /** Whether the player is in a window, other than those in `ignored`. */
  hasPanelOpen(ignored: readonly string[] = []): boolean {
    return this.order.some((name) => !this.is(name, 'background') && !ignored.includes(name));
  }

  /** Whether a window lies over another one. */
  isUnderOthers(window: string): boolean {
    return this.order.slice(this.order.indexOf(window) + 1).some((name) => !this.is(name, 'background'));
  }

  getTopPanelName(): string {
    return this.order.findLast((name) => !this.is(name, 'passing')) ?? '';
  }

  getTopPanel(): UIWindow | null {
    return this.getPanelByName(this.getTopPanelName());
  }

  /** Names of the open full-screen windows, bottom first. */
  getFullScreenWnd(): string[] {
    return this.order.filter((name) => this.getUINameClass(name)?.form.coversMap);
  }

  /** Battles hide all windows, also those that others cover now, and show them again when they end, but for what waits. */
  setFullPanelVisible(visible: boolean): void {
    if (visible) this.locked = [];
    for (const name of this.order) {
      const window = this.open.get(name);
      if (!window || this.is(name, 'overBattles')) continue;
      if (visible && (window.visible || window.waitsUnseen)) continue;
      window.visible = visible;
      this.locked.push(name);
    }
  }

  isLockedVisiblePanel(name: string): boolean {
    return this.locked.includes(name);
  }

  /** Covers the screen while a request is under way; needs the common package. */
  showDelayPanel(): void {
    if (!CGame.initCommonRes) return;
    this.waiting ??= this.createDelayPanel();
    if (!this.waiting) return;
    root.addChild(this.waiting);
    this.waiting.show();
  }

  get isCovered(): boolean {
    return Boolean(this.waiting?.parent);
  }

  private createDelayPanel(): DelayPanel | null {
    const PanelClass = classOf('CommonDelayPanel') as (new () => DelayPanel) | null;
    const panel = PanelClass && new PanelClass();
    panel?.createWnd([]);
    return panel;
  }

  /** Stays while the player is brought back into the game: until then nothing he does would reach the server. */
  hiddenDelayPanel(): void {
    if (!journey.isReturning) this.waiting?.hidden();
  }

  reSize(width: number, height: number): void {
    for (const window of this.open.values()) attempt(() => window.reSize(width, height));
    this.waiting?.reSize(width, height);
  }
}
