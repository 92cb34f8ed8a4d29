// What a finger does to components, buttons and tabs.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { advance, endDoubleTap, now, stage } from '#engine/index';
import {
  type Button,
  Component,
  type Controller,
  closeClicked,
  type KitObject,
  List,
  packages,
  root,
} from './index';
import { addPackage, clearStage, drag, finger, part, show, square, tap } from './testing';

let heard: string[] = [];
beforeEach(() => {
  heard = [];
});
afterEach(() => {
  clearStage();
  stage.offAll();
  root.reports.offAll();
});

const tell = (line: string) => (): void => void heard.push(line);

/** A row with two buttons beside each other, and room below them. */
function showRow(): { row: Component; left: Button; right: Button } {
  addPackage({
    Btn: { kind: 'button' },
    Row: {
      width: 300,
      height: 200,
      opaque: true,
      children: [part('Btn', { name: 'left' }), part('Btn', { name: 'right', x: 200 })],
    },
  });
  const row = show('Row');
  return { row, left: row.getChild('left') as Button, right: row.getChild('right') as Button };
}

test('a click goes from the child to its parents, unless the child keeps it', () => {
  const { row, left, right } = showRow();
  left.onClick(({ stageX, object }) => heard.push(`left ${stageX} ${object === left}`));
  row.onClick(({ object }) => heard.push(`row ${object.name}`));
  right.keepClicks = true;
  right.onClick(tell('right'));
  tap(50, 50);
  tap(250, 50);
  tap(150, 150);
  expect(heard).toEqual(['left 50 true', 'row left', 'right', 'row ']);
});

test('a click needs the finger to go up where it went down, whatever it did between', () => {
  const { row, left, right } = showRow();
  for (const object of [row, left, right]) object.onClick(tell(object.name || 'row'));
  drag([50, 50], [250, 50]);
  expect(heard).toEqual(['row']);
  heard = [];
  finger.down(1, 10, 10);
  finger.move(1, 700, 900);
  finger.up(1, 90, 90);
  expect(heard).toEqual(['left', 'row']);
});

test('a view hears of fingers on its buttons; a release outside goes to the first object and takes the place of its end', () => {
  const { row, left, right } = showRow();
  for (const object of [row, left, right])
    for (const type of ['touchBegin', 'touchMove', 'touchEnd', 'releaseOutside'] as const)
      object.on(type, ({ stageX }) => heard.push(`${object.name || 'row'} ${type} ${stageX}`));
  finger.down(1, 50, 50);
  finger.move(1, 250, 50);
  finger.up(1, 260, 50);
  expect(heard).toEqual([
    'left touchBegin 50',
    'row touchBegin 50',
    'right touchMove 250',
    'row touchMove 250',
    'right touchEnd 260',
    'row touchEnd 260',
    'left releaseOutside 260',
  ]);
  heard = [];
  finger.down(1, 50, 50);
  finger.up(1, 600, 600);
  finger.down(1, 50, 50);
  finger.cancel(1, 50, 50);
  expect(heard.filter((line) => !line.includes('Begin'))).toEqual([
    'left releaseOutside 600',
    'row releaseOutside 600',
    'left releaseOutside 50',
    'row releaseOutside 50',
  ]);
});

test('the end of the touch reaches the stage first, then the button is reported once, then its handlers run', () => {
  const { row, left } = showRow();
  stage.on('touchEnd', tell('stage'));
  root.reports.on('clickSound', tell('sound'));
  root.reports.on('buttonClick', (button) => heard.push(`reported ${button.name} ${button.parent === row}`));
  left.onClick(() => {
    heard.push('closed');
    row.dispose();
  });
  left.onClick(tell('later handler'));
  row.onClick(tell('never'));
  stage.addChild(row.displayObject);
  tap(50, 50);
  expect(heard).toEqual(['stage', 'sound', 'reported left true', 'closed', 'later handler']);
});

test('listeners go by event, function and owner', () => {
  const { left } = showRow();
  const [a, b] = [{}, {}];
  const listener = vi.fn();
  left.onClick(listener, a);
  left.onClick(listener, a);
  left.onClick(listener, b);
  tap(50, 50);
  expect(listener).toHaveBeenCalledTimes(2);
  left.offClick(listener, a);
  tap(50, 50);
  expect(listener).toHaveBeenCalledTimes(3);
});

test('disabled takes no taps and is grey, grayed only looks so, and untouchable lets taps through', () => {
  const { row, left } = showRow();
  left.onClick(tell('left'));
  row.onClick(tell('row'));
  const tapped = (): string => {
    heard = [];
    tap(50, 50);
    return `${heard.join()}${left.displayObject.isGrey ? ' grey' : ''}`;
  };
  left.grayed = true;
  expect(tapped()).toBe('left,row grey');
  left.grayed = false;
  left.enabled = false;
  expect(tapped()).toBe('row grey');
  left.enabled = true;
  expect(tapped()).toBe('left,row');
  left.touchable = false;
  expect(tapped()).toBe('row');
  left.touchable = true;
  row.touchChildren = false;
  expect(tapped()).toBe('row');
});

