/*
 * Checks the layout engine by its results: the positions, sizes, faults and relations that
 * `arrange` gives for small boxes, then whole components through `laidOut`. The first two groups
 * work on bare boxes, so they need no package. The components get a package and a name by hand,
 * because their url can't be made without them. The last two tests cover the ground that parts lie
 * on and the colours of buttons.
 */
import { describe, expect, it, test } from 'vitest';
import { arrange } from './arrange';
import { onGround } from './ground';
import {
  button,
  column,
  component,
  drawing,
  FILL,
  group,
  list,
  movie,
  pages,
  row,
  SCREEN,
  stack,
  text,
} from './index';

const rect = (w: number, h: number) => drawing({ w, h });
/**
 * Reduces each child to x, y, width and height, so that whole layouts can be compared at once.
 */
const places = (box: Parameters<typeof arrange>[0]) =>
  arrange(box).children.map(({ x, y, width, height }) => [x, y, width, height]);

describe('rows, columns and stacks', () => {
  it('give what grows the room that is left', () => {
    // Of 300 px, 40 go to the padding, 100 to the fixed parts and 20 to the gaps, which leaves 140
    // to grow. Upwards, 5 of padding and half of the 20 px to spare give y = 15.
    const box = row(
      { w: 300, h: 50, gap: 10, pad: [5, 20] },
      rect(40, 20),
      drawing({ grow: true, h: 20 }),
      rect(60, 20),
    );
    expect(places(box)).toEqual([
      [20, 15, 40, 20],
      [70, 15, 140, 20],
      [220, 15, 60, 20],
    ]);
  });

  it('take the size of what is in them', () => {
    // The row is 30 + 4 + 80 = 114 wide and 30 high. With padding that makes 134, and 20 + 6 + 30
    // + 20 = 76 in height.
    const box = column({ gap: 6, pad: 10 }, rect(100, 20), row({ gap: 4 }, rect(30, 30), rect(80, 10)));
    expect(arrange(box)).toMatchObject({ w: 134, h: 76 });
  });

  it('let what grows give way, then the gaps, and tell what still does not fit', () => {
    // What grows shrinks from 150 to 200 - 80 - 10 = 110, and the gap stays whole.
    expect(places(row({ w: 200, gap: 10 }, drawing({ w: 150, h: 9, grow: true }), rect(80, 9)))).toEqual([
      [0, 0, 110, 9],
      [120, 0, 80, 9],
    ]);
    // Nothing grows here, so the gap closes from 20 to 10 and the second part starts at 90.
    expect(places(row({ w: 170, gap: 20 }, rect(80, 9), rect(80, 9)))[1]).toEqual([90, 0, 80, 9]);
    const [one, other] = [rect(80, 9), rect(80, 9)];
    // Even without a gap, 160 px don't fit into 150.
    expect(arrange(row({ w: 150, gap: 20 }, one, other)).faults).toEqual([
      'row(drawing, drawing) needs 10 px more',
    ]);
  });

  it('count only what is seen together where gaps close', () => {
    const [on, off] = [0, 1].map((page) => ({ controller: 'Page', pages: [page] }));
    // Two parts of 80 fit into 100 when they show on different pages; on the same page they are a
    // fault.
    const box = (second: typeof on) =>
      row(
        { w: 100, justify: 'center' },
        drawing({ w: 80, h: 9, show: on }),
        drawing({ w: 80, h: 9, show: second }),
      );
    expect([box(off), box(on)].map((each) => arrange(each).faults.length)).toEqual([0, 1]);
  });

  it('hold edges when the component is resized', () => {
    const box = stack(
      { w: 200, h: 100 },
      drawing(FILL),
      drawing({ w: 20, h: 20, right: 5, top: 5 }),
      column({ ...FILL, gap: 10 }, rect(200, 10), drawing({ grow: true, w: 50 }), rect(200, 10)),
    );
    const sides = arrange(box).children.map(({ relations }) => relations?.[0]?.sides);
    // The last three belong to the column: the part that grows follows the height, and the one
    // after it holds on to the bottom.
    expect(sides).toEqual([
      ['width', 'height'],
      ['right-right'],
      ['center'],
      ['center', 'height'],
      ['center', 'bottom-bottom'],
    ]);
  });
});

