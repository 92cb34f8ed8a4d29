import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AFTools, stage, startEngine, stepFrame, TextField, TextInput } from '../index';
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

test('equal texts share a place, and places come back when texts change or leave', () => {
  const before = atlasUse().used;
  const fields = Array.from({ length: 20 }, () => stage.addChild(new TextField('same')));
  stepFrame();
  expect(atlasUse().used).toBe(before + 1);
  for (let i = 0; i < 400; i++) {
    (fields[0] as TextField).text = `countdown ${i}`;
    stepFrame();
  }
  expect(atlasUse().pages).toBeLessThanOrEqual(2);
  stage.removeChildren();
  expect(atlasUse().used).toBe(before);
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
