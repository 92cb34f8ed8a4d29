/*
 * Drives a scrolling window with a made-up finger and passing time, and checks where its content
 * ends up and which listeners are called. Each test gets a newly shown window in `view` and its
 * pane in `pane`, starting at position 0, and the stage is cleared afterwards. The order of
 * gestures and waits matters: a lifted finger can leave momentum behind, and only time or a new
 * position ends it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Component, type ScrollPane, type Slider } from './index';
import { addPackage, clearStage, drag, finger, part, pass, show, square, tap } from './testing';

let view: Component;
let pane: ScrollPane;

/** A window of 300 by 200 over a picture of 900 by 1000. */
beforeEach(() => {
  addPackage({
    Btn: { kind: 'button', width: 300, height: 200 },
    Bar: {
      kind: 'slider',
      children: [square({ name: 'bar', width: 300, height: 40 })],
      width: 300,
      height: 40,
    },
    Wnd: {
      width: 300,
      height: 200,
      overflow: 'scroll',
      scroll: 'y',
      children: [square({ width: 900, height: 1000 }), part('Btn'), part('Bar', { y: 200 })],
    },
  });
  view = show('Wnd');
  pane = view.scrollPane as ScrollPane;
});
afterEach(clearStage);

test('the range follows the content, and the position stays within', () => {
  expect([pane.viewWidth, pane.viewHeight, pane.contentWidth, pane.contentHeight]).toEqual([
    300, 200, 900, 1000,
  ]);
  pane.posY = 5000;
  expect([pane.posX, pane.posY, view.displayListContainer.y]).toEqual([0, 800, -800]);
  view.getChildAt(0)!.height = 700;
  // The picture now ends at 700, so the limit falls to 700 - 200 = 500 and takes the position
  // along.
  expect(pane.posY).toBe(500);
  const long = new Component();
  long.setSize(10, 100);
  long.y = 900;
  view.addChild(long);
  expect(pane.contentHeight).toBe(1000);
  long.visible = false;
  expect(pane.contentHeight).toBe(700);
  view.height = 600;
  // A view of 600 over content of 700 leaves a range of 100.
  expect(pane.posY).toBe(100);
});

test('a drag moves the content with the finger and gives no click; a tap does', () => {
  const clicked = vi.fn();
  const scrolled = vi.fn();
  view.getChildAt(1)!.onClick(clicked);
  pane.onScroll(scrolled);
  drag([100, 150], [100, 50]);
  expect(pane.posY).toBeGreaterThan(70);
  // The content is gripped anew once the finger has gone far enough to count as dragging, so a
  // little of the 100 pixels is lost.
  expect(pane.posY).toBeLessThanOrEqual(100);
  expect([clicked.mock.calls.length, scrolled.mock.calls.length > 3]).toEqual([0, true]);
  // Brings the button, which covers the first 200 pixels, back under the tap.
  pane.posY = 0;
  tap(100, 150);
  expect(clicked).toHaveBeenCalledTimes(1);
});

test('a flick runs on and comes to rest; a finger that rested first does not', () => {
  const ended = vi.fn();
  pane.onScrollEnd(ended);
  drag([100, 150], [100, 50], { ms: 100, flick: true });
  const { posY } = pane;
  pass(100);
  expect(pane.posY).toBeGreaterThan(posY + 20);
  pass(4000);
  expect(ended).toHaveBeenCalledTimes(1);
  // Stops the content without telling an end, so the count below reaches 2 only through the second
  // drag.
  pane.posY = 0;
  drag([100, 150], [100, 50]);
  const rested = pane.posY;
  pass(1000);
  expect([pane.posY, ended.mock.calls.length]).toEqual([rested, 2]);
});

