// Sizes, pages and rows that follow each other.
import { afterEach, expect, test, vi } from 'vitest';
import type { RelationDescription } from './description';
import { type Component, type Controller, type KitObject, type Label, List, packages } from './index';
import { addPackage, clearStage, part, square } from './testing';

afterEach(clearStage);

const boxOf = ({ x, y, width, height }: KitObject): number[] => [x, y, width, height];

test.each<[sides: RelationDescription['sides'], ...box: number[]]>([
  [[], 10, 10, 100, 100],
  [['right-right', 'bottom-bottom'], 110, 50, 100, 100],
  [['center', 'middle'], 60, 30, 100, 100],
  [['width', 'height'], 10, 10, 200, 140],
  [['right-right', 'height'], 110, 10, 100, 140],
])('a child tied to its parent by %s', (sides, ...box) => {
  addPackage({ Wnd: { children: [square({ x: 10, y: 10, relations: [{ target: -1, sides }] })] } });
  const view = packages.create('TestRes', 'Wnd') as Component;
  view.setSize(200, 140);
  const child = view.getChildAt(0) as KitObject;
  expect(boxOf(child)).toEqual(box);
  expect([child.sourceWidth, child.sourceHeight]).toEqual([100, 100]);
  view.setSize(100, 100);
  expect(boxOf(child)).toEqual([10, 10, 100, 100]);
});

test('a neighbour keeps its distance when the other moves or grows', () => {
  addPackage({
    Wnd: {
      children: [square(), square({ x: 110, relations: [{ target: 0, sides: ['left-right', 'top-top'] }] })],
    },
  });
  const [a, b] = (packages.create('TestRes', 'Wnd') as Component).children as [KitObject, KitObject];
  a.width = 150;
  a.setXY(5, 7);
  expect([b.x, b.y]).toEqual([165, 7]);
});

test('pages change a child at once; places hold on a taller window, and texts of code stay', () => {
  addPackage({
    Lbl: { kind: 'label', children: [{ kind: 'loader', name: 'icon', x: 0, y: 0 }] },
    Wnd: {
      controllers: [{ name: 'page', pages: ['0', '1', '2'], start: 1 }],
      children: [
        square({
          name: 'box',
          relations: [{ target: -1, sides: ['bottom-bottom'] }],
          pages: [
            {
              controller: 'page',
              visible: [1, 2],
              xy: { 1: [20, 30], 2: [0, 50] },
              color: { 1: 0xff0000 },
              alpha: { 2: 0.5 },
              size: { 2: [10, 20] },
              grayed: [2],
            },
          ],
        }),
        part('Lbl', {
          name: 'label',
          pages: [{ controller: 'page', icon: { 1: 'first_png', 2: 'second_png' } }],
        }),
      ],
    },
  });
  const view = packages.create('TestRes', 'Wnd') as Component;
  const page = view.getController('page') as Controller;
  const [box, label] = view.children as [KitObject & { color: number }, Label];
  expect([...boxOf(box), box.color, box.isShown]).toEqual([20, 30, 100, 100, 0xff0000, true]);
  view.height += 290;
  expect(box.y).toBe(320);
  page.selectedIndex = 2;
  expect([...boxOf(box), box.color, box.alpha, box.grayed]).toEqual([0, 340, 10, 20, 0xffffff, 0.5, true]);
  page.selectedIndex = 0;
  expect([...boxOf(box), box.alpha, box.isShown, box.visible]).toEqual([0, 290, 100, 100, 1, false, true]);

  page.selectedIndex = 1;
  expect(label.icon).toBe('first_png');
  label.icon = 'byCode_png';
  page.selectedIndex = 0;
  expect(label.icon).toBe('byCode_png');
});

test('a change of page is told inside the setter, only when there is one, and handlers may turn it again', () => {
  addPackage({
    Wnd: {
      controllers: [{ name: 'page', pages: ['a', 'b', 'c'] }],
      children: [square({ pages: [{ controller: 'page', visible: [2] }] })],
    },
  });
  const view = packages.create('TestRes', 'Wnd') as Component;
  const page = view.getController('page') as Controller;
  const seen: unknown[] = [];
  page.onChange(() => seen.push([page.selectedPage, (view.getChildAt(0) as KitObject).isShown]));
  page.onChange(() => {
    if (page.selectedIndex === 1) page.selectedIndex = 2;
  });
  page.selectedIndex = 0;
  expect(seen).toEqual([]);
  page.selectedIndex = 1;
  expect(seen).toEqual([
    ['b', false],
    ['c', true],
  ]);
  page.selectedIndex = 17;
  expect([page.pageCount, page.selectedPage, (view.getChildAt(0) as KitObject).isShown]).toEqual([
    3,
    '',
    false,
  ]);
  page.selectedPage = 'a';
  expect(page.selectedIndex).toBe(0);
});

test('the height of an inner list reaches row, later rows and scroll range in the same call', () => {
  addPackage({
    Item: { height: 50 },
    Row: {
      height: 120,
      followHeight: 'list',
      children: [
        {
          kind: 'list',
          name: 'list',
          list: { row: 'ui://TestRes/Item', layout: 'column', scroll: 'y' },
          x: 0,
          y: 20,
          width: 100,
          height: 80,
          relations: [{ target: -1, sides: ['width', 'height'] }],
        },
        square({ name: 'foot', y: 100, height: 20, relations: [{ target: -1, sides: ['bottom-bottom'] }] }),
      ],
    },
  });
  const list = new List({ row: 'ui://TestRes/Row', layout: 'column', scroll: 'y', rowGap: 10 });
  list.setSize(100, 300);
  list.setVirtual();
  list.itemCount = 3;
  const [first, second] = list.children as [Component, Component];
  (first.getChild('list') as List).height = 200;
  expect([first.height, first.getChild('foot')?.y, second.y]).toEqual([240, 220, 250]);
  expect(list.scrollPane?.contentHeight).toBe(240 + 10 + 120 + 10 + 120);
  second.height = 200;
  expect((second.getChild('list') as List).height).toBe(160);
});

test('whoever waits for a size hears of it once for each change', () => {
  addPackage({ Wnd: {} });
  const view = packages.create('TestRes', 'Wnd') as Component;
  const heard = vi.fn();
  view.on('sizeChanged', heard);
  view.setSize(100, 100);
  view.setSize(120, 130);
  expect(heard).toHaveBeenCalledTimes(1);
});
