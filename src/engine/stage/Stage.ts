// The root of everything on screen: its size in stage units, scale mode, frame rate, and the window's events.
import { Container } from '../display/Container';
import { EventDispatcher } from '../events/EventDispatcher';
import { type Layout, layOut, type ScaleMode, type Size } from './layout';

type WindowEvents = { resize: []; activate: []; deactivate: [] };

/** A resize handler may change the scale mode, which resizes again: it settles soon or never. */
const MAX_RESIZES = 4;

export class Stage extends Container {
  /** The value set, not a measured one. */
  frameRate = 30;
  layout: Layout;
  private readonly events = new EventDispatcher<WindowEvents>();
  private _scaleMode: ScaleMode = 'showAll';
  private _orientation: 'auto' | 'portrait' = 'auto';
  private content: Size = { width: 750, height: 1334 };
  private window: Size = this.content;
  private telling = false;

  constructor() {
    super();
    this.name = 'stage';
    this.setStage(this);
    this.touchEnabled = true;
    this.layout = layOut(this._scaleMode, this.window, this.content, false);
  }

  get stageWidth(): number {
    return this.layout.stageWidth;
  }

  get stageHeight(): number {
    return this.layout.stageHeight;
  }

  get scaleMode(): ScaleMode {
    return this._scaleMode;
  }

  set scaleMode(mode: ScaleMode) {
    this._scaleMode = mode;
    this.fit();
  }

  /** Portrait: a phone that lies on its side shows the game turned. */
  get orientation(): 'auto' | 'portrait' {
    return this._orientation;
  }

  set orientation(orientation: 'auto' | 'portrait') {
    this._orientation = orientation;
    this.fit();
  }

  setContentSize(width: number, height: number): void {
    this.content = { width, height };
    this.fit();
  }

  setWindowSize(width: number, height: number): void {
    this.window = { width, height };
    this.fit();
  }

  private fit(): void {
    const turned = this._orientation === 'portrait' && this.window.width > this.window.height;
    const layout = layOut(this._scaleMode, this.window, this.content, turned);
    if (JSON.stringify(layout) === JSON.stringify(this.layout)) return;
    this.layout = layout;
    if (this.telling) return;
    this.telling = true;
    for (let told: Layout | null = null, i = 0; told !== this.layout && i < MAX_RESIZES; i++) {
      told = this.layout;
      this.events.emit('resize');
    }
    this.telling = false;
  }

  onResize(fn: () => void, owner?: object): void {
    this.events.on('resize', fn, owner);
  }

  /** Whether the page or app is in front. */
  isActive = true;

  /** The page or app comes to the front. */
  onActivate(fn: () => void, owner?: object): void {
    this.events.on('activate', fn, owner);
  }

  onDeactivate(fn: () => void, owner?: object): void {
    this.events.on('deactivate', fn, owner);
  }

  override offAll(owner?: object): this {
    this.events.offAll(owner);
    return super.offAll(owner);
  }

  tellActive(active: boolean): void {
    this.isActive = active;
    this.events.emit(active ? 'activate' : 'deactivate');
  }

  /** Touches that meet nothing else meet the stage. */
  override covers(): boolean {
    return true;
  }
}

export const stage = new Stage();
