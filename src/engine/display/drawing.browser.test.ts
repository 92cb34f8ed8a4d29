/*
 * Checks what the engine puts on the screen, pixel by pixel: shapes, pictures, masks, filters,
 * blend modes and render textures, and touches where they depend on what is drawn. Tests change
 * objects on the shared stage between reads, and `colorAt` draws a new frame for each read, so
 * they also show that a late change reaches the drawing. The stage is emptied before each test.
 * The last test makes the player smaller and leaves it so; a test that reads pixels must therefore
 * come before it.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import {
  Bitmap,
  Container,
  GREY,
  loadPicture,
  PictureRow,
  Rectangle,
  RenderTexture,
  Sprite,
  stage,
  startEngine,
  stepFrame,
  type Texture,
  tintMatrix,
} from '../index';
import { renderer } from '../stage/renderer';
import { textureOf } from './loadPicture';

/**
 * Also the colour of a spot where nothing is drawn, since `colorAt` leaves out alpha.
 */
const BLACK = [0, 0, 0];
const RED = [255, 0, 0];
const GREEN = [0, 255, 0];
const BLUE = [0, 0, 255];

/** A picture with a clear left half. */
function halfPicture(color: string, side = 20): Texture {
  const canvas = new OffscreenCanvas(side, side);
  const pen = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
  pen.fillStyle = color;
  pen.fillRect(side / 2, 0, side / 2, side);
  return textureOf(canvas);
}

/**
 * Takes no touches unless a test switches them on.
 */
function square(x: number, y: number, color: number, size = 100): Sprite {
  const sprite = new Sprite();
  sprite.graphics.fill(color).rect(0, 0, size, size);
  sprite.x = x;
  sprite.y = y;
  return sprite;
}

