// Puts the stage on the page: makes the canvas, follows the window, hears its pointers and runs the frames.
import { extensions, FilterPipe, FilterSystem, WebGLRenderer } from 'pixi.js';
import { teachShaderGrey } from '../display/grey';
import { now } from '../time/clock';
import { fitCanvas } from './fitCanvas';
import { followWindow } from './followWindow';
import { runFrame } from './frame';
import { type ScaleMode, toStage } from './layout';
import { makePacer } from './pace';
import { setRenderer } from './renderer';
import { stage } from './Stage';
import { touchBegin, touchCancel, touchEnd, touchMove, wheelTurned } from './touches';

export interface StartOptions {
  contentWidth?: number;
  contentHeight?: number;
  scaleMode?: ScaleMode;
  frameRate?: number;
  /** Keeps the last frame readable, for screenshots of the canvas alone. */
  preserveDrawing?: boolean;
}

// The only extension we use: the library's own pointer events and aids would run beside ours.
extensions.add(FilterSystem, FilterPipe);

/** Displays with at least this many pixels for each of the page's need no smoothing of edges. */
const DENSE = 2;

export async function startEngine(player: HTMLElement, options: StartOptions = {}): Promise<void> {
  if (options.frameRate) stage.frameRate = options.frameRate;
  if (options.scaleMode) stage.scaleMode = options.scaleMode;
  stage.setContentSize(options.contentWidth ?? 750, options.contentHeight ?? 1334);
  followWindow(player);
  document.addEventListener('visibilitychange', () => stage.tellActive(!document.hidden));
  const { stageWidth, stageHeight, scale } = stage.layout;
  const renderer = new WebGLRenderer();
  await renderer.init({
    // At once as large as it will be: a change of size costs a phone a good part of a frame.
    width: stageWidth,
    height: stageHeight,
    resolution: scale * devicePixelRatio,
    antialias: devicePixelRatio < DENSE,
    backgroundAlpha: 0,
    preserveDrawingBuffer: options.preserveDrawing ?? false,
    skipExtensionImports: true,
  });
  teachShaderGrey(renderer.limits.maxBatchableTextures);
  setRenderer(renderer);
  const { canvas } = renderer;
  // The library forgets the pictures on a lost card's first 16 units only, and hears of it first.
  canvas.addEventListener('webglcontextrestored', () => renderer.texture.resetState());
  canvas.style.cssText =
    'position:absolute;left:0;top:0;transform-origin:0 0;touch-action:none;user-select:none;-webkit-user-select:none';
  // Until there is a first picture, the page needn't lay an empty one over the others.
  canvas.hidden = true;
  player.append(canvas);
  fitCanvas();
  hearPointers(player, canvas);
  runFrames();
}

function hearPointers(player: HTMLElement, canvas: HTMLCanvasElement): void {
  const placeOf = (event: MouseEvent) => {
    const { left, top } = player.getBoundingClientRect();
    return toStage(stage.layout, event.clientX - left, event.clientY - top);
  };
  const pass = (touch: typeof touchBegin) => (event: PointerEvent) => {
    const { x, y } = placeOf(event);
    touch(event.pointerId, x, y, now() - (performance.now() - event.timeStamp));
  };
  const begin = pass(touchBegin);
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button === 0) begin(event);
  });
  // A finger may leave the canvas before it is lifted.
  window.addEventListener('pointermove', pass(touchMove));
  window.addEventListener('pointerup', pass(touchEnd));
  window.addEventListener('pointercancel', pass(touchCancel));
  canvas.addEventListener('wheel', (event) => {
    const { x, y } = placeOf(event);
    wheelTurned.run(event.deltaY, x, y);
    event.preventDefault();
  });
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}

function runFrames(): void {
  const isOurs = makePacer();
  const onFrame = (time: number): void => {
    requestAnimationFrame(onFrame);
    if (isOurs(time, stage.frameRate)) runFrame();
  };
  requestAnimationFrame(onFrame);
}
