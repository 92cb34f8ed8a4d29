import { afterEach, beforeEach, expect, test } from 'vitest';
import { Container, type DisplayObject, Sprite, stage, type TouchType } from '../index';
import { touchBegin, touchCancel, touchEnd, touchMove } from './touches';

const TYPES: TouchType[] = [
  'touchBegin',
  'touchMove',
  'touchEnd',
  'touchTap',
  'touchReleaseOutside',
  'touchCancel',
];

let heard: string[] = [];

/** Makes the object tell of its touches: who heard what of whom. */
function listen<T extends DisplayObject>(object: T, name: string): T {
  object.name = name;
  for (const type of TYPES)
    object.on(type, (event) => heard.push(`${name}: ${type.slice(5)} ${event.target.name}`));
  return object;
}

function square(x: number): Sprite {
  const sprite = new Sprite();
  sprite.graphics.fill(0).rect(0, 0, 100, 100);
  sprite.x = x;
  sprite.touchEnabled = true;
  return sprite;
}

let row: Container;
let button: Sprite;
beforeEach(() => {
  row = listen(stage.addChild(new Container()), 'row');
  button = listen(row.addChild(square(0)), 'button');
  listen(stage.addChild(square(200)), 'other');
  listen(stage, 'stage');
  heard = [];
});
afterEach(() => {
  stage.removeChildren();
  stage.offAll();
});

test('lifted where it went down: the end reaches the stage, then the tap starts', () => {
  touchBegin(1, 10, 10);
  touchMove(1, 250, 50);
  touchEnd(1, 90, 90);
  expect(heard).toEqual([
    'button: Begin button',
    'row: Begin button',
    'stage: Begin button',
    'other: Move other',
    'stage: Move other',
    'button: End button',
    'row: End button',
    'stage: End button',
    'button: Tap button',
    'row: Tap button',
    'stage: Tap button',
  ]);
});

test('lifted elsewhere: the end goes to what lies there, then the first object is released outside', () => {
  touchBegin(1, 10, 10);
  heard = [];
  touchEnd(1, 250, 50);
  expect(heard).toEqual([
    'other: End other',
    'stage: End other',
    'button: ReleaseOutside button',
    'row: ReleaseOutside button',
    'stage: ReleaseOutside button',
  ]);
});

test('cancelled: only the object where it began hears, and nothing follows', () => {
  touchBegin(1, 10, 10);
  heard = [];
  touchCancel(1, 250, 50);
  touchEnd(1, 250, 50);
  expect(heard).toEqual(['button: Cancel button', 'row: Cancel button', 'stage: Cancel button']);
});

test('the stage hears even when a handler closes the window around the touched button', () => {
  button.on('touchBegin', () => row.removeFromParent());
  touchBegin(1, 10, 10);
  expect(heard).toEqual(['button: Begin button', 'row: Begin button', 'stage: Begin button']);
  heard = [];
  touchEnd(1, 10, 10);
  expect(heard).toEqual(['stage: End stage', 'button: ReleaseOutside button', 'row: ReleaseOutside button']);
});

test('an inner handler keeps a tap to itself', () => {
  button.on('touchTap', (event) => event.stopPropagation());
  touchBegin(1, 10, 10);
  heard = [];
  touchEnd(1, 10, 10);
  expect(heard.filter((line) => line.includes('Tap'))).toEqual(['button: Tap button']);
});

test('two fingers at most, told apart by their ids; a lifted one makes room', () => {
  const begun: number[][] = [];
  stage.on('touchBegin', ({ touchId, stageX, stageY }) => begun.push([touchId, stageX, stageY]));
  touchBegin(11, 10, 20);
  touchBegin(12, 30, 40);
  touchBegin(13, 50, 60);
  touchEnd(11, 10, 20);
  touchBegin(14, 70, 80);
  expect(begun).toEqual([
    [0, 10, 20],
    [1, 30, 40],
    [0, 70, 80],
  ]);
  touchEnd(12, 0, 0);
  touchEnd(14, 0, 0);
});

test('a touch event caused by a handler leaves the first one as it was', () => {
  const seen: number[] = [];
  button.on('touchBegin', () => touchBegin(2, 250, 50));
  button.on('touchBegin', ({ stageX }) => seen.push(stageX));
  touchBegin(1, 10, 10);
  expect(seen).toEqual([10]);
  touchEnd(1, 0, 0);
  touchEnd(2, 0, 0);
});

test('switched off, the stage takes no new touch', () => {
  stage.touchChildren = false;
  touchBegin(1, 10, 10);
  touchEnd(1, 10, 10);
  expect(heard).toEqual([]);
  stage.touchChildren = true;
  touchBegin(1, 10, 10);
  touchEnd(1, 10, 10);
  expect(heard.length).toBeGreaterThan(0);
});