/** Colour of the stage at a point, as seen after one frame. */
function colorAt(x: number, y: number): number[] {
  stepFrame();
  const { gl } = renderer();
  const pixel = new Uint8Array(4);
  // The row is turned round, as WebGL has its origin at the bottom left.
  gl.readPixels(x, stage.stageHeight - 1 - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  return [...pixel.slice(0, 3)];
}

/**
 * Kept for the last test, which changes its size.
 */
let player: HTMLElement;

beforeAll(async () => {
  document.body.style.margin = '0';
  player = document.createElement('div');
  player.style.cssText = 'position:absolute;width:750px;height:1334px';
  document.body.append(player);
  await startEngine(player);
});
beforeEach(() => stage.removeChildren());

test('children are drawn in their order, also after re-adding, inserting and sorting', () => {
  const red = stage.addChild(square(0, 0, 0xff0000));
  const blue = stage.addChild(square(0, 0, 0x0000ff));
  expect(colorAt(50, 50)).toEqual(BLUE);
  stage.addChild(red);
  expect(colorAt(50, 50)).toEqual(RED);
  stage.sortChildren((a, b) => a.hashCode - b.hashCode);
  expect(colorAt(50, 50)).toEqual(BLUE);
  stage.addChildAt(square(0, 0, 0x00ff00), 0);
  // Leaves red above the green that went in at the bottom; with the wrong order green would show.
  stage.removeChild(blue);
  expect(colorAt(50, 50)).toEqual(RED);
});

test('what is drawn lies where points convert to', () => {
  const parent = stage.addChild(new Container());
  const child = parent.addChild(square(40, 30, 0xff0000, 20));
  Object.assign(parent, { x: 200, y: 200, rotation: 30, scaleX: 1.5 });
  // Both skews, a turn and an anchor below a parent scaled on one axis only: the drawing and
  // `localToGlobal` agree here only if they combine all of them in the same way.
  Object.assign(child, { rotation: -75, skewX: 10, skewY: 20, anchorX: 10, anchorY: 4 });
  const middle = child.localToGlobal(10, 10);
  expect(colorAt(Math.round(middle.x), Math.round(middle.y))).toEqual(RED);
});

test('lines that follow each other make a shape', () => {
  const shape = stage.addChild(new Sprite());
  // The two lines are never closed, yet the fill makes a triangle of them. The sector runs from
  // -90 degrees, straight up, to 0, to the right: the upper right quarter of a circle around (200,
  // 100).
  shape.graphics
    .fill(0xff0000)
    .moveTo(0, 0)
    .lineTo(100, 0)
    .lineTo(0, 100)
    .fill(0x00ff00)
    .sector(200, 100, 50, -90, 0);
  // Inside, as 30 + 30 is less than 100; (80, 80) lies beyond the slanted side.
  expect(colorAt(30, 30)).toEqual(RED);
  expect(colorAt(80, 80)).toEqual(BLACK);
  // 20 right of the centre and 20 above it, about 28 away and so within the radius of 50. The next
  // point is as far away, but in the upper left quarter.
  expect(colorAt(220, 80)).toEqual(GREEN);
  expect(colorAt(180, 80)).toEqual(BLACK);
});

test('a bitmap takes the size of its picture until one is set, and again when it is taken back', () => {
  const bitmap = stage.addChild(new Bitmap(halfPicture('#ff0000')));
  expect([bitmap.width, bitmap.height]).toEqual([20, 20]);
  bitmap.width = 200;
  bitmap.scaleX = 2;
  // The set width is scaled too: 200 * 2 = 400, with red in the right half.
  expect(colorAt(300, 10)).toEqual(RED);
  expect(colorAt(150, 10)).toEqual(BLACK);
  bitmap.texture = halfPicture('#00ff00', 40);
  expect([bitmap.width, bitmap.height]).toEqual([200, 40]);
  bitmap.resetSize();
  expect(bitmap.width).toBe(40);
  // The width is 40 again but the scale still 2, so green covers 40 to 80.
  expect(colorAt(60, 10)).toEqual(GREEN);
});

test('a nine-slice grid keeps the edges as they are, whenever it is set or taken back', () => {
  const bitmap = stage.addChild(new Bitmap(halfPicture('#ff0000')));
  stage.addChild(new Container());
  Object.assign(bitmap, { x: 10, width: 300, height: 100 });
  // Leaves 20 - 5 - 5 = 10 for the right edge, which is all red and keeps that width.
  bitmap.scale9Grid = new Rectangle(5, 5, 5, 10);
  // The clear left half is 10 wide: 5 of edge, and 5 of the middle, which stretches.
  expect(colorAt(250, 50)).toEqual(BLACK);
  expect(colorAt(305, 50)).toEqual(RED);
  bitmap.scale9Grid = null;
  // Stretched evenly, the picture turns red at 160 already.
  expect(colorAt(200, 50)).toEqual(RED);
});

test('masks hide from eyes and fingers, an empty one everything; without it the object is whole', () => {
  const target = stage.addChild(square(100, 100, 0xff0000));
  target.touchEnabled = true;
  const shape = stage.addChild(new Sprite());
  shape.x = shape.y = 100;
  target.mask = shape;
  expect(colorAt(150, 150)).toEqual(BLACK);
  shape.graphics.fill(0x00ffff).rect(0, 0, 50, 50);
  expect(colorAt(120, 120)).toEqual(RED);
  expect(colorAt(180, 120)).toEqual(BLACK);
  expect([stage.hitTest(120, 120), stage.hitTest(180, 120)]).toEqual([target, stage]);
  // The mask follows its shape: the opening is now 150 to 200.
  shape.x = 150;
  expect(colorAt(180, 120)).toEqual(RED);

  // Frees the shape, which could be drawn as itself from here on; that is why it leaves the stage
  // next.
  target.mask = new Rectangle(50, 0, 50, 100);
  shape.removeFromParent();
  target.rotation = 90;
  // The turn is about (100, 100), so the square now covers x 0 to 100 and y 100 to 200. The mask's
  // x 50 to 100 has become y 150 to 200.
  expect(colorAt(50, 180)).toEqual(RED);
  expect(colorAt(50, 120)).toEqual(BLACK);
  // A rectangle after a rectangle: `applyMask` redraws the outline it has instead of making a new
  // node. Its opening is now y 100 to 150.
  target.mask = new Rectangle(0, 0, 50, 100);
  expect(colorAt(50, 120)).toEqual(RED);
  target.mask = null;
  expect(colorAt(50, 180)).toEqual(RED);
});

test('a layer that comes back bears shapes of masks that hide nothing just then', () => {
  const layer = stage.addChild(new Container());
  layer.isLayer = true;
  const image = layer.addChild(square(0, 0, 0xff0000));
  const shape = layer.addChild(square(0, 0, 0xffffff, 50));
  const other = layer.addChild(square(200, 0, 0x0000ff));
  image.mask = shape;
  expect([colorAt(20, 20), colorAt(70, 70)]).toEqual([RED, BLACK]);
  // The mask now hides nothing, and `syncMask` takes its shape out of the drawing as well.
  image.visible = false;
  stepFrame();
  // A frame without the layer, so that it has to be taken into the drawing afresh, with the shape
  // still left out.
  layer.removeFromParent();
  stepFrame();
  stage.addChild(layer);
  expect(colorAt(250, 50)).toEqual(BLUE);
  // Moves a shape that isn't drawn, together with a neighbour that is: the first must do no harm
  // and the second must still show.
  shape.x = 10;
  other.y = 10;
  // The image is hidden, and its mask must not appear in its place.
  expect([colorAt(20, 20), colorAt(250, 50)]).toEqual([BLACK, BLUE]);
  image.visible = true;
  // The shape covers 10 to 60 now, so 5 is outside it. The move made while it was left out must
  // count.
  expect([colorAt(5, 20), colorAt(20, 20), colorAt(250, 50)]).toEqual([BLACK, RED, BLUE]);
});

test('a bitmap shows its part inside a rectangular mask', () => {
  const bitmap = stage.addChild(new Bitmap(halfPicture('#ff0000', 100)));
  bitmap.mask = new Rectangle(70, 0, 30, 30);
  expect(colorAt(80, 20)).toEqual(RED);
  // Red in the picture, which is coloured from 50 on, but left of the mask.
  expect(colorAt(60, 20)).toEqual(BLACK);
  expect(colorAt(80, 50)).toEqual(BLACK);
});

test('grey reaches all that an object holds, also what comes later, and leaves with it', () => {
  const window = stage.addChild(new Container());
  const drawing = window.addChild(square(0, 0, 0xff0000));
  window.filters = [GREY];
  // Added after the filter was set, and must turn grey all the same.
  const picture = window.addChild(new Bitmap(halfPicture('#00ff00', 100)));
  picture.x = 100;
  // The picture spans 100 to 200 with its left half clear, so 175 is in the coloured part.
  const [red, green] = [colorAt(50, 50), colorAt(175, 50)];
  expect(red.map((value) => Math.abs(value - 0.3 * 255) < 2)).toEqual([true, true, true]);
  expect(green.map((value) => Math.abs(value - 0.6 * 255) < 2)).toEqual([true, true, true]);

  // Grey must outlast the change to nine slices.
  picture.scale9Grid = new Rectangle(10, 10, 80, 80);
  expect(colorAt(175, 50)).toEqual(green);
  // Moving it out of the grey window gives its colour back at once.
  stage.addChild(picture);
  expect(colorAt(175, 50)).toEqual(GREEN);
  window.filters = [];
  expect(colorAt(50, 50)).toEqual(RED);
  drawing.filters = [tintMatrix(0.2, 1, 1)];
  // 0.2 * 255 = 51.
  expect(colorAt(50, 50)).toEqual([51, 0, 0]);
});

test('blend modes add light, and erase within a render texture, where touches then pass', () => {
  stage.addChild(square(0, 0, 0xff0000));
  stage.addChild(square(0, 0, 0x0000ff)).blendMode = 'add';
  expect(colorAt(50, 50)).toEqual([255, 0, 255]);

  const group = new Container();
  group.addChild(square(0, 0, 0x00ff00, 200));
  const hole = group.addChild(square(0, 0, 0xffffff));
  // Takes away what the group drew below it, here the square from 0 to 100, instead of painting
  // white.
  hole.blendMode = 'erase';
  const drawn = new RenderTexture(200, 200);
  drawn.draw(group);
  const shown = stage.addChild(new Bitmap(drawn));
  shown.touchEnabled = shown.pixelHitTest = true;
  // The red and blue of the stage show through the hole.
  expect(colorAt(50, 50)).toEqual([255, 0, 255]);
  expect(colorAt(150, 50)).toEqual(GREEN);
  // The squares below take no touches, so through the hole only the stage is left.
  expect([stage.hitTest(50, 50), stage.hitTest(150, 50), stage.hitTest(50, 150)]).toEqual([
    stage,
    shown,
    shown,
  ]);

  // Drawn anew, the texture must not keep its old content: the first hole is filled again and the
  // new one starts at 100.
  hole.x = 100;
  drawn.draw(group);
  expect(colorAt(50, 50)).toEqual(GREEN);
  expect(stage.hitTest(150, 50)).toBe(stage);
});

test('drawing a part of the stage into a texture leaves it where it was', () => {
  const lower = stage.addChild(square(0, 0, 0xff0000));
  stage.addChild(square(0, 0, 0x0000ff));
  // The square must come back to its place below blue; added again on top, it would show red.
  new RenderTexture(100, 100).draw(lower);
  expect(colorAt(50, 50)).toEqual(BLUE);
});

test('transparent pixels let touches pass only where asked, whatever the alpha and size', () => {
  const picture = stage.addChild(new Bitmap(halfPicture('#ffffff')));
  Object.assign(picture, { width: 200, height: 100, alpha: 0.01, touchEnabled: true });
  expect(stage.hitTest(20, 20)).toBe(picture);
  picture.pixelHitTest = true;
  // 20 of 200 is a tenth of the width, column 2 of the picture's 20, which is clear. 180 falls on
  // column 18, which is opaque. The alpha of 0.01 belongs to the object, not to the pixels that
  // are looked up.
  expect(stage.hitTest(20, 20)).toBe(stage);
  expect(stage.hitTest(180, 20)).toBe(picture);
});

test('a bitmap returns to its pool without a trace of its last use', () => {
  const [used, fresh] = [new Bitmap(halfPicture('#ff0000')), new Bitmap()];
  Object.assign(used, {
    x: 5,
    scaleX: -1,
    rotation: 30,
    alpha: 0.5,
    visible: false,
    width: 80,
    anchorY: 3,
    tint: 5,
  });
  used.filters = [GREY];
  used.mask = new Rectangle(0, 0, 1, 1);
  used.scale9Grid = new Rectangle(1, 1, 1, 1);
  // On the stage, so that `reset` has a parent to leave.
  stage.addChild(used);
  used.reset();
  const state = ({
    x,
    scaleX,
    rotation,
    alpha,
    visible,
    width,
    anchorY,
    tint,
    texture,
    parent,
    isGrey,
  }: Bitmap) => ({ x, scaleX, rotation, alpha, visible, width, anchorY, tint, texture, parent, isGrey });
  expect(state(used)).toEqual(state(fresh));
  stage.addChild(used).texture = halfPicture('#00ff00');
  // The mask isn't among the values compared above; one of 1 by 1 left behind would hide this
  // pixel.
  expect(colorAt(15, 10)).toEqual(GREEN);
});

test('pictures come from data texts; a broken address gives none and throws nothing', async () => {
  const canvas = document.createElement('canvas');
  canvas.width = 30;
  const load = (address: string) =>
    new Promise<Texture | null>((resolve) => loadPicture(address, (texture) => resolve(texture)));
  expect((await load(canvas.toDataURL()))?.width).toBe(30);
  expect(await load('data:image/png;base64,broken')).toBeNull();
  // One more than `loadPicture` accepts: the picture loads, but gives no texture.
  canvas.width = 2048;
  expect(await load(canvas.toDataURL())).toBeNull();
});

test('a row shows its picture as often as it was told last, and moves as one', () => {
  const row = stage.addChild(new PictureRow());
  row.y = 100;
  // One point for each place in the row, 40 apart like the pictures.
  const colors = () => [106, 146, 186].map((x) => colorAt(x, 100));
  row.lay(halfPicture('red'), 100, 40, 3);
  expect(colors()).toEqual([RED, RED, RED]);
  row.lay(halfPicture('blue'), 100, 40, 2);
  // The third picture of the first call must be gone, not just left in red.
  expect(colors()).toEqual([BLUE, BLUE, BLACK]);
  row.x = 40;
  // All pictures have moved by one place, so the first point is empty.
  expect(colors()).toEqual([BLACK, BLUE, BLUE]);
});

test('fingers on the page touch what they see, in a scaled and letterboxed canvas', async () => {
  player.style.width = '750px';
  player.style.height = '667px';
  // The engine doesn't know the new size right away.
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
  const button = stage.addChild(square(600, 1000, 0xff0000));
  button.touchEnabled = true;
  let taps = 0;
  button.on('touchTap', () => taps++);
  const { canvas } = renderer();
  // 1334 in a height of 667 is a scale of 0.5. The canvas is then 375 wide, with (750 - 375) / 2 =
  // 187.5 free on the left. The middle of the button is (650, 1050) on the stage.
  const [clientX, clientY] = [187.5 + 650 / 2, 1050 / 2];
  expect(document.elementFromPoint(clientX, clientY)).toBe(canvas);
  for (const type of ['pointerdown', 'pointerup'])
    canvas.dispatchEvent(new PointerEvent(type, { clientX, clientY, pointerId: 5, bubbles: true }));
  expect(taps).toBe(1);
});
