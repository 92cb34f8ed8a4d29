// The root of everything on screen: its size in stage units, scale mode, frame rate, and the window's events.
import { Container } from '../display/Container';
import { EventDispatcher } from '../events/EventDispatcher';
import { type Layout, layOut, type ScaleMode } from './layout';

type StageEvents = { resize: []; activate: []; deactivate: [] };

/** A resize handler may change the scale mode, which resizes again: it settles at once or never. */
const MAX_RESIZES = 4;

export class Stage extends Container {
  readonly events = new EventDispatcher<StageEvents>();
  /** The value set, not a measured one. */
  frameRate = 30;
  orientation: 'auto' | 'portrait' = 'auto';
  layout: Layout;
  private mode: ScaleMode = 'showAll';
  private window = { width: 750, height: 1334 };
  private content = { width: 750, height: 1334 };
  private telling = false;

  constructor() {
    super();
    this.name = 'stage';
    this.stage = this;
    this.touchEnabled = true;
    this.layout = layOut(this.mode, this.window, this.content);
  }

  get stageWidth(): number {
    return this.layout.stageWidth;
  }

  get stageHeight(): number {
    return this.layout.stageHeight;
  }

  get scaleMode(): ScaleMode {
    return this.mode;
  }

  set scaleMode(mode: ScaleMode) {
    if (mode === this.mode) return;
    this.mode = mode;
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
    const before = this.layout;
    this.layout = layOut(this.mode, this.window, this.content);
    const { stageWidth, stageHeight, scale } = this.layout;
    if (before.stageWidth === stageWidth && before.stageHeight === stageHeight && before.scale === scale)
      return;
    if (this.telling) return;
    this.telling = true;
    for (let told: Layout | null = null, i = 0; told !== this.layout && i < MAX_RESIZES; i++) {
      told = this.layout;
      this.events.emit('resize');
    }
    this.telling = false;
  }

  /** Touches that meet nothing else meet the stage. */
  override covers(): boolean {
    return true;
  }
}

export const stage = new Stage();