describe('a screen that is wider than it was drawn', () => {
  // Takes the first side of the first relation, which is the one for the width in these cases.
  const across = (...boxes: Parameters<typeof stack>[1][]) =>
    arrange(stack(SCREEN, ...boxes)).children.map(({ relations }) => relations?.[0]?.sides[0]);

  it('lets frames grow, leaves single parts at their edge and keeps together what stands in a box', () => {
    const inside = { left: 28, right: 28, top: 100, bottom: 30 };
    const sides = across(
      column(inside, rect(90, 90)),
      drawing(FILL),
      rect(90, 90),
      drawing({ w: 60, h: 60, right: 12 }),
      group(row(inside, drawing({ grow: true, h: 9 }), rect(60, 9))),
    );
    // The undefined is the group itself, which has no relation; the two after it are the parts
    // inside.
    expect(sides).toEqual(['center', 'width', 'center', 'right-right', undefined, 'center', 'center']);
  });

  it('does the same in boxes that reach from edge to edge', () => {
    const parts = [drawing(FILL), row({ ...FILL, left: 20, right: 20 }, drawing({ grow: true, h: 9 }))];
    for (const box of [stack({ left: 0, right: 0, h: 300 }, ...parts), stack(SCREEN, ...parts)])
      expect(across(box)).toEqual(['width', 'center']);
  });
});

const Cell = component('cell01', { txtName: text }, ({ txtName }) => stack({ w: 90, h: 30 }, txtName(FILL)));
// Must be done before `Window` is laid out, since placing `Cell` or using it as a row reads its
// url, which throws without a name.
Object.assign(Cell.definition, { package: 'TestRes', name: 'Cell' });

describe('a component', () => {
  const Window = component(
    'wnd001',
    { Page: pages('one', 'two'), IsMax: pages(2), tabs: group, cell: Cell, rows: list(Cell), open: movie },
    ({ Page, IsMax, tabs, cell, rows, open }) => {
      // The same box is placed in the tabs and given to the transition, which is how its step
      // finds target 1.
      const first = cell({ title: '@10105', start: {}, show: [Page('two'), IsMax(0)] });
      return stack(
        { w: 200, h: 200 },
        tabs(row({ show: Page('one') }, first)),
        rows({ ...FILL, top: 40 }),
        open({ box: first, property: 'x', at: 0, lasts: 100, from: -50, to: 0 }),
      );
    },
  );
  const { children, transitions } = Window.definition.laidOut;

  it('names what its members place', () => {
    expect(children.map(({ kind, name }) => [kind, name])).toEqual([
      ['group', 'tabs'],
      ['component', 'cell'],
      ['list', 'rows'],
    ]);
    expect(children[2]?.list?.row).toBe('ui://TestRes/Cell');
  });

  it('shows a part only on the pages that all boxes around it agree on', () => {
    // The row shows on page 0 and the cell on page 1 of `Page`, so no page is left. `IsMax` is set
    // by the cell alone and stays as it is.
    expect(children[1]?.pages).toEqual([
      { controller: 'Page', visible: [] },
      { controller: 'IsMax', visible: [0] },
    ]);
  });

  it('moves things from their place in the layout', () => {
    const [cell] = transitions[0]?.steps ?? [];
    // `from` and `to` are offsets: -50 and 0 are added to the x that the layout gave the cell.
    expect(cell).toMatchObject({ target: 1, from: (children[1]?.x ?? 0) - 50, to: children[1]?.x });
  });
});

test('what is never seen together is no ground for the other', () => {
  const at = { x: 0, y: 0, width: 50, height: 50 };
  const on = (...visible: number[]) => ({ ...at, pages: [{ controller: 'Page', visible }] });
  // The dark picture shows on pages 0 and 1. The first list shares page 1 with it and lies on
  // night; the second shows on page 2 alone and shares none.
  const [, first, second] = onGround([
    { kind: 'picture', picture: { src: 'CommonRes/dark' }, ...on(0, 1) },
    { kind: 'list', ...on(1, 2) },
    { kind: 'list', ...on(2) },
  ]);
  expect([first?.liesOn, second?.liesOn]).toEqual(['night', undefined]);
});

test('buttons are coloured by what they are for, which most say by their names', () => {
  // `Big` has the controller that holds the colour and `Plain` doesn't.
  const Big = button('btn001', { ButtonColor: pages(4) }, () => rect(200, 70));
  const Plain = button('btn002', {}, () => rect(200, 70));
  for (const { definition } of [Big, Plain])
    Object.assign(definition, { package: 'TestRes', name: definition.id });
  const members = { btnOK: Big, cancelBtn: Big, getBtn: Big, btnMarch: Big, btnUse: Plain };
  const window = component('wnd002', members, (m) =>
    column({}, m.btnOK, m.cancelBtn({ w: 90 }), m.getBtn({ purpose: 'pay' }), m.btnMarch, m.btnUse),
  );
  const colours = window.definition.laidOut.children.map(
    ({ component }) => component?.controllers?.ButtonColor,
  );
  // A given purpose goes before the name, so `getBtn` gets the colour for paying. `btnMarch` has a
  // name that tells no purpose, and `btnUse` has no colour to set.
  expect(colours).toEqual([3, 2, 1, undefined, undefined]);
  // Asking for a purpose outright is an error where there is no `ButtonColor`, while a mere name
  // passes quietly.
  expect(() => Plain({ purpose: 'yes' })).toThrow('ButtonColor');
});
