/*
 * Runs the engine in a real browser and checks it by what comes out: a test builds objects on the
 * one shared stage, draws a frame by hand, then reads a pixel back or asks the stage which object
 * a touch would hit. The engine is started once, and the stage is emptied before each test.
 * Emptying takes away children but not listeners on the stage itself, so tests that add such
 * listeners have to end with `offAll`. Touches go straight into the engine's touch functions,
 * without events of the page.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import {
  Bitmap,
  Container,
  type DisplayObject,
  GREY,
  Point,
  Rectangle,
  RenderTexture,
  Sprite,
  stage,
  startEngine,
  stepFrame,
  type TouchType,
} from '../index';
import { renderer } from '../stage/renderer';
import { touchBegin, touchCancel, touchEnd, touchMove } from '../stage/touches';
import { textureOf } from './loadPicture';

/** A picture of one colour with a clear left half. */
function halfPicture(color: string, width = 20, height = 20) {
  // A new canvas is transparent, so what isn't filled keeps alpha 0: with a width of 20, columns 0
  // to 9 are clear and 10 to 19 coloured.
  const canvas = new OffscreenCanvas(width, height);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = color;
  pen.fillRect(width / 2, 0, width / 2, height);
  return textureOf(canvas);
}

/**
 * Touchable from the start, so that hit tests can tell which of several boxes lies on top.
 */
function box(x: number, y: number, color: number, size = 100): Sprite {
  const sprite = new Sprite();
  sprite.graphics.fill(color).rect(0, 0, size, size);
  sprite.x = x;
  sprite.y = y;
  sprite.touchEnabled = true;
  return sprite;
}

