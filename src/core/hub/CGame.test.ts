/*
 * Tests the hub's ticking events, display paths and log filter. The engine's clock is stopped and
 * moved on by hand with `stepFrame`, so the tick counts are exact. The hub's listeners are set up
 * once and serve the whole file.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { stage, stepFrame, stopClock } from '#engine/index';
import { Component, root } from '#kit/index';
import { e } from '#types/events';
import { LayerDefine } from '../scenes/LayerDefine';
import { App } from './App';
import { CGame } from './CGame';

const TICK = 30;
const owner = {};

beforeAll(() => {
  stopClock();
  stepFrame();
  CGame.initListener();
});
// Takes away just the test's listeners; the hub's own frame loop has another owner and must stay,
// as it isn't registered again.
afterEach(() => CGame.event.clear(owner));

test('seconds and 400 ms tick by themselves; after a stall the missed ones follow one per tick', () => {
  const ticks: number[] = [];
  for (const id of [e.e97777, e.e98888, e.e99999]) CGame.event.on(id, () => ticks.push(id), owner);
  const count = (id: number): number => ticks.filter((tick) => tick === id).length;
  stepFrame(3500);
  // One tick raises each event at most once, however long the stall.
  expect(ticks).toEqual([e.e99999, e.e98888, e.e97777]);
  for (let i = 0; i < 2; i++) stepFrame(TICK);
  // The mark of the seconds follows by 1000 per tick: 3500, 3530 and 3560 each lie more than 1000
  // past it. At 3590 the mark is 3000, so no second is due.
  expect(count(e.e99999)).toBe(3);
  stepFrame(TICK);
  expect(count(e.e99999)).toBe(3);
  expect(count(e.e97777)).toBe(4);
});

/** The tutorial's tables know windows and buttons by these paths. */
test('display paths name stage, root, layer and window', () => {
  root.attach(stage);
  const { UIMain, GameMain } = LayerDefine.it();
  root.addLayer(UIMain);
  const window = UIMain.addChild(new Component());
  window.name = 'BagWnd';
  expect(CGame.getFullPath(window.displayObject)).toBe('stage/uiRoot/uiMain/uiMain/BagWnd');
  // A window adds its name to the path of its display object, which already ends in that name.
  expect(CGame.getFullPath(window)).toBe('stage/uiRoot/uiMain/uiMain/BagWnd/BagWnd');
  stage.addChild(GameMain);
  GameMain.name = '';
  expect(CGame.getFullPath(GameMain)).toBe(`stage/spr_${GameMain.hashCode}`);
  expect(CGame.getFullPath(null)).toBe('null');
});

test('log lines carry the time and every argument, and the excluded ones stay away', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  App.log('C2S_Bag', 0, 'end');
  // 0 is falsy and prints as nothing, which leaves two spaces between the commas.
  expect(log).toHaveBeenCalledWith(
    expect.stringMatching(/^\[\d\d:\d\d:\d\d\.\d{3}\] C2S_Bag , {2}, end , $/),
  );
  App.addExcludeKey('C2S_WG');
  App.log('sendMsg', 'C2S_WG');
  expect(log).toHaveBeenCalledTimes(1);
});
