// Things beside and below each other close up when one of them is hidden.
import { afterEach, expect, test } from 'vitest';
import type { Component, KitObject, List, TextView } from './index';
import { spread } from './spread';
import { addPackage, clearStage, part, pass, show, square } from './testing';

afterEach(clearStage);

/**
 * The cast drops the null that getChild can return, so a wrong name only shows when the child is
 * used.
 */
const child = (view: Component, name: string): KitObject => view.getChild(name) as KitObject;
const placesOf = (view: Component): number[] => view.children.map(({ x }) => x);

/** Three of 60 px, 20 px apart, in the middle of 400 px. */
function showRow(grows?: true): Component {
  // Fixed parts need 3 * 60 + 2 * 20 = 220, so they begin at (400 - 220) / 2 = 90 and follow at
  // 170 and 250. Growing ones share 400 - 40 = 360, 120 each, at 0, 140 and 280. The children
  // below are laid out at just these places.
  const parts = [0, 1, 2].map((place) => ({ children: [place], size: 60, grows }));
  addPackage({
    Btn: { kind: 'button', width: 60 },
    Row: {
      width: 400,
      controllers: [{ name: 'page', pages: ['all', 'two'] }],
      ranks: [{ side: 'x', at: 0, size: 400, gap: 20, justify: 'center', parts }],
      children: [
        part('Btn', { name: 'a', x: grows ? 0 : 90, width: grows ? 120 : 60 }),
        part('Btn', {
          name: 'b',
          x: grows ? 140 : 170,
          width: grows ? 120 : 60,
          pages: [{ controller: 'page', visible: [0] }],
        }),
        part('Btn', { name: 'c', x: grows ? 280 : 250, width: grows ? 120 : 60 }),
      ],
    },
  });
  return show('Row');
}

test('buttons close the gap of a hidden one, whoever hides it, and make room again', () => {
  const row = showRow();
  const page = row.getController('page');
  child(row, 'a').visible = false;
  // Two buttons and one gap take 140, which leaves 130 on each side. The place of the hidden
  // button is left out, as it doesn't matter.
  expect(placesOf(row).slice(1)).toEqual([130, 210]);
  // Now the page hides "b" while code still hides "a", so "c" stands alone at (400 - 60) / 2 =
  // 170. If the controller were missing, "c" would stay at 210 and the next check would fail.
  if (page) page.selectedIndex = 1;
  expect(placesOf(row)[2]).toBe(170);
  child(row, 'a').visible = true;
  if (page) page.selectedIndex = 0;
  expect(placesOf(row)).toEqual([90, 170, 250]);
});

test('those that share the width share that of a hidden one, too', () => {
  const row = showRow(true);
  child(row, 'b').visible = false;
  // One gap is left, so each gets (400 - 20) / 2 = 190, and the second begins at 190 + 20 = 210.
  expect([child(row, 'a'), child(row, 'c')].map(({ x, width }) => [x, width])).toEqual([
    [0, 190],
    [210, 190],
  ]);
});

test('a price and its sign stand in the middle together, however long the number is', () => {
  addPackage({
    Price: {
      width: 200,
      ranks: [
        {
          side: 'x',
          at: 0,
          size: 200,
          gap: 6,
          justify: 'center',
          parts: [
            { children: [0], size: 30 },
            { children: [1], size: 100, holdsOnly: 'texts' },
          ],
        },
      ],
      children: [
        square({ name: 'sign', x: 32, width: 30 }),
        { kind: 'text', name: 'cost', x: 68, y: 0, width: 100, height: 30, text: { autoSize: 'shrink' } },
      ],
    },
  });
  const view = show('Price');
  const cost = child(view, 'cost') as TextView;
  const seen = ['5', '12345'].map((text) => {
    cost.text = text;
    // The end is taken from textWidth, because the box of the text may be wider than its digits.
    // The middle of the 200 px is 100.
    const [from, to] = [child(view, 'sign').x, cost.x + cost.textWidth];
    expect((from + to) / 2).toBeCloseTo(100);
    return to - from;
  });
  // Makes sure that the two texts really differ in width; otherwise the check of the middle would
  // prove little.
  expect(seen[1]).toBeGreaterThan(seen[0] as number);
});

