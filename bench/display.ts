// How much our display list adds to the bare drawing library, and what its habits of the map cost.
import { Container as PixiContainer, Sprite as PixiSprite, type WebGLRenderer } from 'pixi.js';
import { Bitmap, Container, EventDispatcher, stage, stepFrame } from '#engine/index';
import { renderer } from '../src/engine/stage/renderer';
import { bareRenderer, picture } from './bareLibrary';
import { average, garbage, median, ROUNDS } from './measure';
import { startOurs } from './ourStage';
import type { BenchRow } from './row';

const PICTURES = 5000;
const FRAMES = 30;

/** The main thread's time for one frame. Reading a pixel back waits for the graphics card, which isn't counted. */
function frameTime(draw: () => void, { gl }: WebGLRenderer): number {
  let sum = 0;
  for (let i = 0; i < FRAMES; i++) {
    sum += average(draw, 1);
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  }
  return sum / FRAMES;
}

async function movingPictures(): Promise<BenchRow[]> {
  const texture = picture();
  const layer = stage.addChild(new Container());
  const ours = Array.from({ length: PICTURES }, () => layer.addChild(new Bitmap(texture)));

  const bareLibrary = await bareRenderer();
  const root = new PixiContainer();
  const bare = Array.from({ length: PICTURES }, () => root.addChild(new PixiSprite(texture.source)));

  let frame = 0;
  const move = (pictures: { x: number; y: number }[]): void => {
    frame++;
    for (let i = 0; i < pictures.length; i++) {
      const one = pictures[i] as { x: number; y: number };
      one.x = (i * 7 + frame) % 750;
      one.y = (i * 13 + frame) % 1334;
    }
  };
  const drawOurs = (): void => {
    move(ours);
    stepFrame();
  };
  const drawBare = (): void => {
    move(bare);
    bareLibrary.render(root);
  };
  // In turns, so that a busy machine slows both.
  const rounds = Array.from(
    { length: ROUNDS },
    () => [frameTime(drawOurs, renderer()), frameTime(drawBare, bareLibrary)] as const,
  );
  const figures = { ours: median(rounds.map(([a]) => a)), bare: median(rounds.map(([, b]) => b)) };
  const thrownAway = { ours: await garbage(drawOurs), bare: await garbage(drawBare) };
  layer.removeFromParent();
  bareLibrary.destroy();
  return [
    { label: `${PICTURES} moving pictures, one frame`, ...figures, limit: 1.3 },
    { label: 'thrown away by each such frame', ...thrownAway, unit: 'bytes', limit: 1.5 },
  ];
}

/** A layer of its own against the same map without. */
function scrolling(): BenchRow {
  const texture = picture();
  const map = stage.addChild(new Container());
  for (let i = 0; i < 3000; i++) map.addChild(new Container()).addChild(new Bitmap(texture)).x = i % 750;
  const scroll = (): void => {
    map.x = (map.x + 1) % 100;
    stepFrame();
  };
  const figures = [false, true].map((layer) => {
    map.isLayer = layer;
    return median(Array.from({ length: ROUNDS }, () => frameTime(scroll, renderer())));
  });
  map.removeFromParent();
  return {
    label: 'a map of 3,000 cells scrolls, one frame',
    ours: figures[1] ?? 0,
    bare: figures[0],
    limit: 0.5,
  };
}

function readding(): BenchRow {
  const texture = picture();
  const layer = stage.addChild(new Container());
  const cells = Array.from({ length: 500 }, () => layer.addChild(new Bitmap(texture)));
  const sorted = cells
    .map((cell, i) => ({ cell, depth: (i * 7919) % 500 }))
    .sort((a, b) => a.depth - b.depth);
  const ours = average(() => {
    sorted.reverse();
    for (const { cell } of sorted) layer.addChild(cell);
  }, 100);
  layer.removeFromParent();
  return { label: '500 children re-added in another order', ours, limit: 1 };
}

function listening(): BenchRow[] {
  const events = new EventDispatcher<{ tick: [] }>();
  const heard = { count: 0 };
  const hear = (): void => {
    heard.count++;
  };
  for (let i = 0; i < 1000; i++) events.on('tick', hear, {});
  const owner = {};
  const change = average(() => events.on('tick', hear, owner).off('tick', hear, owner), 2000) * 1000;
  const raise = average(() => events.emit('tick'), 2000) * 1000;
  return [
    { label: 'one more of 1,000 listeners added and removed', ours: change, unit: 'µs', limit: 50 },
    { label: 'event raised for 1,000 listeners', ours: raise, unit: 'µs', limit: 100 },
  ];
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    return [...(await movingPictures()), scrolling(), readding(), ...listening()];
  },
};
