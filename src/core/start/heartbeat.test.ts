// The server hears from a player at an even pace, however slow his device is.
import { beforeAll, expect, test, vi } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { CGame } from '../hub/CGame';
import { GlobalMgr } from '../net/GlobalMgr';
import { Net } from '../net/Net';
import { ResourceMgr } from '../resources/ResourceMgr';
import { BaseScene } from '../scenes/BaseScene';
import { SceneManager } from '../scenes/SceneManager';
import { MainControl } from './MainControl';

class EmptyScene extends BaseScene {
  override onEnter(): void {}
  override onExit(): void {}
}

beforeAll(() => {
  stopClock();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(ResourceMgr.it(), 'start').mockImplementation(() => {});
  vi.spyOn(Net.getConnection(), 'getIsConnect').mockReturnValue(true);
  vi.spyOn(Net.getConnection(), 'beat').mockReturnValue(true);
  SceneManager.it().register(SceneConsts.Login, new EmptyScene());
  MainControl.it().init();
  CGame.dispatchEvent(e.e12001);
});

test.each([60, 14, 7])('at %i frames a second it comes every 1.9 s on average', (frames) => {
  const beats = vi.spyOn(GlobalMgr.it(), 'C2SWG').mockImplementation(() => {});
  beats.mockClear();
  for (let i = 0; i < frames * 190; i++) stepFrame(1000 / frames);
  expect(Math.abs(beats.mock.calls.length - 100)).toBeLessThanOrEqual(1);
});
