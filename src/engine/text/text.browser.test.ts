import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { textureOf } from '../display/loadPicture';
import {
  AFTools,
  Bitmap,
  Container,
  RenderTexture,
  stage,
  startEngine,
  stepFrame,
  TextField,
  TextInput,
} from '../index';
import { settleDrawing } from '../stage/beforeDrawing';
import { capabilities } from '../stage/capabilities';
import { renderer } from '../stage/renderer';
import { touchBegin, touchEnd } from '../stage/touches';
import { atlasUse } from './TextAtlas';

beforeAll(async () => {
  document.body.style.margin = '0';
  const player = document.createElement('div');
  player.style.cssText = 'position:absolute;width:750px;height:1334px';
  document.body.append(player);
  await startEngine(player);
});
beforeEach(() => {
  stage.removeChildren();
  AFTools.textRTL = false;
});

/** Columns of the stage in which anything is drawn, in a band of rows. */
function inkBetween(top: number, bottom: number): [left: number, right: number] {
  stepFrame();
  const { gl } = renderer();
  const height = bottom - top;
  const pixels = new Uint8Array(750 * height * 4);
  gl.readPixels(0, stage.stageHeight - bottom, 750, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  const columns = new Set<number>();
  for (let i = 0; i < pixels.length; i += 4) if ((pixels[i] ?? 0) > 100) columns.add((i / 4) % 750);
  return [Math.min(...columns), Math.max(...columns)];
}

test('sizes are right in the same call, with and without a fixed width, off the stage', () => {
  const field = new TextField('Hello');
  const natural = field.width;
  expect(natural).toBeGreaterThan(40);
  field.text = 'Hello Hello Hello';
  expect(field.width).toBeGreaterThan(natural * 2.5);
  field.width = natural * 1.5;
  expect(field.numLines).toBe(3);
  expect(field.height).toBe(90);
  field.resetSize();
  expect(field.numLines).toBe(1);
  field.width = 0;
  expect(field.numLines).toBe(0);
});

test('a text is drawn where its alignment puts it', () => {
  const field = stage.addChild(new TextField('WWW'));
  Object.assign(field, { x: 100, width: 400, align: 'right', y: 100 });
  const [left, right] = inkBetween(100, 130);
  expect(Math.abs(right - 500)).toBeLessThan(4);
  expect(Math.abs(left - (500 - field.textWidth))).toBeLessThan(4);
});

test('right to left, a run ends as far from the right edge as it would begin from the left', () => {
  const field = new TextField();
  field.runs = [{ text: 'WW' }, { text: 'W', color: 0x000040 }];
  field.width = 400;
  stage.addChild(field);
  const [, usualRight] = inkBetween(0, 30);
  AFTools.textRTL = true;
  field.text = '';
  field.runs = [{ text: 'WW' }, { text: 'W', color: 0x000040 }];
  const [left, right] = inkBetween(0, 30);
  expect(Math.abs(right - 400)).toBeLessThan(4);
  expect(Math.abs(400 - left - usualRight)).toBeLessThan(4);
});

test('texts share what is drawn, and give it back when they change or leave', () => {
  const before = atlasUse().pieces;
  const fields = Array.from({ length: 20 }, () => stage.addChild(new TextField('same words 1')));
  stepFrame();
  expect(atlasUse().pieces).toBe(before + 3);
  for (let i = 0; i < 2000; i++) {
    (fields[0] as TextField).text = `name${i}`;
    settleDrawing();
  }
  expect(atlasUse().pages).toBe(1);
  stage.removeChildren();
  expect(atlasUse().pieces).toBe(before);
});

test('a hidden text is drawn when it appears', () => {
  const window = stage.addChild(new Container());
  window.visible = false;
  window.addChild(new TextField('WWW'));
  const before = atlasUse().pieces;
  stepFrame();
  expect(atlasUse().pieces).toBe(before);
  window.visible = true;
  expect(inkBetween(0, 30)[0]).toBeLessThan(4);
});

test('marks piled up on a letter stay near it', () => {
  const field = stage.addChild(new TextField(`W${'\u0300\u0330'.repeat(400)}`));
  Object.assign(field, { size: 100, y: 300 });
  expect(inkBetween(300, 400)[0]).toBeLessThan(20);
  expect(inkBetween(0, 190)[0]).toBe(Number.POSITIVE_INFINITY);
  expect(inkBetween(540, 700)[0]).toBe(Number.POSITIVE_INFINITY);
});

test('a text much wider than a page is seen to its end', () => {
  AFTools.textRTL = true;
  const field = stage.addChild(new TextField('W'.repeat(200)));
  field.x = 700 - field.width;
  const [left, right] = inkBetween(0, 30);
  expect(left).toBeLessThan(4);
  expect(Math.abs(right - 700)).toBeLessThan(4);
});

test('a picture of texts that are not on the stage keeps nothing of them', () => {
  const before = atlasUse().pieces;
  const picture = new RenderTexture(200, 40);
  picture.draw(new TextField('WWW'));
  stage.addChild(new Bitmap(picture));
  expect(inkBetween(0, 30)[0]).toBeLessThan(4);
  expect(atlasUse().pieces).toBe(before);
});

test('texts and pictures come back after the graphics card was lost, also beyond the first 16', async () => {
  stage.addChild(new TextField('WWW'));
  const { gl, canvas } = renderer();
  const pictures = Array.from({ length: 20 }, (_, i) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 10, height: 10 });
    const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    pen.fillStyle = 'white';
    pen.fillRect(0, 0, 10, 10);
    return Object.assign(stage.addChild(new Bitmap(textureOf(canvas))), { x: 100 + 15 * i });
  });
  const seen = inkBetween(0, 30);
  expect(seen[1]).toBeGreaterThan(pictures.at(-1)?.x ?? 0);
  const card = gl.getExtension('WEBGL_lose_context');
  const heard = (type: string): Promise<unknown> =>
    new Promise((done) => canvas.addEventListener(type, done, { once: true }));
  const lost = heard('webglcontextlost');
  card?.loseContext();
  await lost;
  // The browser lets the card come back only when all have heard of the loss.
  await new Promise((done) => setTimeout(done));
  stepFrame();
  const restored = heard('webglcontextrestored');
  card?.restoreContext();
  await restored;
  expect(inkBetween(0, 30)).toEqual(seen);
});

