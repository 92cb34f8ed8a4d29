/*
 * Runs scene changes through the shared SceneManager and checks in a log which scenes were left
 * and entered, and in what order. The tests move time on themselves in small frames, because a
 * masked change waits for the clouds and then for two pauses. They build on each other: a test
 * begins in the scene that the one before it left current, so they can't be reordered freely.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { stage, stepFrame, stopClock } from '#engine/index';
import { root } from '#kit/index';
import { SceneConsts } from '#types/screens';
import { register } from '../registry';
import { BaseScene } from './BaseScene';
import { LayerDefine } from './LayerDefine';
import { SceneManager } from './SceneManager';

const manager = SceneManager.it();
const steps: string[] = [];

/**
 * Logs after the call to super, so an onEnter or onExit that throws in there leaves no entry.
 */
class TestScene extends BaseScene {
  constructor(private readonly name: string) {
    super();
  }

  override onEnter(): void {
    super.onEnter();
    this.addLayer(LayerDefine.it().UIMain);
    this.addTopLayer(LayerDefine.it().TopMain);
    steps.push(`enter ${this.name}`);
  }

  override onExit(): void {
    super.onExit();
    steps.push(`exit ${this.name}`);
  }
}

/** The UI framework closes windows when a scene ends. */
const windows = { hideAllPanel: vi.fn() };

beforeAll(() => {
  stopClock();
  register<string>(
    'UIManage',
    class {
      static it(): object {
        return windows;
      }
    },
  );
  manager.register(SceneConsts.Login, new TestScene('login'));
  manager.register(SceneConsts.City, new TestScene('city'));
  manager.runScene(SceneConsts.Login);
});
beforeEach(() => {
  steps.length = 0;
});

function pass(ms: number): void {
  for (let passed = 0; passed < ms; passed += 20) stepFrame(20);
}

test('scenes change behind the clouds, which stay on top until the new scene lets them go', () => {
  manager.runScene(SceneConsts.City);
  // Less than BEFORE (300 ms), so the old scene can't have left yet.
  pass(100);
  expect(steps).toEqual([]);
  pass(1500);
  expect(steps).toEqual(['exit login', 'enter city']);
  const top = LayerDefine.it().TopMain;
  expect(top.children).toHaveLength(1);
  expect(stage.children.at(-1)).toBe(top.parent);
  expect(root.children).toEqual([LayerDefine.it().UIMain]);
  manager.hideMaskPanel();
  pass(1000);
  expect(top.children).toHaveLength(0);
});

test('of two changes at once only the later one happens', () => {
  manager.runScene(SceneConsts.City);
  // Asked for before a frame has passed: the city, current since the test before, must leave once
  // and not be entered again.
  manager.runScene(SceneConsts.Login);
  pass(1500);
  expect(steps).toEqual(['exit city', 'enter login']);
});

test('a scene that fails to clear up doesn’t keep the player behind the clouds', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Thrown during the login scene's onExit: leaveScene catches it, so the exit is missing from the
  // log and loadScene still runs.
  windows.hideAllPanel.mockImplementationOnce(() => {
    throw new Error('broken window');
  });
  manager.runScene(SceneConsts.City);
  pass(1500);
  expect(steps).toEqual(['enter city']);
});

test('a scene that fails to begin lets the clouds part', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  class BrokenScene extends BaseScene {
    override onEnter(): void {
      throw new Error('broken feature');
    }
  }
  manager.register(SceneConsts.Version, new BrokenScene());
  manager.runScene(SceneConsts.Version);
  pass(3000);
  expect(LayerDefine.it().TopMain.children).toHaveLength(0);
  // Puts the city back as the current scene, on which the next test relies; the broken one had
  // become current although its onEnter failed.
  manager.runScene(SceneConsts.City);
  pass(1500);
  steps.length = 0;
});

test('unknown scenes, and the current one where that isn’t wanted, change nothing', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  manager.runScene(99 as SceneConsts);
  manager.runScene(SceneConsts.City, false, false, false);
  expect(steps).toEqual([]);
  // Without the mask the change happens within the call, so no frames are needed.
  manager.runScene(SceneConsts.City, false, false);
  expect(steps).toEqual(['exit city', 'enter city']);
});
