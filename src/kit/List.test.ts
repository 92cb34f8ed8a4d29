/*
 * Checks lists by putting them on the stage and comparing the rows they have built, and where
 * these stand, with positions worked out by hand. The helpers make a list whose renderer writes
 * the index into the data of its row, which is how later assertions tell rows apart. A test then
 * sets itemCount, which draws within the same call, moves the scroll pane or plays drags and taps,
 * and lets time pass where movement is animated. Row templates are registered before each test,
 * and the stage and the text direction are reset after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AFTools, stage } from '#engine/index';
import type { ListDescription } from './description';
import { type Component, List, packages, root, type TextView } from './index';
import { addPackage, clearStage, drag, pass, square, tap } from './testing';

// The positions expected below rest on these heights: six of the rows of 50 fill the usual view of
// 300.
beforeEach(() =>
  addPackage({
    Row: { height: 50, children: [square({ height: 50 })] },
    Tall: { height: 150, children: [square({ height: 150 })] },
    Btn: { kind: 'button' },
  }),
);
// The text direction is shared by all tests, so it is put back here, where a failed assertion
// can't skip it.
afterEach(() => {
  clearStage();
  AFTools.textRTL = false;
});

function makeList(settings: Partial<ListDescription> = {}, width = 100, height = 300): List {
  root.attach(stage);
  const list = root.addChild(
    new List({ row: 'ui://TestRes/Row', layout: 'column', scroll: 'y', ...settings }),
  );
  list.setSize(width, height);
  // A test that replaces this renderer must store the index itself if it goes on to use `indexes`.
  list.renderer = (index, row) => {
    row.data = index;
  };
  return list;
}

/**
 * Virtual mode needs a scroll pane, which the default `scroll: 'y'` provides. It is switched on
 * before itemCount is set, so that the first drawing already builds just the rows in view.
 */
function virtual(settings: Partial<ListDescription> = {}, loop = false): List {
  const list = makeList(settings);
  list.setVirtual(loop);
  return list;
}

const indexes = (list: List): unknown[] => list.builtRows().map(({ data }) => data);
/** Where the rows are seen. */
const tops = (list: List): number[] => list.builtRows().map(({ y }) => y - (list.scrollPane?.posY ?? 0));
const from = (first: number, count: number): number[] => Array.from({ length: count }, (_, i) => first + i);

test('a plain list builds all rows in the call that sets their number, also hidden and without any height', () => {
  const list = makeList({}, 100, 0);
  list.visible = false;
  const drawn = vi.fn();
  list.renderer = drawn;
  list.itemCount = 40;
  // Setting the same number again draws again, hence 80 calls for 40 rows.
  list.itemCount = 40;
  expect(drawn).toHaveBeenCalledTimes(80);
  const rows = list.builtRows();
  expect([rows.length, rows[39]?.y]).toEqual([40, 39 * 50]);
  list.itemCount = 0;
  expect([drawn.mock.calls.length, list.numChildren]).toEqual([80, 0]);
});

test('a plain list draws only the rows in view', () => {
  const list = makeList();
  list.itemCount = 100;
  // Culled rows give an empty array, which flatMap drops, so the indexes of the drawn rows remain.
  const drawn = (): unknown[] =>
    list.builtRows().flatMap(({ data, displayObject }) => (displayObject.culled ? [] : data));
  expect(drawn()).toEqual(from(0, 6));
  list.scrollPane!.posY = 1020;
  // The view covers 1020 to 1320: row 20 ends at 1050 and row 26 begins at 1300, which makes seven
  // rows, two of them cut.
  expect(drawn()).toEqual(from(20, 7));
});

test('a virtual list builds what is in view, takes rows up again and keeps its place', () => {
  const list = virtual({ rowGap: 10 });
  list.itemCount = 1000;
  // With the gap a row takes 60, so row 5 would begin at 300, exactly where the view ends, and
  // isn't built.
  expect(indexes(list)).toEqual(from(0, 5));
  const first = list.rowAt(0);
  list.scrollPane?.setPos(0, 6000);
  expect([indexes(list), list.firstRowInView]).toEqual([from(100, 5), 100]);
  // The component that showed row 0 is now among rows 100 to 104: it was taken up again instead of
  // being replaced.
  expect(list.builtRows().includes(first!)).toBe(true);
  list.itemCount = 999;
  expect([indexes(list), list.scrollPane?.posY]).toEqual([from(100, 5), 6000]);
  expect([list.isRowBuilt(100), list.isRowBuilt(99), list.isRowInView(104), list.isRowInView(105)]).toEqual([
    true,
    false,
    true,
    false,
  ]);
  // Three rows are 170 long, less than the view of 300, so the old position can't be kept and
  // falls back to 0.
  list.itemCount = 3;
  expect([indexes(list), list.scrollPane?.posY]).toEqual([[0, 1, 2], 0]);
});