test('the same flick goes as far at any frame rate', () => {
  // Only the frames after the lift differ; the finger moves at the same pace in both runs.
  const reach = [1000 / 60, 1000 / 30].map((frame) => {
    pane.posY = 0;
    finger.down(1, 100, 190);
    for (let i = 1; i <= 4; i++) {
      pass(1000 / 30);
      finger.move(1, 100, 190 - i * 20);
    }
    finger.up(1, 100, 110);
    for (let i = 0; i < 4000; i += frame) pass(frame);
    return pane.posY;
  });
  // Each step uses the speed from its beginning, so longer frames carry the content slightly
  // further.
  expect(Math.abs(reach[0]! - reach[1]!)).toBeLessThan(10);
});

test('beyond its end the content follows less and springs back, or not at all', () => {
  finger.down(1, 100, 20);
  finger.move(1, 100, 40);
  finger.move(1, 100, 140);
  // The first 20 pixels only start the drag. The next 100 lead to -100, of which 0.4 is followed:
  // -40.
  expect(pane.posY).toBe(-40);
  finger.up(1, 100, 140);
  pass(1000);
  expect(pane.posY).toBe(0);
  pane.bouncing = false;
  finger.down(1, 100, 20);
  finger.move(1, 100, 140);
  finger.move(1, 100, 180);
  expect(pane.posY).toBe(0);
  finger.up(1, 100, 180);
});

test('a tap that stops the momentum is no click', () => {
  const clicked = vi.fn();
  view.onClick(clicked);
  drag([100, 150], [100, 50], { ms: 60, flick: true });
  pass(50);
  tap(100, 100);
  // Read after the tap, to show that the content stays where the finger stopped it.
  const { posY } = pane;
  pass(500);
  expect([pane.posY, clicked.mock.calls.length]).toEqual([posY, 0]);
  tap(100, 100);
  expect(clicked).toHaveBeenCalledTimes(1);
});

test('a cancelled touch ends the drag and costs no later click', () => {
  const clicked = vi.fn();
  view.onClick(clicked);
  finger.down(1, 100, 150);
  finger.move(1, 100, 120);
  finger.move(1, 100, 90);
  finger.cancel(1, 100, 90);
  // Lets the momentum run out, since a tap that stopped it would give no click whatever the
  // cancelled touch left behind.
  pass(1000);
  tap(100, 100);
  expect(clicked).toHaveBeenCalledTimes(1);
});

test('animated movement arrives exactly and tells its end; touches can be switched off', () => {
  const ended = vi.fn();
  pane.onScrollEnd(ended);
  pane.setPos(0, 333, true);
  pass(100);
  expect(pane.posY).toBeLessThan(333);
  // Together 500 ms, more than the 300 a glide takes.
  pass(400);
  expect([pane.posY, ended.mock.calls.length]).toEqual([333, 1]);
  pane.touchable = false;
  drag([100, 150], [100, 50]);
  expect(pane.posY).toBe(333);
});

test('a slider in a scrolling view keeps the finger, also beside and above it', () => {
  const slider = view.getChildAt(2) as Slider;
  // Moves the bar from 200 up to 100 in the view, where the finger can reach it.
  pane.posY = 100;
  const changed = vi.fn();
  slider.onChange(changed);
  finger.down(1, 30, 120);
  // 30 of 300 pixels is a tenth of the way, so touching alone sets 10.
  expect([slider.value, changed.mock.calls.length]).toEqual([10, 1]);
  finger.move(1, 150, 60);
  finger.move(1, 150, 700);
  finger.move(1, 2000, 700);
  // The moves give 50, 50 and 100: going straight down changes nothing, and beyond the right end
  // the value stops at 100. With the touch itself that makes three changes.
  expect([slider.value, changed.mock.calls.length, pane.posY]).toEqual([100, 3, 100]);
  finger.up(1, 2000, 700);
  finger.move(1, 0, 120);
  expect(slider.value).toBe(100);
});

test('what is cut off takes no touches', () => {
  const clicked = vi.fn();
  view.onClick(clicked);
  // Both taps would hit the picture of 900 by 1000, but lie outside the view of 300 by 200.
  tap(100, 500);
  tap(500, 100);
  expect(clicked).not.toHaveBeenCalled();
});