test('empty areas let touches through unless they are opaque; clear ones take them, and what has no size takes none', () => {
  addPackage({
    Wnd: { children: [square({ alpha: 0 })], width: 200 },
    Nothing: { opaque: true, width: 0, height: 0 },
  });
  const below = root.addChild(Object.assign(new Component(), { opaque: true }));
  below.setSize(750, 1334);
  below.onClick(tell('below'));
  const view = show('Wnd');
  view.onClick(tell('view'));
  show('Nothing').onClick(tell('nothing'));
  tap(150, 50);
  view.opaque = true;
  tap(150, 50);
  view.opaque = false;
  tap(50, 50);
  tap(0, 0);
  expect(heard).toEqual(['below', 'view', 'view', 'view']);
});

test('texts are tapped only where someone listens', () => {
  addPackage({
    Wnd: { opaque: true, children: [{ kind: 'text', name: 'text', x: 0, y: 0, width: 100, height: 40 }] },
  });
  const view = show('Wnd');
  view.name = 'view';
  view.onClick(({ object }) => heard.push(object.name));
  tap(10, 10);
  view.getChild('text')?.onClick(() => {});
  tap(10, 10);
  expect(heard).toEqual(['view', 'text']);
});

const tabs = (mode: 'radio' | 'check', count = 2): Component => {
  const pages = Array.from({ length: count }, (_, page) => page);
  addPackage({
    Tab: {
      kind: 'button',
      button: { mode },
      children: [square({ name: 'light', pages: [{ controller: 'selected', visible: [1] }] })],
    },
    Wnd: {
      controllers: [{ name: 'page', pages: pages.map(String) }],
      children: pages.map((page) =>
        part('Tab', { name: `tab${page}`, x: page * 100 }, { tab: { controller: 'page', page } }),
      ),
    },
  });
  return show('Wnd');
};

test('tabs turn the page before their handlers run, and a handler may turn it back', () => {
  const view = tabs('radio');
  const page = view.getController('page') as Controller;
  const [first, second] = view.children as [Button, Button];
  const lit = (): boolean[] => [first, second].map((tab) => (tab.getChild('light') as KitObject).isShown);
  expect(lit()).toEqual([true, false]);
  second.onClick(() => heard.push(`page ${page.selectedIndex}`));
  tap(150, 50);
  tap(150, 50);
  expect([heard, lit()]).toEqual([
    ['page 1', 'page 1'],
    [false, true],
  ]);
  page.selectedIndex = 0;
  expect([first.selected, second.selected]).toEqual([true, false]);
  second.onClick(() => {
    page.selectedIndex = 0;
  });
  tap(150, 50);
  expect([page.selectedIndex, lit()]).toEqual([0, [true, false]]);
});

test('a check button switches its page on and off', () => {
  const view = tabs('check');
  const page = view.getController('page') as Controller;
  tap(150, 50);
  expect(page.selectedIndex).toBe(1);
  tap(150, 50);
  expect([page.selectedIndex, (view.getChildAt(1) as Button).selected]).toEqual([0, false]);
});

test('of several choices the one that is tapped again stays', () => {
  const view = tabs('check', 3);
  tap(250, 50);
  tap(250, 50);
  const chosen = view.children.map((button) => (button as Button).selected);
  expect([view.getController('page')?.selectedIndex, chosen]).toEqual([2, [false, false, true]]);
});

test('rows tell their index in every kind of list; a button in a row can keep its tap', () => {
  addPackage({
    Btn: { kind: 'button', width: 40 },
    Row: { kind: 'button', button: { mode: 'radio' }, children: [part('Btn', { name: 'buy', x: 60 })] },
  });
  const list = root.addChild(new List({ row: 'ui://TestRes/Row', layout: 'column', scroll: 'y' }));
  list.setSize(100, 300);
  list.setVirtual();
  list.renderer = (index, row) => {
    row.name = `row ${index}`;
    (row.getChild('buy') as Button).keepClicks = true;
  };
  list.itemCount = 50;
  list.scrollToRow(20);
  list.onRowClick((row, index) => heard.push(`${row.name} ${index}`));
  tap(10, 150);
  tap(80, 150);
  expect(heard).toEqual(['row 21 21']);
  expect(list.selectedIndex).toBe(21);
  const chosen = (): string[] =>
    list.builtRows().flatMap((row) => ((row as Button).selected ? row.name : []));
  expect(chosen()).toEqual(['row 21']);
  list.selectedIndex = 22;
  list.refresh();
  expect([heard.length, chosen()]).toEqual([1, ['row 22']]);
});

test('a view works in a plain engine container without the root above it', () => {
  addPackage({ Btn: { kind: 'button' } });
  const button = packages.create('TestRes', 'Btn') as Button;
  stage.addChild(button.displayObject);
  button.setScale(2, 2);
  root.reports.on('buttonClick', tell('reported'));
  button.onClick(tell('clicked'));
  tap(180, 180);
  expect(heard).toEqual(['reported', 'clicked']);
  button.dispose();
  expect(stage.children).not.toContain(button.displayObject);
});