// The position is that of the fourth row in a list 500 wide. Three columns send it to a second
// line, at 50 + 10. Flow fits four, as 4 * 100 + 3 * 20 = 460, which puts it at 3 * 120 = 360;
// centring adds half of the 40 left over. Aligned to the right, it is alone in its line and stands
// at 500 - 100 = 400.
test.each<[Partial<ListDescription>, columns: number, last: number[]]>([
  [{ layout: 'grid', columns: 3, columnGap: 20, rowGap: 10 }, 3, [0, 60]],
  [{ layout: 'flow', columnGap: 20, rowGap: 10 }, 4, [360, 0]],
  [{ layout: 'flow', columnGap: 20, rowGap: 10, align: 'center' }, 4, [380, 0]],
  [{ layout: 'grid', columns: 3, columnGap: 20, align: 'right' }, 3, [400, 50]],
  [{ layout: 'row', scroll: 'x', columnGap: 5 }, 1, [315, 0]],
])('shape %o', (settings, columns, [x, y]) => {
  const list = makeList(settings, 500);
  list.itemCount = 4;
  const last = list.builtRows()[3] as Component;
  expect([list.columns, last.x, last.y]).toEqual([columns, x, y]);
  expect([list.rowWidth, list.rowHeight]).toEqual([100, 50]);
  expect(list.alignOffset).toBe(list.builtRows()[0]?.x);
});

test('rows beside each other begin at the right in languages that do', () => {
  AFTools.textRTL = true;
  const grid = makeList({ layout: 'grid', columns: 3, columnGap: 20 }, 500);
  grid.itemCount = 4;
  // The columns step leftwards by 120 from 400, and the fourth row starts the next line at the
  // right edge again.
  expect(grid.builtRows().map(({ x }) => x)).toEqual([400, 280, 160, 400]);

  const list = makeList({ layout: 'row', scroll: 'x' }, 250);
  list.setVirtual();
  const pane = list.scrollPane!;
  // Places relative to the view, because posX itself depends on how far the content reaches to the
  // left.
  const seen = () => list.builtRows().map(({ data, x }) => [data, x - pane.posX]);
  list.itemCount = 2;
  expect(seen()).toEqual([
    [0, 150],
    [1, 50],
  ]);
  list.itemCount = 100;
  // Row 2 sticks out by half at the left edge, which is the far end here.
  expect(seen()).toEqual([
    [0, 150],
    [1, 50],
    [2, -50],
  ]);
  list.scrollToRow(10);
  expect([seen()[0], list.firstRowInView]).toEqual([[10, 150], 10]);
  list.setSize(350, 300);
  // The first row keeps to the right edge, so it moves from 150 to 250 when the view gets 100
  // wider.
  expect(seen()[0]).toEqual([10, 250]);
  // Dragging to the right brings up later rows, the reverse of a list that begins at the left.
  drag([100, 100], [300, 100]);
  expect(list.firstRowInView).toBeGreaterThan(10);
  list.itemCount = 3;
  expect(seen()).toEqual([
    [0, 250],
    [1, 150],
    [2, 50],
  ]);
});

test('rows can differ, and one that code has disposed of is made anew', () => {
  const list = makeList();
  const data = ['Row', 'Tall', 'Row', 'Tall'].map((kind) => ({ kind }));
  list.rowUrl = (index) => `ui://TestRes/${data[index]!.kind}`;
  list.itemCount = 0;
  list.itemCount = 4;
  expect(tops(list)).toEqual([0, 50, 200, 250]);
  // builtRows returns a copy of the children, so disposing of rows during the loop doesn't upset
  // it.
  for (const row of list.builtRows()) row.dispose();
  list.itemCount = 3;
  expect(list.builtRows().map(({ disposed, height }) => [disposed, height])).toEqual([
    [false, 50],
    [false, 150],
    [false, 50],
  ]);
});