/** Its list can have seven rows in view. */
function showDialog(): Component {
  // The column reaches from 200 to 800: 550 for the list and 50 for the button, with no gap. The
  // frame stands out by 100 above and below, and must keep doing so when the column shrinks.
  addPackage({
    Row: { height: 80 },
    Wnd: {
      width: 100,
      height: 1000,
      ranks: [
        {
          side: 'y',
          at: 200,
          size: 600,
          gap: 0,
          justify: 'center',
          frame: [0],
          parts: [
            { children: [1], size: 100, grows: true, holdsOnly: 'scrolled' },
            { children: [2], size: 50 },
          ],
        },
      ],
      children: [
        square({ name: 'frame', y: 100, height: 800 }),
        {
          kind: 'list',
          name: 'rows',
          x: 0,
          y: 200,
          width: 100,
          height: 550,
          list: { row: 'ui://TestRes/Row', layout: 'column', scroll: 'y' },
        },
        square({ name: 'button', y: 750, height: 50 }),
      ],
    },
  });
  return show('Wnd');
}

test('a dialog is as high as the rows of its list, and stays in the middle', () => {
  const view = showDialog();
  const rows = child(view, 'rows') as List;
  const seen = (count: number): number[][] => {
    rows.itemCount = count;
    return ['frame', 'rows', 'button'].map((name) => [child(view, name).y, child(view, name).height]);
  };
  // Three rows of 80 make 240, with the button 290. The column begins at 200 + (600 - 290) / 2 =
  // 355 and the button at 595. The frame loses the same 310: 800 becomes 490, from 255 on.
  expect(seen(3)).toEqual([
    [255, 490],
    [355, 240],
    [595, 50],
  ]);
  // Fifty rows would need 4000, so the list stops at the 550 of the layout and scrolls; everything
  // is back where it was laid out.
  expect(seen(50)).toEqual([
    [100, 800],
    [200, 550],
    [750, 50],
  ]);
});

test('rows that grow while the dialog makes room for them get all of it', () => {
  const view = showDialog();
  const rows = child(view, 'rows') as List;
  rows.setVirtual();
  rows.renderer = (_, row) => {
    // Rows are 80 high in the layout and reach 120 only when drawn, so the room needed changes
    // while the list is being filled.
    row.height = 120;
  };
  rows.itemCount = 3;
  pass(50);
  // Three times 120 is 360. Without a gap the button begins exactly where the list ends, so both
  // numbers must agree.
  expect([rows.height, child(view, 'button').y - rows.y]).toEqual([360, 360]);
});

test('what a column inside gives up, the column around it takes back', () => {
  // The inner column is 50 + 10 + 50 = 110 high and is itself the first part of the outer one,
  // named by its index in "inner". With a gap of 20 the foot begins at 130.
  const line = (name: string, y: number) => square({ name, y, height: 50 });
  addPackage({
    Wnd: {
      height: 200,
      ranks: [
        {
          side: 'y',
          at: 0,
          size: 110,
          gap: 10,
          justify: 'start',
          parts: [
            { children: [0], size: 50 },
            { children: [1], size: 50 },
          ],
        },
        {
          side: 'y',
          at: 0,
          size: 180,
          gap: 20,
          justify: 'start',
          parts: [
            { children: [0, 1], size: 110, inner: 0 },
            { children: [2], size: 50 },
          ],
        },
      ],
      children: [line('first', 0), line('second', 60), line('foot', 130)],
    },
  });
  const view = show('Wnd');
  const tops = (): number[] => view.children.map(({ y }) => y);
  child(view, 'first').visible = false;
  // The second line moves up to 0 and the inner column shrinks to 50, so the foot follows at 50 +
  // 20 = 70.
  expect(tops().slice(1)).toEqual([0, 70]);
  child(view, 'second').visible = false;
  // An inner column with nothing visible takes its gap of 20 along, otherwise the foot would stop
  // at 20.
  expect(tops()[2]).toBe(0);
  child(view, 'first').visible = child(view, 'second').visible = true;
  expect(tops()).toEqual([0, 60, 130]);
});

test('what is too long for its row sticks out on both sides, as in the mirrored row', () => {
  const row = { at: 0, size: 100, gap: 10, justify: 'center' } as const;
  // With the gap of 10 the parts would need 150, but the gap gives way first: 60 + 80 = 140 is
  // still 40 too long, so 20 stick out on each side, from -20 to 120.
  expect(spread(row, [{ size: 60 }, { size: 80 }])).toEqual([
    { at: -20, size: 60 },
    { at: 40, size: 80 },
  ]);
});