test('tapping a link hands over its text', () => {
  const field = stage.addChild(new TextField('see [url=12,30]here[/url]'));
  field.markup = field.links = field.touchEnabled = true;
  const heard = vi.fn();
  field.on('link', heard);
  for (const x of [5, field.textWidth - 5]) {
    touchBegin(1, x, 10);
    touchEnd(1, x, 10);
  }
  expect(heard.mock.calls).toEqual([['12,30']]);
});

test('an input cuts what is typed to its limits; code may write beyond them without a change', () => {
  const input = stage.addChild(new TextInput());
  Object.assign(input, { width: 300, height: 40, maxChars: 3, restrict: '0-9', prompt: 'number' });
  const changed = vi.fn(() => {
    input.text = 'by code';
  });
  input.on('change', changed);
  input.text = 'abcdef';
  expect(input.text).toBe('abcdef');
  input.focus();
  const box = document.querySelector('input') as HTMLInputElement;
  expect(document.activeElement).toBe(box);
  box.value = 'a1b2c3d4';
  box.dispatchEvent(new InputEvent('input'));
  expect(changed).toHaveBeenCalledTimes(1);
  expect(input.text).toBe('by code');
  input.removeFromParent();
  expect(document.querySelector('input')).toBeNull();
});

test('what is being composed is told at once and cut only when it is done', () => {
  const input = stage.addChild(new TextInput());
  Object.assign(input, { width: 300, height: 40, maxChars: 2 });
  const cut = vi.fn();
  input.on('cut', cut);
  input.focus();
  const box = document.querySelector('input') as HTMLInputElement;
  box.value = 'ni hao';
  box.dispatchEvent(new InputEvent('input', { isComposing: true }));
  expect([input.text, box.value]).toEqual(['ni', 'ni hao']);
  expect(cut).not.toHaveBeenCalled();
  box.value = '你好吗';
  touchBegin(1, 700, 1300);
  touchEnd(1, 700, 1300);
  expect([input.text, input.focused]).toEqual(['你好', false]);
  expect(cut).toHaveBeenCalledOnce();
});

