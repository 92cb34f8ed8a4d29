/*
 * Checks that a feature that throws on the way into the game stops neither the join nor the other
 * managers, and that the heartbeat keeps its pace at different frame rates. Small objects
 * registered as services take the calls. The setup runs init and then the login event, which opens
 * the login scene and adds update to the ticker; the heartbeat test needs both, since update sends
 * nothing without a scene.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { CGame } from '../hub/CGame';
import { GlobalMgr } from '../net/GlobalMgr';
import { registerManager } from '../net/managers';
import { Net } from '../net/Net';
import { register } from '../registry';
import { ResourceMgr } from '../resources/ResourceMgr';
import { BaseScene } from '../scenes/BaseScene';
import { SceneManager } from '../scenes/SceneManager';
import { MainControl } from './MainControl';

class EmptyScene extends BaseScene {
  override onEnter(): void {}
  override onExit(): void {}
}

function fail(): never {
  throw new Error('broken feature');
}

/** A class of which there is one object, which does only this. */
const single = <Methods>(methods: Methods) =>
  class {
    static it = () => methods;
  };

const hear = vi.fn();
const joinGame = vi.fn();

beforeAll(() => {
  stopClock();
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  vi.spyOn(ResourceMgr.it(), 'start').mockImplementation(() => {});
  vi.spyOn(Net.getConnection(), 'getIsConnect').mockReturnValue(true);
  vi.spyOn(Net.getConnection(), 'beat').mockReturnValue(true);
  registerManager('BrokenMgr', single({ registerMsg: fail }));
  registerManager('NextMgr', single({ registerMsg: hear }));
  register<string>('GameStart', single({ prepareStores: fail }));
  register<string>('LoginMgr', single({ init() {}, sendResLoadingTime() {}, C2SJoinGame: joinGame }));
  SceneManager.it().register(SceneConsts.Login, new EmptyScene());
  MainControl.it().init();
  CGame.dispatchEvent(e.e12001);
});

test('features that fail on the way in keep neither the player out nor others from their messages', () => {
  // prepareStores throws in here; attempt catches it, and C2SJoinGame still follows.
  CGame.dispatchEvent(e.e12002, 0);
  expect(hear).toHaveBeenCalledOnce();
  expect(joinGame).toHaveBeenCalledOnce();
});

test.each([60, 14, 7])('at %i frames a second the heartbeat comes every 1.9 s on average', (frames) => {
  const beats = vi.spyOn(GlobalMgr.it(), 'C2SWG').mockImplementation(() => {});
  beats.mockClear();
  // Each case lasts 190 s, which makes 100 beats of 1900 ms. At 7 frames a second a beat falls due
  // in the 14th frame, at 2000 ms: without the carried remainder there would be only 95.
  for (let i = 0; i < frames * 190; i++) stepFrame(1000 / frames);
  // One beat more or less is allowed, as the remainder of the case before carries over.
  expect(Math.abs(beats.mock.calls.length - 100)).toBeLessThanOrEqual(1);
});