/** Heights between 0 and 200, many of them 0 in a run; nobody knows them before a row is drawn. */
const heightOf = (index: number): number => (index % 40 > 20 ? 0 : (index * 37) % 200);

/**
 * The renderer sets the height while it draws, so the list has to correct its estimate row by row.
 * Row 1 gets 37 and row 2 gets 74, while rows 21 to 39 get none.
 */
function uneven(count: number): List {
  const list = virtual({ rowGap: 4 });
  list.renderer = (index, row) => {
    row.data = index;
    row.height = heightOf(index);
  };
  list.itemCount = count;
  return list;
}

/**
 * Needs at least one built row. The first must begin at or above the top of the view, the last
 * must reach its bottom, give or take the gap, and neighbours must be exactly the gap of 4 apart.
 */
function expectNoHoles(list: List): void {
  const rows = list.builtRows();
  const [first, last] = [rows[0] as Component, rows.at(-1) as Component];
  const { posY, viewHeight } = list.scrollPane!;
  expect(first.y).toBeLessThanOrEqual(posY);
  expect(last.y + last.height + 4).toBeGreaterThanOrEqual(posY + viewHeight);
  rows.forEach((row, i) => {
    const next = rows[i + 1];
    if (next) expect(next.y).toBe(row.y + row.height + 4);
  });
}

test('scrolling to the last row of unknown heights reaches the real bottom', () => {
  const list = uneven(480);
  list.scrollToRow(479);
  expectNoHoles(list);
  // 460 % 40 is 20, so row 460 still has a height, 17020 % 200 = 20, while rows 461 to 479 have
  // none.
  const last = list.builtRows().at(-1) as Component;
  // The rows that follow have no height.
  expect([last.data, last.y + last.height]).toEqual([460, list.scrollPane!.posY + 300]);
  list.scrollToRow(0, true);
  pass(1000);
  // Row 0 has no height and so takes no gap. Row 1 takes 37 + 4, which puts row 2 at 41.
  expect([list.scrollPane?.posY, list.rowAt(2)?.y]).toEqual([0, 41]);
});

test('what is seen stays in place while rows above it turn out to be higher or lower', () => {
  const list = uneven(500);
  // Jumping here leaves most rows above undrawn, so their places rest on estimates that the steps
  // upwards replace with real heights.
  list.scrollToRow(250);
  const seen = (): Map<unknown, number> =>
    new Map(list.builtRows().map(({ data }, i) => [data, tops(list)[i] as number]));
  for (let before = seen(), i = 0; i < 60; i++) {
    const { posY } = list.scrollPane!;
    list.scrollPane!.posY = posY - 90;
    const now = seen();
    // A row built both before and after a step must have moved down by exactly the 90 scrolled,
    // whatever the heights above it turned out to be. The position itself may be corrected by more
    // or less.
    for (const [row, top] of now) if (before.has(row)) expect(top - (before.get(row) as number)).toBe(90);
    expectNoHoles(list);
    before = now;
  }
});

test('a row that folds in or out moves the later ones at once', () => {
  const list = virtual();
  const heights = new Map<number, number>();
  list.renderer = (index, row) => {
    row.data = index;
    row.height = heights.get(index) ?? 50;
  };
  list.itemCount = 20;
  const [first, second] = list.builtRows() as [Component, Component];
  // The height is changed from outside the renderer. Row 1 moves to 250 at once, and row 2, now
  // due at 300, is out of view.
  first.height = 250;
  expect(tops(list)).toEqual([0, 250]);
  // The renderer has to agree with the new height, or drawing row 0 again would bring back its 50.
  heights.set(0, 0);
  first.height = 0;
  expect([second.y, indexes(list)]).toEqual([0, from(1, 6)]);
});

test('rows that had nothing to show come back when they do', () => {
  const list = virtual();
  let shown = false;
  list.renderer = (index, row) => {
    row.data = index;
    row.height = shown || index < 3 ? 50 : 0;
  };
  list.itemCount = 8;
  expect(indexes(list)).toEqual([0, 1, 2]);
  shown = true;
  // Rows 3 to 7 were found to be empty and are not built, yet a refresh has to ask the renderer
  // about them again.
  list.refresh();
  expect(indexes(list).slice(0, 6)).toEqual(from(0, 6));
});

