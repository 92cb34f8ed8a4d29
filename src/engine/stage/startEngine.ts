// Puts the stage on the page: makes the canvas, follows the window, hears its pointers and runs the frames.
import { WebGLRenderer } from 'pixi.js';
import { runFrame } from './frame';
import type { ScaleMode } from './layout';
import { setRenderer } from './renderer';
import { stage } from './Stage';
import { touchBegin, touchCancel, touchEnd, touchMove } from './touches';

export interface StartOptions {
  contentWidth?: number;
  contentHeight?: number;
  scaleMode?: ScaleMode;
  frameRate?: number;
  /** Keeps the last frame readable, for screenshots of the canvas alone. */
  preserveDrawing?: boolean;
}

/** Frames come a little early or late: this much doesn't cost one. */
const TOLERANCE = 3;

export async function startEngine(player: HTMLElement, options: StartOptions = {}): Promise<void> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    antialias: false,
    backgroundAlpha: 0,
    preserveDrawingBuffer: options.preserveDrawing ?? false,
    resolution: 1,
  });
  setRenderer(renderer);
  const canvas = renderer.canvas;
  canvas.style.cssText = 'position:absolute;touch-action:none;user-select:none;-webkit-user-select:none';
  player.append(canvas);

  if (options.frameRate) stage.frameRate = options.frameRate;
  if (options.scaleMode) stage.scaleMode = options.scaleMode;
  stage.setContentSize(options.contentWidth ?? 750, options.contentHeight ?? 1334);
  stage.events.on('resize', () => fitCanvas(renderer));
  follow(player);
  fitCanvas(renderer);
  hear(canvas);
  run();
}

/** Portrait games turn themselves when a phone lies on its side. */
const isTurned = (width: number, height: number): boolean =>
  stage.orientation === 'portrait' && width > height;

let turned = false;

function follow(player: HTMLElement): void {
  const measure = (): void => {
    const { clientWidth, clientHeight } = player;
    if (clientWidth === 0 || clientHeight === 0) return;
    turned = isTurned(clientWidth, clientHeight);
    stage.setWindowSize(turned ? clientHeight : clientWidth, turned ? clientWidth : clientHeight);
  };
  new ResizeObserver(measure).observe(player);
  measure();
  document.addEventListener('visibilitychange', () =>
    stage.events.emit(document.hidden ? 'deactivate' : 'activate'),
  );
}

/** As many pixels as the screen has; the stage's units are scaled to them. */
function fitCanvas(renderer: WebGLRenderer): void {
  const { stageWidth, stageHeight, scale, left, top } = stage.layout;
  const density = scale * (globalThis.devicePixelRatio || 1);
  renderer.resolution = density;
  renderer.resize(stageWidth, stageHeight);
  const { style } = renderer.canvas;
  style.width = `${stageWidth * scale}px`;
  style.height = `${stageHeight * scale}px`;
  style.left = `${turned ? 0 : left}px`;
  style.top = `${turned ? 0 : top}px`;
  style.transformOrigin = '0 0';
  style.transform = turned ? `translateX(${stageHeight * scale + top}px) rotate(90deg)` : '';
}

function hear(canvas: HTMLCanvasElement): void {
  const pass = (touch: (pointer: number, x: number, y: number) => void) => (event: PointerEvent) => {
    const area = canvas.getBoundingClientRect();
    const { scale } = stage.layout;
    const x = event.clientX - area.left;
    const y = event.clientY - area.top;
    if (turned) touch(event.pointerId, y / scale, (area.width - x) / scale);
    else touch(event.pointerId, x / scale, y / scale);
  };
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    pass(touchBegin)(event);
  });
  // A finger may leave the canvas before it is lifted.
  window.addEventListener('pointermove', pass(touchMove));
  window.addEventListener('pointerup', pass(touchEnd));
  window.addEventListener('pointercancel', pass(touchCancel));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}

function run(): void {
  let due = 0;
  const onFrame = (time: number): void => {
    requestAnimationFrame(onFrame);
    if (time < due - TOLERANCE) return;
    const period = 1000 / stage.frameRate;
    due = Math.max(due + period, time);
    runFrame();
  };
  requestAnimationFrame(onFrame);
}
