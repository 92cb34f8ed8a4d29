import { beforeEach, expect, test } from 'vitest';
import { Container, type DisplayObject, Point, Rectangle, Sprite, stage, stepFrame } from '../index';

beforeEach(() => stage.removeChildren());

const TREE_EVENTS = ['added', 'removed', 'addedToStage', 'removedFromStage'] as const;

function log(object: DisplayObject, name: string, into: string[]): void {
  for (const type of TREE_EVENTS) object.on(type, () => into.push(`${name} ${type}`));
}

const square = (size: number): Sprite => {
  const sprite = new Sprite();
  sprite.graphics.fill(0).rect(0, 0, size, size);
  return sprite;
};

test('points convert through scaled, turned and anchored parents at once, on the stage or not', () => {
  const parent = new Container();
  const child = parent.addChild(new Sprite());
  Object.assign(parent, { x: 100, y: 50, scaleX: 2, scaleY: -1 });
  Object.assign(child, { x: 10, y: 20, rotation: 90, anchorX: 5, anchorY: 0 });
  const point = child.localToGlobal(15, 4);
  expect([point.x, point.y].map(Math.round)).toEqual([112, 20]);
  const back = child.globalToLocal(point.x, point.y, new Point());
  expect([back.x, back.y].map(Math.round)).toEqual([15, 4]);
  child.skewX = 30;
  const skewed = child.localToGlobal(7, 9);
  const own = child.globalToLocal(skewed.x, skewed.y);
  expect([own.x, own.y].map((n) => Math.round(n * 1000) / 1000)).toEqual([7, 9]);
});

test('an object and all below it hear of the stage when an ancestor joins, moves or leaves', () => {
  const heard: string[] = [];
  const [parent, child] = [new Container(), new Container()];
  parent.addChild(child);
  log(parent, 'parent', heard);
  log(child, 'child', heard);
  stage.addChild(parent);
  expect(heard).toEqual(['parent added', 'parent addedToStage', 'child addedToStage']);
  expect(child.stage).toBe(stage);

  heard.length = 0;
  stage.addChild(new Container()).addChild(parent);
  expect(heard).toEqual([
    'parent removed',
    'parent removedFromStage',
    'child removedFromStage',
    'parent added',
    'parent addedToStage',
    'child addedToStage',
  ]);

  heard.length = 0;
  stage.removeChildren();
  expect(heard).toEqual(['parent removedFromStage', 'child removedFromStage']);
  expect([parent.stage, child.stage]).toEqual([null, null]);
});

test('a present child that is added again moves to the top, and nobody hears of it', () => {
  const heard: string[] = [];
  const child = stage.addChild(new Container());
  const other = stage.addChild(new Container());
  log(child, 'child', heard);
  stage.addChild(child);
  expect(heard).toEqual([]);
  expect(stage.children).toEqual([other, child]);
});

test('handlers may change the tree under way', () => {
  const heard: string[] = [];
  const parent = new Container();
  const first = parent.addChild(new Container());
  const second = parent.addChild(new Container());
  first.on('addedToStage', () => second.removeFromParent());
  second.on('addedToStage', () => heard.push('second came'));
  stage.addChild(parent);
  expect(heard).toEqual([]);

  // An effect that destroys itself when it leaves the stage.
  first.on('removedFromStage', () => {
    heard.push(first.stage ? 'stage at hand' : 'no stage');
    first.removeFromParent();
  });
  parent.removeFromParent();
  expect(heard).toEqual(['stage at hand']);
  expect([first.parent, first.stage]).toEqual([null, null]);

  // One that comes back at once.
  const loyal = stage.addChild(new Container());
  loyal.once('removed', () => stage.addChild(loyal));
  loyal.removeFromParent();
  expect([loyal.parent, loyal.stage]).toEqual([stage, stage]);
});

test('a container cannot end up inside itself', () => {
  const outer = new Container();
  const inner = outer.addChild(new Container());
  expect(() => inner.addChild(outer)).toThrow();
  expect(outer.parent).toBeNull();
});

test('sizes are measured until set, and measured again when taken back', () => {
  const box = new Container();
  const child = box.addChild(square(20));
  child.x = 30;
  child.scaleX = 2;
  expect([box.width, box.height]).toEqual([40, 20]);
  box.width = 7;
  expect([box.width, box.height]).toEqual([7, 20]);
  child.visible = false;
  expect(box.height).toBe(0);
  box.resetSize();
  child.visible = true;
  child.rotation = 90;
  expect([box.width, box.height].map(Math.round)).toEqual([20, 40]);
});

test('every frame reaches objects that listen, also off the stage, until they stop', () => {
  const object = new Container();
  let frames = 0;
  const count = (): void => {
    frames++;
  };
  object.on('enterFrame', count);
  stepFrame();
  stepFrame();
  object.off('enterFrame', count);
  stepFrame();
  expect(frames).toBe(2);
});

test('touches meet the topmost object that takes them and pass through everything else', () => {
  const ground = stage.addChild(square(300));
  ground.touchEnabled = true;
  const layer = stage.addChild(new Container());
  const child = layer.addChild(square(100));
  child.touchEnabled = true;
  const at = (x: number, y: number): DisplayObject | null => stage.hitTest(x, y);
  expect([at(50, 50), at(200, 200), at(500, 500)]).toEqual([child, ground, stage]);

  layer.touchEnabled = true;
  expect(at(200, 200)).toBe(ground);
  layer.width = layer.height = 300;
  expect(at(200, 200)).toBe(layer);
  layer.touchChildren = false;
  expect(at(50, 50)).toBe(layer);
  layer.touchEnabled = false;
  expect(at(50, 50)).toBe(ground);
  layer.touchChildren = true;
  expect(at(50, 50)).toBe(child);

  child.alpha = 0.01;
  expect(at(50, 50)).toBe(child);
  child.mask = new Rectangle(0, 0, 20, 20);
  expect([at(10, 10), at(50, 50)]).toEqual([child, ground]);
  child.mask = null;
  child.scaleX = 0;
  expect(at(0, 50)).toBe(ground);
  child.scaleX = 1;
  child.visible = false;
  expect(at(50, 50)).toBe(ground);
});

test('a clear shape takes touches', () => {
  const shade = stage.addChild(new Sprite());
  shade.graphics.fill(0, 0).rect(0, 0, 100, 100);
  shade.touchEnabled = true;
  expect(stage.hitTest(50, 50)).toBe(shade);
});