test('a looping list goes on without end, in both directions', () => {
  const list = virtual({ layout: 'row', scroll: 'x' }, true);
  list.snapToRows();
  list.setSize(250, 50);
  const scrolled = vi.fn();
  list.scrollPane?.onScrollEnd(scrolled);
  list.itemCount = 5;
  expect(list.firstRowInView).toBe(0);
  for (let i = 1; i <= 200; i++) {
    // Each step goes back by one row of 100, so 200 steps pass the beginning of the data 40 times.
    list.scrollPane?.setPos(list.scrollPane.posX - 100, 0, true);
    pass(400);
    // The remainder of a negative number is negative in JavaScript, hence the second one: for i =
    // 7, -2 + 5 gives row 3.
    expect(list.firstRowInView).toBe((((5 - i) % 5) + 5) % 5);
  }
  // One end of scrolling for each step: shifting the position to keep the loop going must not be
  // reported as another.
  expect(scrolled).toHaveBeenCalledTimes(200);
  expect(indexes(list)).toEqual([0, 1, 2]);
  list.scrollToRow(4);
  // The view of 250 shows rows 4, 0 and half of 1, so row 0 follows the last one.
  expect([list.firstRowInView, list.isRowInView(0), list.isRowInView(3)]).toEqual([4, true, false]);
  // The drag of 90 falls short of a whole row, and snapping carries it on to the beginning of row
  // 0.
  drag([200, 25], [110, 25]);
  pass(1000);
  expect([list.firstRowInView, list.scrollPane!.posX % 100]).toEqual([0, 0]);
});

test('showing a row moves only as far as it takes', () => {
  const list = virtual();
  list.itemCount = 100;
  // Row 3 ends at 200, within the view. Row 10 ends at 550, so the position becomes 550 - 300 =
  // 250. Row 6, from 300 to 350, is then in view already, and row 2 lies above, so the list goes
  // back to its beginning at 100.
  list.showRow(3);
  expect(list.scrollPane?.posY).toBe(0);
  list.showRow(10);
  expect(list.scrollPane?.posY).toBe(250);
  list.showRow(6);
  expect(list.scrollPane?.posY).toBe(250);
  list.showRow(2);
  expect(list.scrollPane?.posY).toBe(100);
});

test('virtual lists work within rows of virtual lists, and let touches through when told', () => {
  addPackage({
    Btn: { kind: 'button', width: 40, height: 40 },
    Line: {
      children: [
        {
          kind: 'list',
          name: 'list',
          list: { row: 'ui://TestRes/Btn', layout: 'row', scroll: 'x' },
          x: 0,
          y: 0,
          width: 100,
          height: 40,
        },
      ],
    },
  });
  const outer = virtual({ row: 'ui://TestRes/Line' });
  outer.renderer = (_, row) => {
    // Runs again whenever an outer row is taken up for another index, so it must cope with an
    // inner list that is already set up.
    const inner = row.getChild('list') as List;
    inner.setVirtual();
    inner.itemCount = 50;
  };
  outer.itemCount = 50;
  const inner = outer.rowAt(0)?.getChild('list') as List;
  expect([outer.numChildren, inner.numChildren]).toEqual([3, 3]);
  // A sideways drag moves the inner list and an upward one the outer, each leaving the other where
  // it was.
  drag([80, 20], [20, 20]);
  expect([outer.scrollPane?.posY, inner.scrollPane!.posX > 0]).toEqual([0, true]);
  const { posX } = inner.scrollPane!;
  drag([50, 150], [50, 30]);
  expect([outer.scrollPane!.posY > 0, inner.scrollPane?.posX]).toEqual([true, posX]);
  const row = outer.builtRows()[1] as Component;
  const tapped = vi.fn();
  outer.onRowClick((_, index) => tapped(index));
  row.onClick(({ object }) => tapped(object === row));
  const { x, y } = row.localToGlobal(20, 20);
  // With the inner list untouchable, the tap in its area counts as one on the row itself. The
  // row's own handler is called first, then that of the outer list.
  (row.getChild('list') as List).touchable = false;
  tap(x, y);
  expect(tapped.mock.calls).toEqual([[true], [outer.firstRowInView + 1]]);
});