test('the input lies over the text that it replaces, also when that moves', () => {
  const window = stage.addChild(new Container());
  const input = window.addChild(new TextInput());
  Object.assign(input, { width: 200, height: 40 });
  window.x = 100;
  window.scaleX = window.scaleY = 1.5;
  input.focus();
  const box = document.querySelector('input') as HTMLInputElement;
  window.y = 300;
  stepFrame();
  const { x, width, top, bottom } = box.getBoundingClientRect();
  expect([x, width]).toEqual([100, 300]);
  expect((top + bottom) / 2).toBeCloseTo(300 + (input.field.size / 2) * 1.5, 0);
});

test('keys that cover half of the screen lift the page under the line that is typed in', () => {
  const seen = window.visualViewport as VisualViewport;
  const input = stage.addChild(new TextInput());
  Object.assign(input, { x: 20, y: 1200, width: 400, height: 40 });
  const keys = (height: number): void => {
    Object.defineProperty(seen, 'height', { configurable: true, get: () => window.innerHeight - height });
    seen.dispatchEvent(new Event('resize'));
  };
  const covered = (): number => {
    const box = document.querySelector('input') as HTMLInputElement;
    return box.getBoundingClientRect().bottom - seen.offsetTop - seen.height;
  };
  const top = (): number => renderer().canvas.getBoundingClientRect().top;
  const before = top();
  input.focus();
  for (const height of [500, 700, 300]) {
    keys(height);
    expect(covered()).toBeLessThan(0);
    expect(covered(), 'no higher than it takes').toBeGreaterThan(-20);
  }
  const page = renderer().canvas.parentElement as HTMLElement;
  const { height } = page.style;
  Object.assign(page.style, { height: `${seen.height}px`, overflow: 'hidden' });
  keys(400);
  const { left, top: edge } = (document.querySelector('input') as HTMLInputElement).getBoundingClientRect();
  expect(document.elementFromPoint(left + 5, edge + 5)?.tagName, 'apps that shrink the page').toBe('INPUT');
  input.blur();
  page.style.height = height;
  expect(top()).toBe(before);
  Reflect.deleteProperty(seen, 'height');
});

test('in a window that has become smaller the page lies where it did, once the line has moved along', () => {
  const seen = window.visualViewport as VisualViewport;
  const input = stage.addChild(new TextInput());
  Object.assign(input, { x: 20, y: 1200, width: 400, height: 40 });
  const top = (): number => renderer().canvas.getBoundingClientRect().top;
  const before = top();
  input.focus();
  Object.defineProperty(seen, 'height', { configurable: true, get: () => window.innerHeight / 3 });
  seen.dispatchEvent(new Event('resize'));
  expect(top()).toBeLessThan(before);
  input.y = 100;
  stepFrame();
  expect(top()).toBe(before);
  input.blur();
  Reflect.deleteProperty(seen, 'height');
});

test('a phone that is turned while somebody types has its new size when he is done, never what the keys leave', async () => {
  vi.spyOn(capabilities, 'isMobile', 'get').mockReturnValue(true);
  const resize = vi.spyOn(stage, 'setWindowSize');
  const input = stage.addChild(new TextInput());
  input.focus();
  const player = renderer().canvas.parentElement as HTMLElement;
  const turnTo = async (width: number, height: number): Promise<void> => {
    Object.assign(player.style, { width: `${width}px`, height: `${height}px` });
    await new Promise((done) => setTimeout(done, 100));
  };
  await turnTo(1334, 300);
  input.blur();
  await turnTo(1334, 750);
  expect(resize).not.toHaveBeenCalled();
  await expect.poll(() => resize.mock.calls).toEqual([[1334, 750]]);
  vi.restoreAllMocks();
  await turnTo(750, 1334);
});
