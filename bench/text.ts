// What a screen full of texts costs to show and to keep up to date, beside one text object per string of the bare library.
import {
  Container as PixiContainer,
  Sprite as PixiSprite,
  Text as PixiText,
  type WebGLRenderer,
} from 'pixi.js';
import { Bitmap, Container, stage, stepFrame, TextField } from '#engine/index';
import { renderer } from '../src/engine/stage/renderer';
import { bareRenderer, picture, SCALE } from './bareLibrary';
import { quickest } from './measure';
import { startOurs } from './ourStage';
import type { BenchRow } from './row';

const COUNT = 300;
const ROUNDS = 60;
/** Rounds before the browser has compiled what runs often. */
const WARM_UP = 40;
const CHANGES = 10;

/** The main thread's time; what the graphics card still has to do for others is waited for before. */
function timed(run: () => void, { gl }: WebGLRenderer): number {
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  const start = performance.now();
  run();
  return performance.now() - start;
}

let round = 0;
/** Like the texts of a ranking; none has been seen before. */
const textOf = (i: number): string => `${['Lord', 'Level', '王城', 'Power'][i % 4]} ${i * 37 + round * 1013}`;
const placeOf = (i: number): { x: number; y: number } => ({ x: (i % 5) * 150, y: Math.floor(i / 5) * 22 });

const texture = picture();

function showOurs(layer: Container): TextField[] {
  return Array.from({ length: COUNT }, (_, i) => {
    const icon = layer.addChild(new Bitmap(texture));
    const text = layer.addChild(new TextField(textOf(i)));
    Object.assign(text, { size: 22, stroke: 2, color: 0xffe0a0, ...placeOf(i) });
    Object.assign(icon, placeOf(i));
    return text;
  });
}

function showBare(layer: PixiContainer): PixiText[] {
  return Array.from({ length: COUNT }, (_, i) => {
    const icon = layer.addChild(new PixiSprite(texture.source));
    const text = new PixiText({
      text: textOf(i),
      resolution: 1,
      style: { fontSize: 22, fill: 0xffe0a0, stroke: { width: 4, join: 'round' } },
    });
    layer.addChild(text).position.copyFrom(placeOf(i));
    icon.position.copyFrom(placeOf(i));
    return text;
  });
}

/** How often the graphics card is told to draw. */
function drawCalls(draw: () => void): number {
  const { gl } = renderer();
  const { drawElements } = gl;
  let calls = 0;
  gl.drawElements = (...args) => {
    calls++;
    drawElements.apply(gl, args);
  };
  draw();
  gl.drawElements = drawElements;
  return calls;
}

/** Main-thread times of one screen: shown, and with a number that changes in every frame. */
function measureScreen<Label extends { text: string }>(
  show: () => Label[],
  draw: () => void,
  on: WebGLRenderer,
): { shown: number; changed: number } {
  let labels: Label[] = [];
  const shown = timed(() => {
    labels = show();
    draw();
  }, on);
  const changed = timed(() => {
    for (let i = 0; i < CHANGES; i++) {
      (labels[0] as Label).text = `${round}:${i}`;
      draw();
    }
  }, on);
  return { shown, changed: changed / CHANGES };
}

async function run(): Promise<BenchRow[]> {
  await startOurs();
  const bareLibrary = await bareRenderer();
  const root = new PixiContainer();

  const figures: { ours: ReturnType<typeof measureScreen>; bare: ReturnType<typeof measureScreen> }[] = [];
  let calls = 0;
  for (round = 0; round < ROUNDS; round++) {
    const layer = stage.addChild(new Container());
    layer.scaleX = layer.scaleY = 1 / SCALE;
    const ours = measureScreen(() => showOurs(layer), stepFrame, renderer());
    const bare = measureScreen(
      () => showBare(root),
      () => bareLibrary.render(root),
      bareLibrary,
    );
    if (round >= WARM_UP) figures.push({ ours, bare });
    calls = drawCalls(stepFrame);
    layer.removeFromParent();
    for (const child of root.removeChildren()) child.destroy();
  }
  bareLibrary.destroy();

  const row = (label: string, key: 'shown' | 'changed', limit: number): BenchRow => ({
    label,
    ours: quickest(figures.map(({ ours }) => ours[key])),
    bare: quickest(figures.map(({ bare }) => bare[key])),
    limit,
  });
  return [
    row(`${COUNT} texts and ${COUNT} pictures shown`, 'shown', 0.25),
    { label: 'draw calls of that screen', ours: calls, unit: 'calls', limit: 3 },
    row('a number on it changes, one frame', 'changed', 1),
  ];
}

export default { run };