/** A button of 40 by 40 in the middle of a window; a second one may stand near it. */
function showSmall(more: { x: number } | null = null): { view: Component; small: Button } {
  addPackage({
    Btn: { kind: 'button', width: 40, height: 40 },
    Wnd: {
      width: 400,
      height: 400,
      opaque: true,
      children: [
        part('Btn', { name: 'small', x: 180, y: 180 }),
        ...(more ? [part('Btn', { ...more, y: 180 })] : []),
      ],
    },
  });
  const view = show('Wnd');
  const small = view.getChild('small') as Button;
  small.onClick(({ object }) => heard.push(`small ${object === small}`));
  return { view, small };
}

test('a small button is tapped as far around it as a finger needs', () => {
  showSmall();
  for (const [x, y] of [
    [157, 200],
    [200, 243],
    [155, 200],
    [200, 245],
  ] as const)
    tap(x, y);
  expect(heard).toEqual(['small true', 'small true']);
  drag([20, 20], [160, 200]);
  expect(heard).toHaveLength(2);
});

test('beside a small button others come first: a second button, what takes taps itself, what covers it', () => {
  const { view, small } = showSmall({ x: 240 });
  tap(230, 200);
  expect(heard).toEqual([]);
  tap(170, 200);
  expect(heard).toEqual(['small true']);
  small.enabled = false;
  tap(170, 200);
  small.enabled = true;
  view.onClick(tell('view'));
  tap(170, 200);
  expect(heard).toEqual(['small true', 'view']);
});

test('what a held button repeats begins and ends at its drawn edge', () => {
  const { small } = showSmall();
  small.on('touchBegin', tell('begins'));
  small.on('releaseOutside', tell('ends'));
  finger.down(1, 170, 200);
  finger.up(1, 170, 200);
  finger.down(1, 190, 200);
  finger.up(1, 170, 200);
  expect(heard).toEqual(['small true', 'begins', 'ends']);
});

test('a price that comes up under the finger is not paid by a double tap; elsewhere, and once it was seen, it is', () => {
  const { row, left, right } = showRow();
  left.onClick(() => {
    heard.push('free');
    left.visible = false;
    right.visible = true;
  });
  right.onClick(tell('paid'));
  right.x = left.x;
  right.visible = false;
  right.shownPrice = right;
  tap(50, 50);
  tap(50, 50);
  advance(499);
  tap(52, 50);
  expect(heard).toEqual(['free']);
  advance(1);
  // Nor is it paid twice.
  tap(50, 50);
  tap(50, 50);
  expect(heard).toEqual(['free', 'paid']);
  advance(500);
  // What holds the price comes up.
  row.visible = false;
  row.visible = true;
  tap(50, 50);
  expect(heard).toEqual(['free', 'paid']);
  tap(95, 95);
  expect(heard).toEqual(['free', 'paid', 'paid']);
});

test('a double tap that closes a window is over with it: what lies beneath hears only the next tap', () => {
  const { row: page, left: menu } = showRow();
  const { row: window, left: ok } = showRow();
  menu.onClick(tell('menu'));
  page.on('touchBegin', tell('map'));
  const close = (): void => {
    closeClicked(window);
    window.visible = false;
  };
  ok.onClick(close);
  tap(50, 50);
  tap(60, 50);
  expect(heard).toEqual([]);
  finger.move(1, 100, 50);
  expect(heard, 'a mouse that only passes').toEqual([]);
  finger.down(1, 60, 50);
  finger.move(1, 80, 50);
  expect(heard).toEqual([]);
  finger.move(1, 100, 50);
  finger.up(1, 150, 50);
  expect(heard, 'who scrolls at once').toEqual(['map']);
  tap(150, 50);
  expect(heard, 'another place').toEqual(['map', 'map']);
  advance(300);
  tap(60, 50);
  expect(heard).toEqual(['map', 'map', 'map', 'menu']);

  // One that closes by itself takes nothing away.
  heard = [];
  window.visible = true;
  tap(150, 150);
  advance(300);
  close();
  tap(50, 50);
  expect(heard).toEqual(['map', 'menu']);

  // What the map opens hears no second half either.
  heard = [];
  window.on('touchBegin', tell('window'));
  page.on('touchEnd', () => {
    window.visible = true;
    endDoubleTap();
  });
  tap(150, 150);
  tap(150, 150);
  expect(heard).toEqual(['map']);
});

test('after a long frame the halves of a double tap are known by when the finger came', () => {
  const { left: menu } = showRow();
  const { row: window, left: ok } = showRow();
  menu.onClick(tell('menu'));
  ok.onClick(() => {
    closeClicked(window);
    window.visible = false;
  });
  const tapAt = (time: number): void => {
    finger.down(1, 50, 50, time);
    finger.up(1, 50, 50, time);
  };
  const first = now();
  advance(1000);
  tapAt(first);
  tapAt(first + 200);
  expect(heard).toEqual([]);
  tapAt(first + 400);
  expect(heard).toEqual(['menu']);
});