/** Colour of the stage at a point, as seen after one frame. */
function colorAt(x: number, y: number): number[] {
  stepFrame();
  const { gl } = renderer();
  const pixel = new Uint8Array(4);
  // WebGL counts rows from the bottom: on a stage 1334 high, y 50 is row 1283. The pixel is read
  // right after the frame, since a browser may clear the drawing buffer once it has shown it.
  gl.readPixels(x, stage.stageHeight - 1 - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  return [...pixel.slice(0, 3)];
}

beforeAll(async () => {
  document.body.style.margin = '0';
  const player = document.createElement('div');
  // As large as the stage, so one stage unit is one pixel and `colorAt` can use stage coordinates
  // as they are.
  player.style.cssText = 'position:absolute;width:750px;height:1334px';
  document.body.append(player);
  await startEngine(player);
});
beforeEach(() => stage.removeChildren());

test('children are drawn and touched in their order, also after re-adding and sorting', () => {
  const red = stage.addChild(box(0, 0, 0xff0000));
  const blue = stage.addChild(box(0, 0, 0x0000ff));
  expect(colorAt(50, 50)).toEqual([0, 0, 255]);
  // A child that is added again moves to the top.
  stage.addChild(red);
  expect(stage.hitTest(50, 50)).toBe(red);
  expect(colorAt(50, 50)).toEqual([255, 0, 0]);
  // Red was made before blue and has the smaller hash code, so sorting puts it below again.
  stage.sortChildren((a, b) => a.hashCode - b.hashCode);
  expect(stage.hitTest(50, 50)).toBe(blue);
  expect(colorAt(50, 50)).toEqual([0, 0, 255]);
  // Index 0 is the bottom. Once blue is gone red must show; green would mean that the index was
  // ignored.
  stage.addChildAt(box(0, 0, 0x00ff00), 0);
  stage.removeChild(blue);
  expect(colorAt(50, 50)).toEqual([255, 0, 0]);
});

test('points convert through scaled, turned and anchored parents at once, on the stage or not', () => {
  const parent = new Container();
  const child = parent.addChild(new Sprite());
  Object.assign(parent, { x: 100, y: 50, scaleX: 2, scaleY: -1 });
  Object.assign(child, { x: 10, y: 20, rotation: 90, anchorX: 5, anchorY: 0 });
  // The anchor comes off first: (15, 4) becomes (10, 4). Turned by 90 degrees it is (-4, 10), and
  // with the child's place (6, 30). The parent scales that to (12, -30) and moves it to (112, 20).
  const point = child.localToGlobal(15, 4);
  expect([point.x, point.y].map(Math.round)).toEqual([112, 20]);
  const back = child.globalToLocal(point.x, point.y, new Point());
  expect([back.x, back.y].map(Math.round)).toEqual([15, 4]);
  // Changed after a conversion and with no frame between, so a matrix kept from before would give
  // a wrong place.
  child.skewX = 30;
  const skewed = child.localToGlobal(7, 9);
  const own = child.globalToLocal(skewed.x, skewed.y);
  expect([own.x, own.y].map((n) => Math.round(n * 1000) / 1000)).toEqual([7, 9]);
});

test('what is drawn lies where points convert to', () => {
  const parent = stage.addChild(new Container());
  const child = parent.addChild(box(40, 30, 0xff0000, 20));
  Object.assign(parent, { x: 200, y: 200, rotation: 30, scaleX: 1.5 });
  Object.assign(child, { rotation: -75, skewY: 20, anchorX: 10, anchorY: 4 });
  // The middle of a box of side 20, far enough from its edges that rounding to whole pixels can't
  // leave it.
  const middle = child.localToGlobal(10, 10);
  expect(colorAt(Math.round(middle.x), Math.round(middle.y))).toEqual([255, 0, 0]);
});

test('stage events reach everything below, though handlers change the tree', () => {
  const heard: string[] = [];
  const parent = new Container();
  const first = parent.addChild(new Container());
  const second = parent.addChild(new Container());
  first.on('addedToStage', () => {
    heard.push('first');
    // Runs while the stage is still telling the others. `joinStage` has listed `second` already,
    // but skips it because it has no stage any more.
    second.removeFromParent();
  });
  second.on('addedToStage', () => heard.push('second'));
  first.on('removedFromStage', () => heard.push(`gone, stage still ${first.stage ? 'there' : 'away'}`));
  stage.addChild(parent);
  expect(heard).toEqual(['first']);
  const other = stage.addChild(new Container());
  parent.removeFromParent();
  // `leaveStage` tells the listeners before it clears their stage, so a handler can still use it.
  expect(heard).toEqual(['first', 'gone, stage still there']);
  expect(first.stage).toBeNull();
  // The parent comes back below another object, and what it holds must get the stage too.
  other.addChild(parent);
  expect(first.stage).toBe(stage);
  parent.removeChildren();
  expect(parent.numChildren).toBe(0);
});

test('re-adding a child to the top raises neither removed nor added', () => {
  const child = stage.addChild(new Container());
  stage.addChild(new Container());
  let events = 0;
  for (const type of ['added', 'removed', 'addedToStage', 'removedFromStage'] as const)
    child.on(type, () => events++);
  stage.addChild(child);
  expect(events).toBe(0);
  // Two children, so the top is index 1.
  expect(stage.getChildIndex(child)).toBe(1);
});

test('a bitmap takes the size of its picture until one is set, and gives it back', () => {
  const bitmap = stage.addChild(new Bitmap(halfPicture('#ff0000')));
  expect([bitmap.width, bitmap.height]).toEqual([20, 20]);
  bitmap.width = 200;
  bitmap.scaleX = 2;
  // Width 200 at scale 2 covers 400 on the stage: clear up to 200, red from there on.
  expect(colorAt(300, 10)).toEqual([255, 0, 0]);
  expect(colorAt(150, 10)).toEqual([0, 0, 0]);
  bitmap.texture = halfPicture('#00ff00', 40, 40);
  // The width was set and stays 200; the height never was, so it follows the new picture.
  expect([bitmap.width, bitmap.height]).toEqual([200, 40]);
  bitmap.resetSize();
  expect(bitmap.width).toBe(40);
});

test('a nine-slice picture keeps its edges, in any state it was switched in', () => {
  const bitmap = stage.addChild(new Bitmap(halfPicture('#ff0000')));
  Object.assign(bitmap, { x: 10, width: 300, height: 100 });
  bitmap.scale9Grid = new Rectangle(5, 5, 5, 10);
  // The clear left half is 10 wide: 5 of edge, 5 of the middle, which stretches.
  expect(colorAt(250, 50)).toEqual([0, 0, 0]);
  // The right edge keeps its 10 pixels. The bitmap ends at 310, so red starts at 300.
  expect(colorAt(305, 50)).toEqual([255, 0, 0]);
  bitmap.scale9Grid = null;
  // Without a grid both halves stretch alike, and red starts at 10 + 150 = 160.
  expect(colorAt(200, 50)).toEqual([255, 0, 0]);
});

test('masks hide from eyes and fingers; without the mask the object is whole again', () => {
  const target = stage.addChild(box(100, 100, 0xff0000));
  const shape = stage.addChild(new Sprite());
  shape.x = 100;
  shape.y = 100;
  target.mask = shape;
  // A shape with nothing drawn in it lets nothing through.
  expect(colorAt(150, 150)).toEqual([0, 0, 0]);
  shape.graphics.fill(0x00ffff).rect(0, 0, 50, 50);
  expect(colorAt(120, 120)).toEqual([255, 0, 0]);
  expect(colorAt(180, 120)).toEqual([0, 0, 0]);
  expect(stage.hitTest(120, 120)).toBe(target);
  // The stage itself is the answer when no object is hit.
  expect(stage.hitTest(180, 120)).toBe(stage);
  // The rectangle is in the target's own coordinates: x 50 to 100 is 150 to 200 on the stage.
  target.mask = new Rectangle(50, 0, 50, 100);
  // No longer a mask, the shape would be drawn as an ordinary object and colour the pixel at 120.
  shape.removeFromParent();
  expect(colorAt(180, 120)).toEqual([255, 0, 0]);
  expect(colorAt(120, 120)).toEqual([0, 0, 0]);
  target.mask = null;
  expect(colorAt(120, 120)).toEqual([255, 0, 0]);
});

test('grey filter: each channel is 0.3 red + 0.6 green', () => {
  const target = stage.addChild(box(0, 0, 0xff0000));
  target.filters = [GREY];
  const [red = 0, green, blue] = colorAt(50, 50);
  // 0.3 of 255 is 76.5; the margin allows for rounding.
  expect(Math.abs(red - 77)).toBeLessThan(3);
  expect([green, blue]).toEqual([red, red]);
  target.filters = [];
  expect(colorAt(50, 50)).toEqual([255, 0, 0]);
});

test('touches pass empty and transparent parts, and switched-off objects, down to what lies below', () => {
  const ground = stage.addChild(box(0, 0, 0x222222, 300));
  const layer = stage.addChild(new Container());
  const child = layer.addChild(box(0, 0, 0xff0000));
  expect(stage.hitTest(50, 50)).toBe(child);
  expect(stage.hitTest(200, 200)).toBe(ground);
  layer.touchEnabled = true;
  // The layer draws nothing itself; with a size set, its whole area takes touches.
  layer.width = layer.height = 300;
  expect(stage.hitTest(200, 200)).toBe(layer);
  layer.touchChildren = false;
  // With its children switched off, the layer answers in their place.
  expect(stage.hitTest(50, 50)).toBe(layer);
  layer.touchEnabled = false;
  expect(stage.hitTest(50, 50)).toBe(ground);
  layer.touchChildren = true;
  child.alpha = 0.01;
  // The alpha of an object doesn't matter for touches, however faint it is.
  expect(stage.hitTest(50, 50)).toBe(child);
  child.scaleX = 0;
  // At scale 0 the child has no area and its matrix no inverse; a touch on its line must still
  // fall through.
  expect(stage.hitTest(0, 50)).toBe(ground);

  const picture = stage.addChild(new Bitmap(halfPicture('#ffffff', 100, 100)));
  picture.touchEnabled = true;
  expect(stage.hitTest(20, 20)).toBe(picture);
  picture.pixelHitTest = true;
  expect(stage.hitTest(20, 20)).toBe(ground);
  expect(stage.hitTest(80, 20)).toBe(picture);
});

test('a render texture shows what was drawn, also of objects off the stage', () => {
  const picture = new RenderTexture(100, 100);
  // The box never joins the stage. Its x counts within the texture, so only 50 to 100 is filled.
  picture.draw(box(50, 0, 0x00ff00, 50));
  const shown = stage.addChild(new Bitmap(picture));
  shown.touchEnabled = shown.pixelHitTest = true;
  expect(colorAt(70, 20)).toEqual([0, 255, 0]);
  expect(stage.hitTest(70, 20)).toBe(shown);
  expect(stage.hitTest(20, 20)).toBe(stage);
});

test('one touch: end before tap, each up to the stage before the next; outside it is a release', () => {
  const heard: string[] = [];
  const named = (object: DisplayObject, name: string): void => {
    object.name = name;
    for (const type of [
      'touchBegin',
      'touchEnd',
      'touchTap',
      'touchReleaseOutside',
      'touchCancel',
    ] as TouchType[]) {
      // Notes who heard, what, and the target, without the leading "touch": "parent End child".
      object.on(type, (event) => heard.push(`${name} ${type.slice(5)} ${event.target.name}`));
    }
  };
  const parent = stage.addChild(new Container());
  const child = parent.addChild(box(0, 0, 0xff0000));
  const other = stage.addChild(box(200, 0, 0x00ff00));
  named(parent, 'parent');
  named(child, 'child');
  named(other, 'other');
  named(stage, 'stage');
  touchBegin(1, 10, 10);
  // A detour over another object doesn't spoil the tap; begin and end on the same object are
  // enough.
  touchMove(1, 250, 50);
  touchEnd(1, 90, 90);
  expect(heard).toEqual([
    'child Begin child',
    'parent Begin child',
    'stage Begin child',
    'child End child',
    'parent End child',
    'stage End child',
    'child Tap child',
    'parent Tap child',
    'stage Tap child',
  ]);
  heard.length = 0;
  touchBegin(1, 10, 10);
  touchEnd(1, 250, 50);
  // Leaves out the three begins. The end goes to what lies under the finger, the release to what
  // was pressed, and no tap follows.
  expect(heard.slice(3)).toEqual([
    'other End other',
    'stage End other',
    'child ReleaseOutside child',
    'parent ReleaseOutside child',
    'stage ReleaseOutside child',
  ]);
  heard.length = 0;
  touchBegin(7, 10, 10);
  touchCancel(7, 250, 50);
  // A cancel goes to the pressed object, although the finger is over the other one.
  expect(heard.slice(3)).toEqual(['child Cancel child', 'parent Cancel child', 'stage Cancel child']);
  stage.offAll();
});

test('two fingers at most; an inner handler can keep a tap to itself', () => {
  const begins: number[] = [];
  const child = stage.addChild(box(0, 0, 0xff0000));
  let outer = 0;
  child.on('touchTap', (event) => event.stopPropagation());
  stage.on('touchTap', () => outer++);
  stage.on('touchBegin', (event) => begins.push(event.touchId));
  touchBegin(11, 10, 10);
  touchBegin(12, 10, 10);
  touchBegin(13, 10, 10);
  // Pointers 11 and 12 get the touch ids 0 and 1; the third isn't heard at all.
  expect(begins).toEqual([0, 1]);
  // Ends all of them, so that no finger stays down for later tests.
  for (const pointer of [11, 12, 13]) touchEnd(pointer, 10, 10);
  expect(outer).toBe(0);
  stage.offAll();
});

test('the scale mode may change in a resize handler: all read the new size in the same call', () => {
  let resizes = 0;
  const choose = (): void => {
    resizes++;
    stage.scaleMode = 'fixedWidth';
    // 375 shown as 750 is a scale of 0.5, so a window 750 high shows 1500.
    expect([stage.stageWidth, stage.stageHeight]).toEqual([750, 1500]);
  };
  stage.onResize(choose);
  stage.setWindowSize(375, 750);
  // Once for the window and once for the mode set within the handler. The second run sets the same
  // mode, which ends it.
  expect(resizes).toBe(2);
  // Otherwise `choose` would run at the next change and set "fixedWidth" again.
  stage.offAll();
  stage.scaleMode = 'fixedHeight';
  // 1334 in a height of 750 leaves room for 375 * 1334 / 750 = 667 across.
  expect([stage.stageWidth, stage.stageHeight]).toEqual([667, 1334]);
  stage.setWindowSize(750, 1334);
  stage.scaleMode = 'showAll';
});
