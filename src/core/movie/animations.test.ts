import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import {
  Container,
  RenderTexture,
  resources,
  type SkeletonDisplay,
  type SkeletonFile,
  skeletons,
  stage,
  stepFrame,
  stopClock,
} from '#engine/index';
import { LoadAsync } from '../resources/LoadAsync';
import { Armature } from './Armature';
import { Effect } from './Effect';

const skeleton: SkeletonFile = {
  parts: [{ name: 'flag', picture: 'flag' }],
  actions: { wave: { duration: 100, tracks: {} }, fall: { duration: 50, tracks: {} } },
};
const FILES: Record<string, unknown> = {
  flag_ske_json: skeleton,
  flag_tex_json: { frames: { flag: { x: 0, y: 0, w: 8, h: 8 } } },
  flag_tex_png: new RenderTexture(8, 8),
};

const loads: (() => void)[] = [];
const finishLoads = (): void => {
  while (loads.length > 0) loads.shift()?.();
};
const references = (): number | null => LoadAsync.it().getResReference('flag_tex_png');
const layer = new Container();

const create = (action = 'wave', times = 0): Armature =>
  Armature.create(layer, 'flag', action, 10, 20, times);
const displayIn = (armature: Armature): SkeletonDisplay | null =>
  armature.getChildAt(0) as SkeletonDisplay | null;

beforeAll(() => {
  stopClock();
  stage.addChild(layer);
  for (const [name, data] of Object.entries(FILES)) resources.put(name, data);
  const star = { name: 'star_json', type: 'sheet', url: '', subkeys: 'star_1,star_2,star_3' } as const;
  resources.addIndex({ groups: [], resources: [star] }, '');
});

beforeEach(() => {
  vi.spyOn(resources, 'load').mockImplementation((key, done, owner) => {
    loads.push(() => done?.call(owner, null, key));
  });
});

afterEach(() => {
  vi.restoreAllMocks();
  for (const child of [...layer.children]) (child as Armature | Effect).destroy();
  loads.length = 0;
});

test('animations of a name share what was loaded, until the last one goes', () => {
  const [first, second] = [create(), create()];
  finishLoads();
  expect(references()).toBe(2);
  first.destroy();
  first.destroy();
  expect([references(), skeletons.has('flag'), displayIn(second)?.isPlaying]).toEqual([1, true, true]);
  second.destroy();
  expect([references(), skeletons.has('flag'), displayIn(second)]).toEqual([0, false, null]);
});

test('one that goes while it loads is never built, nor is the next user of the object built twice', () => {
  const begun = vi.fn();
  create().destroy();
  const next = create();
  next.setBeginCallBack(begun, {}, 1);
  finishLoads();
  expect([next.numChildren, references(), begun.mock.calls]).toEqual([1, 1, [[1]]]);
});

test('the current action isn’t begun again, another one is; the end is told after the last time', () => {
  const ended = vi.fn();
  const armature = create('fall', 1);
  armature.setCompleteCallBack(ended, {}, 'fallen');
  finishLoads();
  const play = vi.spyOn(displayIn(armature) as SkeletonDisplay, 'play');
  armature.setAction('fall', 1);
  expect(play).not.toHaveBeenCalled();
  stepFrame(60);
  expect(ended.mock.calls).toEqual([['fallen']]);
  armature.setPlaySpeed(2);
  armature.setAction('wave', 0);
  expect(play).toHaveBeenCalledWith('wave', 0);
  expect(displayIn(armature)?.timeScale).toBe(2);
});

test('one that ends off the stage gives everything back when its window closes', () => {
  const window = stage.addChild(new Container());
  Armature.create(window, 'flag', 'wave', 0, 0, 0, 1, true);
  finishLoads();
  window.removeFromParent();
  expect([references(), window.numChildren]).toEqual([0, 0]);
});

test('an effect shows its pictures one after the other, then goes', () => {
  const shown: string[] = [];
  const ends: string[] = [];
  const pictures = ['star_1', 'star_2', 'star_3'];
  vi.spyOn(resources, 'get').mockImplementation((key) => {
    if (!pictures.includes(key)) return null;
    shown.push(key);
    return new RenderTexture(20, 10) as never;
  });
  const effect = Effect.create(layer, 'star', ['star_json'], 5, 5, false, 'add');
  effect.setFrameCompleteCB(() => ends.push('played'), {});
  effect.setCompleteCB(() => ends.push('gone'), {});
  stepFrame(50);
  expect(shown).toEqual([]);
  finishLoads();
  for (let i = 0; i < 3; i++) stepFrame(50);
  expect([shown, effect.anchorX, effect.blendMode]).toEqual([['star_1', 'star_2'], 10, 'add']);
  for (let i = 0; i < 4; i++) stepFrame(50);
  expect([shown, ends, layer.numChildren]).toEqual([pictures, ['played', 'gone'], 0]);
  Effect.createDelay(layer, 'star', ['star_json'], 0, 0);
  expect(layer.numChildren).toBe(0);
  stepFrame(1);
  finishLoads();
  for (let i = 0; i < 8; i++) stepFrame(50);
  expect(shown.slice(3)).toEqual(['star_1', 'star_2', 'star_3', 'star_1']);
});