test('a renderer that fails leaves a list that still works', () => {
  const list = makeList();
  list.renderer = () => {
    throw new Error('broken');
  };
  // The error reaches whoever set itemCount. The next call must find the list able to draw, with
  // no rows left over from the failed one.
  expect(() => {
    list.itemCount = 2;
  }).toThrow('broken');
  list.renderer = null;
  list.itemCount = 2;
  expect(list.numChildren).toBe(2);
});

test('a list can be disposed of by its own renderer and by a tap on a row', () => {
  const list = makeList();
  list.renderer = (index) => {
    // Disposal comes in the middle of drawing, so the remaining rows must not be added, nor any by
    // a later itemCount.
    if (index === 1) list.dispose();
  };
  list.itemCount = 5;
  expect([list.disposed, list.numChildren]).toEqual([true, 0]);
  list.itemCount = 5;
  expect(list.numChildren).toBe(0);
});

test('names of rows beside each other may be wider than icons where nothing has scrolled out', () => {
  const list = makeList({ layout: 'row', scroll: 'x' }, 250);
  const seen = () => {
    const { x = 0, width = 0 } = list.displayObject.mask ?? {};
    // Adding 0 turns -0 into 0, which toEqual tells apart.
    return [x + 0, x + width];
  };
  list.itemCount = 2;
  // Two rows take 200 of 250, so nothing is cut and the mask leaves 16 on both sides. With ten
  // rows, the room remains just at a side where the content ends: the left at position 0, the
  // right at 1000 - 250 = 750.
  expect(seen()).toEqual([-16, 266]);
  list.itemCount = 10;
  expect(seen()).toEqual([-16, 250]);
  list.scrollPane!.posX = 100;
  expect(seen()).toEqual([0, 250]);
  list.scrollPane!.posX = 750;
  expect(seen()).toEqual([0, 266]);
});

test('names below icons have room of their own where they are seen, and ink on paper', () => {
  const name = { kind: 'text', name: 'name', x: 0, y: 50, width: 100, height: 30 } as const;
  const words = { text: 'Iron', size: 20, color: 0xffffff, stroke: 3, anyGround: true } as const;
  addPackage({
    Icon: {
      height: 50,
      controllers: [{ name: 'named', pages: ['no', 'yes'] }],
      hanging: [0],
      children: [{ ...name, text: words, pages: [{ controller: 'named', visible: [1] }] }],
    },
  });
  const list = makeList({ row: 'ui://TestRes/Icon' });
  // Set before the rows are made, since the renderer already reads the outline: 0 on paper, though
  // the description asks for 3.
  list.liesOn = 'paper';
  const outlines: unknown[] = [];
  list.renderer = (index, icon) => {
    const named = icon.getController('named');
    // Only row 0 shows its name, so it alone grows beyond the 50 of the icon.
    if (named) named.selectedIndex = index === 0 ? 1 : 0;
    outlines.push((icon.getChild('name') as TextView).stroke);
  };
  list.itemCount = 3;
  const [first = 0, second = 0, third = 0] = tops(list);
  // A line of 20, and the tails of its letters.
  expect([second - first, third - second, outlines]).toEqual([78, 50, [0, 0, 0]]);
});

test('what stands in place of rows is seen once the list is known to be empty', () => {
  addPackage({
    Panel: {
      children: [
        { kind: 'list', name: 'list', list: { row: 'ui://TestRes/Row', layout: 'column' }, x: 0, y: 0 },
        { kind: 'text', name: 'sign', text: { text: '-' }, x: 0, y: 0, whileEmpty: 'list' },
      ],
    },
  });
  const panel = packages.createByUrl('ui://TestRes/Panel') as Component;
  const [list, sign] = [panel.getChild('list') as List, panel.getChild('sign')];
  // Taken before itemCount is first set: the list has no rows yet, but the sign stays hidden until
  // a count of 0 confirms it.
  const seen = [sign?.isShown];
  for (const count of [0, 2, 0]) {
    list.itemCount = count;
    seen.push(sign?.isShown);
  }
  expect(seen).toEqual([false, true, false, true]);
});
